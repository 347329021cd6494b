import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {goToLobby, navigationTimeout} from '@dfs/navigation/fantasySection'
import {goToDeposits} from '@dfs/navigation/openers'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {session} from '@platform/session'
import {scheme} from './DeeplinkUtil'

const routes = new Map<string, () => void>()

/** The link that opened the app may come before the fantasy section is there. */
let early: string | undefined

/** Opens the fantasy lobby and, once it is there, something within. */
const inLobby = (next?: () => void) => () => {
  goToLobby()
  if (next) setTimeout(next, navigationTimeout)
}

/** Teaches the app its links into the fantasy section. */
export function setupDeeplink(onReferFriend: () => void): void {
  routes.set('/dfsLobby', inLobby())
  routes.set(
    '/dfsDeposit',
    inLobby(() => goToDeposits({componentId: NAVIGATION_ROOTS.LOBBY})),
  )
  routes.set('/dfsReferFriend', inLobby(onReferFriend))
  const waiting = early
  early = undefined
  evaluateDeeplink(waiting)
}

/** Players' links are followed by the home screen, which a visitor doesn't see. */
export function followVisitorLinks(): () => void {
  const follow = (url: string | null) => {
    if (!session.now()) evaluateDeeplink(url)
  }
  start(links.getInitialURL().then(follow))
  return links.onEveryURL(({url}) => follow(url))
}

/** Follows a link into the fantasy section; any other leads nowhere. */
export function evaluateDeeplink(url: string | null | undefined): boolean {
  if (!url?.startsWith(scheme)) return false
  if (routes.size === 0) early = url
  const [path = ''] = url.slice(scheme.length).split(/[?#]/)
  const route = routes.get(`/${path.replace(/^\/+|\/+$/g, '')}`)
  route?.()
  return !!route
}
