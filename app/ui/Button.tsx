import type {StyleProp, ViewStyle} from 'react-native'
import {PressableOpacity, type PressableOpacityProps} from './PressableOpacity'

export type ButtonProps = Omit<PressableOpacityProps, 'style'> & {
  containerStyle?: StyleProp<ViewStyle>
}

export function Button({containerStyle, ...pressable}: ButtonProps) {
  return <PressableOpacity {...pressable} style={containerStyle} />
}
