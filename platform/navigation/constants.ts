import {isIOS} from '@platform/device/os'
import {windowInsets} from '@platform/screen/insets'

const TOP_BAR_HEIGHT = isIOS ? 44 : 56
const BOTTOM_TABS_HEIGHT = 56

/** Heights in layout units; the bars' own, without the status bar's. */
export const constants = () => ({
  statusBarHeight: windowInsets().top,
  topBarHeight: TOP_BAR_HEIGHT,
  bottomTabsHeight: BOTTOM_TABS_HEIGHT,
})
