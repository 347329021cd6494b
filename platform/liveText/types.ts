/*
 * Props for a text whose string sits in a shared value, so it can change between renders.
 */
import type {StyleProp, TextStyle} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'

export type LiveTextProps = {
  text: SharedValue<string>
  style?: StyleProp<TextStyle>
}
