import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {goToLobby, navigationTimeout} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {pathOf} from './DeeplinkUtil'

const routes = new Map<string, () => void>()

/** The link that opened the app may come before the fantasy section is there. */
let early: string | undefined

/** Opens the fantasy lobby and, once it is there, something within. */
const inLobby = (next: () => void) => () => {
  goToLobby()
  setTimeout(next, navigationTimeout)
}

/** Teaches the app its links into the fantasy section. */
export function setupDeeplink(onReferFriend: () => void): void {
  routes.set('/dfsLobby', goToLobby)
  routes.set(
    '/dfsDeposit',
    inLobby(() => goToDeposits({componentId: NAVIGATION_ROOTS.LOBBY})),
  )
  routes.set('/dfsReferFriend', inLobby(onReferFriend))
  const waiting = early
  early = undefined
  evaluateDeeplink(waiting)
}

function routeOf(url: string): (() => void) | undefined {
  const [path = ''] = pathOf(url)?.split(/[?#]/) ?? []
  return routes.get(`/${path.replace(/^\/+|\/+$/g, '')}`)
}

/** What lies within the lobby is for players. Tells whether the visitor has seen all. */
export function showVisitor(url: string): boolean {
  const route = routeOf(url)
  if (route) goToLobby()
  return route === goToLobby
}

/** Follows a link into the fantasy section; any other leads nowhere. */
export function evaluateDeeplink(url: string | null | undefined): boolean {
  if (!url) return false
  if (routes.size === 0) early = url
  const route = routeOf(url)
  route?.()
  return !!route
}
