import type {StyleProp, ViewStyle} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'

export type AnimationFileProps = {
  /** An imported animation document. */
  source: object
  /** From 0 to 1. Without it the animation plays by itself, once. */
  progress?: SharedValue<number>
  style?: StyleProp<ViewStyle>
}
