import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {Navigation, type Options} from '@platform/navigation'

/** Of the fantasy section, by its place or by its id. */
export const selectTab = (bottomTabs: Options['bottomTabs']): Promise<void> =>
  Navigation.mergeOptions(NAVIGATION_ROOTS.BOTTOM_TABS, {bottomTabs})
