import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {goToLobby, navigationTimeout} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {loadScreens} from '@dfs/navigation/registry'
import {sleep} from '@platform/async/timing'
import {untilAnswered} from '@platform/async/untilAnswered'
import {pathOf} from './DeeplinkUtil'

type ReferFriend = () => unknown

let tellSetUp = (_: ReferFriend) => {}
const referFriend = new Promise<ReferFriend>(resolve => {
  tellSetUp = resolve
})

/** Opens the fantasy lobby and, once it is there, something within. */
const inLobby = (next: () => unknown) => async () => {
  goToLobby()
  await sleep(navigationTimeout)
  await next()
  // On a slow line they come after all, behind the page that says they haven't.
  await untilAnswered(loadScreens, new AbortController().signal)
  await referFriend
}

/** Each is over when the player sees where it leads. */
const ROUTES: Partial<Record<string, () => unknown>> = {
  '/dfsLobby': goToLobby,
  '/dfsDeposit': inLobby(() =>
    goToDeposits({componentId: NAVIGATION_ROOTS.LOBBY}),
  ),
  '/dfsReferFriend': inLobby(async () => (await referFriend)()),
}

/** Says how friends are referred, which the fantasy side knows once it has started. */
export const setupDeeplink = (onReferFriend: ReferFriend) =>
  tellSetUp(onReferFriend)

function routeOf(url: string) {
  const [path = ''] = pathOf(url)?.split(/[?#]/) ?? []
  return ROUTES[`/${path.replace(/^\/+|\/+$/g, '')}`]
}

/** What lies within the lobby is for players. Tells whether the visitor has seen all. */
export function showVisitor(url: string): boolean {
  const route = routeOf(url)
  if (route) goToLobby()
  return route === goToLobby
}

/** Follows a link into the fantasy section; nothing for any other, which leads nowhere. */
export function evaluateDeeplink(
  url: string | null | undefined,
): Promise<void> | undefined {
  const route = url ? routeOf(url) : undefined
  if (!route) return
  return (async () => void (await route()))()
}
