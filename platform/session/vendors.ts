import {analytics} from '@platform/analytics'
import {appsFlyer} from '@platform/appsFlyer'
import {start} from '@platform/async/start'
import {branch} from '@platform/branch'
import {crashReporter} from '@platform/crashReporter'
import {eventLogger} from '@platform/eventLogger'
import {push} from '@platform/push'
import {supportChat} from '@platform/supportChat'
import type {SessionChange} from './createSession'

type PlayerId = string | undefined

/** Everybody outside the app who takes the device for a player's, or for nobody's. */
const vendors: Record<
  string,
  (player: PlayerId, why: SessionChange['why']) => unknown
> = {
  async supportChat(player, why) {
    // It keeps its user between launches, who has to leave before the next one comes.
    if (why === 'read') return
    await supportChat.logout().catch(() => {})
    if (player) await supportChat.loginUser({userId: player})
  },
  async analytics(player, why) {
    if (player) return
    // The window in which they left has counted it.
    if (why !== 'elsewhere') await analytics.logEvent('logout')
    await analytics.setUserProperties({})
  },
  eventLogger: player => eventLogger.identify(player),
  crashReporter: player =>
    crashReporter.setAttribute('isLoggedIn', player ? 'true' : 'false'),
  branch: player => (player ? branch.setIdentity(player) : branch.logout()),
  appsFlyer: player => appsFlyer.setCustomerUserId(player ?? ''),
  // Else messages for the former player would go on coming.
  push: player => !player && push.forgetToken(),
}

/** At each sign-in and sign-out. Nobody waits for a vendor, and none for another. */
export function tellVendors({now, before, why}: SessionChange): void {
  if (now?.userId === before?.userId) return
  for (const tell of Object.values(vendors)) {
    start(() => tell(now?.userId, why))
  }
}
