/*
 * Draws the logo at 0.35 of the window's width, with a height of 37/25 of that: 140 by 207.2 when
 * W is 400.
 */
import peltoLogo from '@assets/logos/peltoLogo.png'
import {Picture} from '@platform/picture'
import {StyleSheet} from 'react-native'
import {H, W} from './measures'

export function Logo() {
  return <Picture source={peltoLogo} fit="contain" style={styles.logo} />
}

const styles = StyleSheet.create({
  logo: {
    width: 0.35 * W,
    height: (0.35 * W * 37) / 25,
    marginBottom: 0.04 * H,
  },
})
