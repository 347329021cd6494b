import {scaledWidth} from '@dfs/styles/size'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Below the panel, clear of the line that gestures start from. */
export function usePanelSpace(): number {
  const {bottom} = useSafeAreaInsets()
  return Math.max(scaledWidth(14), bottom + scaledWidth(4))
}
