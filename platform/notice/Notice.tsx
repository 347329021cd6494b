import {View, type ViewProps} from 'react-native'
import {useReadOut} from './useReadOut'

/** Around a message that appears by itself: screen readers read it out. */
export const Notice = (props: ViewProps) => (
  <View ref={useReadOut()} role="alert" {...props} />
)
