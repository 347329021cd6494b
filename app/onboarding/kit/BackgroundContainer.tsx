import {Colors} from '@app/theme/Colors'
import splashBackground from '@assets/images/peltoSplashBackground.png'
import {Picture} from '@platform/picture'
import type {ReactNode} from 'react'
import {StatusBar, StyleSheet, View} from 'react-native'
import {commonStyles} from './commonStyles'

export function BackgroundContainer({children}: {children: ReactNode}) {
  return (
    <View style={[commonStyles.imageBackgroundContainer, styles.night]}>
      {/* Signed-in players see this picture too, between pages with a light header. */}
      <StatusBar barStyle="light-content" />
      <Picture source={splashBackground} style={styles.picture} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // The picture comes a moment after the screen, which must not flash white.
  night: {backgroundColor: Colors.darkBlueHome},
  // Without a size of its own it would take the file's.
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
})
