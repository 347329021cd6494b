import {isBrowser} from '@platform/device/os'
import {type PressableProps, View} from 'react-native'

/**
 * Stands in a button, which a finger may miss by so much. Phones know this as
 * `hitSlop`; a browser doesn't, so there an unseen layer is pressed.
 */
export function TouchReach({by}: {by: PressableProps['hitSlop']}) {
  if (!isBrowser || !by) return null
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof by === 'number' ? {top: by, right: by, bottom: by, left: by} : by
  return (
    <View
      style={{
        position: 'absolute',
        top: -top,
        right: -right,
        bottom: -bottom,
        left: -left,
      }}
    />
  )
}
