import {Colors} from '@app/theme/Colors'
import splashBackground from '@assets/images/peltoSplashBackground.png'
import type {ReactNode} from 'react'
import {ImageBackground, StyleSheet, View} from 'react-native'
import {commonStyles} from './commonStyles'

export function BackgroundContainer({children}: {children: ReactNode}) {
  return (
    <View style={[commonStyles.imageBackgroundContainer, styles.night]}>
      <ImageBackground
        source={splashBackground}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, commonStyles.imageBackground]}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // The picture comes a moment after the screen, which must not flash white.
  night: {backgroundColor: Colors.darkBlueHome},
})
