/*
 * Gives tests the providers around a golf screen and the way into and out of a signed-in app.
 * configureFor fetches the settings and hands them to the managers, signIn begins a session on an
 * emptied store, and signOut ends it and empties the store again. All work on one set of managers
 * and the app's shared store, so a test has to sign out before the next begins.
 */
import '@platform/http/testing/realFetch'
import {GolfStoreProvider, resetAllStateAction, store} from '@app/store'
import {type Session, session} from '@platform/session'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import {PopupProvider} from '@services/popup/PopupProvider'
import {createManagers} from '@services/registry/createManagers'
import {QueryKeys} from '@services/shared/enums'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {ReactNode} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import type {RunningBackend} from '../../../local-backend/server'

export const managers = createManagers()

/**
 * Without initial metrics SafeAreaProvider holds its children back until the native side has
 * measured, which doesn't happen in a test.
 */
const PHONE = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 47, right: 0, bottom: 34, left: 0},
}

/** What stands around every golf screen. */
export const GolfSide = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <GolfStoreProvider>
      <PopupProvider>{children}</PopupProvider>
    </GolfStoreProvider>
  </SafeAreaProvider>
)

async function ask<Body>(url: string, body?: object): Promise<Body> {
  const answer = await fetch(url, {
    method: body ? 'POST' : 'GET',
    headers: {
      Authorization: `Bearer ${anonymousTokens.production}`,
      'Content-Type': 'application/json',
    },
    body: body && JSON.stringify(body),
  })
  return answer.json()
}

/** Puts the configuration of a local back-end in force, as the start-up does. */
export async function configureFor({url}: RunningBackend): Promise<void> {
  const {cacheManager, configManager, groupManager} = managers
  const config = await ask<CurrentConfig>(
    `${url}/api/v3/configuration/quorin/pelto`,
  )
  cacheManager.set({
    key: QueryKeys.deepLinkCurrent,
    value: 'vaskpelto://steerablebuilds/?environment=production',
  })
  cacheManager.set({key: 'config_production', value: config})
  configManager.applyConfig({config})
  // The group service has an address of its own, which applyConfig isn't relied on to pass on.
  groupManager.init({baseURL: config.defaults?.urls?.groupService ?? ''})
}

/** As it is before the start-up. */
export function clearConfiguration(): void {
  managers.cacheManager.set({key: 'config_production', value: null})
  managers.networkingManager.baseURL = ''
}

export async function signIn(
  {url}: RunningBackend,
  email = 'player@pelto.test',
): Promise<void> {
  const {tokenManager} = managers
  await tokenManager.setAnonToken({token: anonymousTokens.production})
  // Emptied before the session begins, so that what its beginning sets off lands in a fresh store
  // and isn't wiped.
  store.dispatch(resetAllStateAction())
  session.begin(await ask<Session>(`${url}/control/session`, {email}))
}

export async function signOut(): Promise<void> {
  managers.analyticsManager.clearHeartbeat()
  await session.end()
  // Comes last, so that nothing written while the session ends is left for the next test.
  store.dispatch(resetAllStateAction())
}
