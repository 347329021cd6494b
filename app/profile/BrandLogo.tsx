/*
 * Draws the brand's logo at a set share of the screen's width, with the height following from the
 * aspect ratio.
 */
import {wp} from '@app/domain/screenShares'
import logo from '@assets/images/VaskProfile.png'
import {Picture} from '@platform/picture'
import {StyleSheet} from 'react-native'

export function BrandLogo() {
  return <Picture source={logo} fit="contain" style={styles.logo} />
}

const styles = StyleSheet.create({logo: {aspectRatio: 5.42, width: wp(50)}})
