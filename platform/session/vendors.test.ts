/*
 * Calls `tellVendors` and works out from the operations recorded in `desk.calls` whom each vendor
 * knows. The list is shared, so the second test empties it before it expects silence.
 */
import {analytics} from '@platform/analytics'
import {branch} from '@platform/branch'
import {crashReporter} from '@platform/crashReporter'
import {eventLogger} from '@platform/eventLogger'
import {kochava} from '@platform/kochava'
import {createMixpanel} from '@platform/mixpanel'
import {desk} from '@platform/recorder'
import {supportChat} from '@platform/supportChat'
import {tellVendors} from './vendors'

const of = (userId: string) => ({userId, accessToken: 'a', refreshToken: 'r'})

/** Whom each vendor takes the device for, by what it was told last. */
function known(): Record<string, unknown> {
  const players: Record<string, unknown> = {}
  // Calls come in order, so a later one replaces what an earlier one said; other operations change
  // nothing.
  for (const {vendor, operation, details} of desk.calls) {
    const {id, userId} = (details ?? {}) as {id?: string; userId?: string}
    if (/^(log|re)(out|set)$|deleteToken/.test(operation))
      players[vendor] = 'nobody'
    else if (/UserId|Identity|identify|loginUser/.test(operation)) {
      // An empty id counts as nobody, which is why this is `||` and not `??`.
      players[vendor] = userId || id || 'nobody'
    }
  }
  return players
}

test('every vendor learns who comes and who has gone, whichever of them fails', async () => {
  await eventLogger.registerSink('crashlytics-error', crashReporter)
  await eventLogger.registerSink('firebase', analytics)
  await eventLogger.registerSink('kochava', kochava)
  const settled = () => new Promise(resolve => setTimeout(resolve))
  tellVendors({now: of('ann'), before: undefined, why: 'begun'})
  // It is only known once the configuration has come.
  await eventLogger.registerSink('mixpanel', createMixpanel('token'))
  await settled()
  // Kochava and Mixpanel have no entry in `vendors`: they hear of ann through `eventLogger`. Push
  // is missing, being told only when nobody is signed in.
  const everybody = [
    'analytics',
    'appsFlyer',
    'branch',
    'crashReporter',
    'kochava',
    'mixpanel',
    'supportChat',
  ]
  expect(known()).toEqual(
    Object.fromEntries(everybody.map(vendor => [vendor, 'ann'])),
  )

  // One vendor hangs and the next throws at once. Neither reaches the desk, so both still show ann
  // below, while the others must have moved on.
  jest.spyOn(supportChat, 'logout').mockReturnValue(new Promise(() => {}))
  jest.spyOn(branch, 'logout').mockImplementation(() => {
    throw new Error('vendor')
  })
  tellVendors({now: undefined, before: of('ann'), why: 'lost'})
  await settled()
  expect(known()).toEqual({
    ...Object.fromEntries(everybody.map(vendor => [vendor, 'nobody'])),
    push: 'nobody',
    supportChat: 'ann',
    branch: 'ann',
  })
})

test('a renewed session is no news', () => {
  desk.calls.length = 0
  tellVendors({now: of('ann'), before: of('ann'), why: 'renewed'})
  expect(desk.calls).toEqual([])
})

test('a player who leaves in one of two windows has logged out once', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent')
  // Two windows report the same departure; only "ended" may count it.
  for (const why of ['ended', 'elsewhere'] as const) {
    tellVendors({now: undefined, before: of('ann'), why})
  }
  await new Promise(resolve => setTimeout(resolve))
  expect(logEvent.mock.calls).toEqual([['logout']])
})
