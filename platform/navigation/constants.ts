import {isIOS} from '@platform/device/os'
import {initialWindowMetrics} from 'react-native-safe-area-context'

const TOP_BAR_HEIGHT = isIOS ? 44 : 56
const BOTTOM_TABS_HEIGHT = 56

/** Heights in layout units; the bars' own, without the status bar's. */
export const constants = () => ({
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  topBarHeight: TOP_BAR_HEIGHT,
  bottomTabsHeight: BOTTOM_TABS_HEIGHT,
})
