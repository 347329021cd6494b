import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {tabStacks} from './tabs'

const {BOTTOM_TABS} = NAVIGATION_ROOTS

/** The fantasy tabs over the golf app, from their start. */
export function showSection(): void {
  const bottomTabs = {id: BOTTOM_TABS, children: tabStacks()}
  start(Navigation.showModal({bottomTabs}))
}

/** The same, unless they are open. */
export function openSection(): void {
  if (!Navigation.isOpen(BOTTOM_TABS)) showSection()
}
