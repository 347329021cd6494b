import splashBackground from '@assets/images/peltoSplashBackground.png'
import type {ReactNode} from 'react'
import {ImageBackground, StyleSheet, View} from 'react-native'
import {commonStyles} from './commonStyles'

export function BackgroundContainer({children}: {children: ReactNode}) {
  return (
    <View style={commonStyles.imageBackgroundContainer}>
      <ImageBackground
        source={splashBackground}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, commonStyles.imageBackground]}
      />
      {children}
    </View>
  )
}
