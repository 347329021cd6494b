import {start} from '@platform/async/start'
import {hideAsync, preventAutoHideAsync} from 'expo-splash-screen'
import {firstScreenIsThere} from './firstScreen'

/** The picture that the system shows while the app starts. */
export const splash = {
  /** Keeps it until `hide`, for as long as the first screen isn't drawn. */
  keep: (): void => start(preventAutoHideAsync),
  hide(): void {
    start(hideAsync)
    firstScreenIsThere()
  },
}
