import {isBrowser} from '@platform/device/os'
import type {ViewProps} from 'react-native'
import {isPlainKey} from './isPlainKey'

const KEYS: Record<string, 'more' | 'less' | undefined> = {
  ArrowRight: 'more',
  ArrowUp: 'more',
  ArrowLeft: 'less',
  ArrowDown: 'less',
}

function byKeys(change: (way: 'more' | 'less') => void): object {
  const onKeyDown = (event: KeyboardEvent) => {
    const way = isPlainKey(event) && KEYS[event.key]
    if (!way) return
    // Or the page would scroll too.
    event.preventDefault()
    change(way)
  }
  return {tabIndex: 0, onKeyDown}
}

/** For a value that a screen reader's gestures and the arrow keys change step by step. */
export const stepwise = (
  change: (way: 'more' | 'less') => void,
): Partial<ViewProps> =>
  isBrowser
    ? byKeys(change)
    : {
        accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
        onAccessibilityAction: ({nativeEvent}) =>
          change(nativeEvent.actionName === 'increment' ? 'more' : 'less'),
      }
