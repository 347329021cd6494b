import {
  type EdgeInsets,
  initialWindowMetrics,
} from 'react-native-safe-area-context'

let insets: EdgeInsets = initialWindowMetrics?.insets ?? {
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
}

/**
 * What the system's bars and the camera cover of the window, for what is worked out outside of
 * components. Before the first layout Android may not know it.
 */
export const windowInsets = (): EdgeInsets => insets

export function keepWindowInsets(measured: EdgeInsets): void {
  insets = measured
}
