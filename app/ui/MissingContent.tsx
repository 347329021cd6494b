import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {space} from '@app/theme/look'
import logo from '@assets/images/logoFTP.png'
import {Picture} from '@platform/picture'
import {ScrollView} from '@platform/primitives'
import type {ReactNode} from 'react'
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {PeltoText} from './PeltoText'

type MissingContentProps = {
  imageSize?: number
  message?: string
  /** Any other type than "message" shows no message. */
  type?: string
  styles?: {
    containerStyle?: StyleProp<ViewStyle>
    messageStyle?: StyleProp<TextStyle>
    imageStyle?: StyleProp<ImageStyle>
  }
  children?: ReactNode
}

/** What a list or screen shows when it has nothing to show. */
export function MissingContent({
  imageSize = 250,
  message = '',
  type = 'message',
  styles: given,
  children,
}: MissingContentProps) {
  const size = {width: imageSize, height: imageSize}
  return (
    <ScrollView>
      <View style={[styles.column, given?.containerStyle]}>
        <Picture
          source={logo}
          fit="contain"
          style={[size, given?.imageStyle]}
        />
        {type === 'message' && (
          <PeltoText style={[styles.message, given?.messageStyle]}>
            {message}
          </PeltoText>
        )}
        {children}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: space.gap, marginTop: hp(15)},
  message: {
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: wp(5),
    // On a short phone, the share alone would lay the lines over each other.
    lineHeight: Math.max(hp(2.5), wp(5.5)),
    textAlign: 'center',
  },
})
