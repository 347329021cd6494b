import type {ReactNode} from 'react'
import {
  initialWindowMetrics,
  SafeAreaProvider,
} from 'react-native-safe-area-context'

/** Known at once on a phone; without them nothing would be drawn at first. */
const METRICS = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width: 0, height: 0},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
}

/** On a phone the app has the whole screen. */
export function Frame({children}: {children: ReactNode}) {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>{children}</SafeAreaProvider>
  )
}
