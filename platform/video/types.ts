/*
 * Gives the phone's and the browser's looped video the same props.
 */
import type {StyleProp, ViewStyle} from 'react-native'

export type LoopedVideoProps = {uri: string; style?: StyleProp<ViewStyle>}
