/*
 * Takes stores made by createFantasyStore through a first launch, a restart and a sign-out, and
 * checks what each leaves in the state and on the device. Most of it starts from playedSession,
 * which puts something into the slices on both sides of the line: those a sign-out empties and
 * those it leaves alone. A restart is played by making a second store, which reads what the first
 * one wrote under the same key. Writing has to be flushed before the storage is looked at.
 */
import {secureStore} from '@platform/secureStore'
import {storage} from '@platform/storage'
import {resetAllStateAction} from './resetAllState'
import {selectHasDevicePlayed, selectHasPlayed} from './selectors'
import {setAnonToken, setTokens, setUserId} from './slices/authentication'
import {setContest} from './slices/contests'
import {setEntry} from './slices/entries'
import {setLobby} from './slices/lobby'
import {addSelection} from './slices/pickEm'
import {setEmail} from './slices/registration'
import {
  setAskedAppReview,
  setHasDeposited,
  setHasPlayed,
  setReferralLink,
  setShowAdminFeatures,
} from './slices/settings'
import {addSelection as addSquadSelection} from './slices/squad'
import {setIsLoadingGlobal, setLaunchURL} from './slices/ui'
import {setUser, setUserBalance} from './slices/user'
import {createFantasyStore} from './store'

// Stores share one key in both storages, so leftovers of one test would be loaded by the next.
beforeEach(async () => {
  await storage.removeItem('rootDFS')
  await secureStore.removeItem('rootDFS')
})

async function start() {
  const started = createFantasyStore()
  // Once this has resolved the saved state is in the store; the first-launch test checks that with
  // isBootstrapped.
  await started.persistor.flush()
  return started
}

const contest = {contestId: 'c1', contestRenderType: 'wheels'} as const

async function playedSession() {
  const session = await start()
  const {dispatch} = session.store
  dispatch(setTokens({accessToken: 'access-1', refreshToken: 'refresh-1'}))
  dispatch(setAnonToken({anonToken: 'anonymous-1'}))
  dispatch(setUserId({userId: 'u1'}))
  dispatch(setUser({_id: 'u1', profile: {username: 'birdie'}}))
  dispatch(setUserBalance({currentBalance: 500}))
  dispatch(setEmail({email: 'half@typed'}))
  dispatch(setEntry({entry: {_id: 'e1', contestId: 'c1'}}))
  dispatch(addSelection({...contest, questionId: 'q1', choiceId: 'a'}))
  dispatch(addSquadSelection({contestId: 'c2', question: {_id: 'q2'}}))
  dispatch(setContest({contest: {_id: 'c1', renderType: 'wheels'}}))
  dispatch(setLobby({contests: [{_id: 'c1'}], heroes: []}))
  dispatch(setLaunchURL({initialURL: '{}'}))
  dispatch(setIsLoadingGlobal({isLoading: false}))
  dispatch(setReferralLink({url: 'https://refer.me'}))
  dispatch(setHasDeposited({hasDeposited: true}))
  dispatch(setShowAdminFeatures({showAdminFeatures: true}))
  dispatch(setAskedAppReview())
  dispatch(setHasPlayed())
  return session
}

test('signing out ends the session and leaves what belongs to the device', async () => {
  const {store} = await playedSession()
  const before = store.getState()

  store.dispatch(resetAllStateAction())

  const after = store.getState()
  expect(after).toMatchObject({
    authentication: {
      accessToken: null,
      refreshToken: null,
      userId: null,
      anonToken: 'anonymous-1',
    },
    user: {userId: null, profile: null, wallet: null},
    registration: {email: ''},
    ui: {launchURL: '{}', isLoadingGlobal: true},
    settings: {
      referralLink: null,
      hasDeposited: null,
      showAdminFeatures: false,
      askedAppReview: before.settings.askedAppReview,
    },
  })
  expect(after).toMatchObject({pickEm: {}, squad: {}, entries: {}})
  // toMatchObject lets extra keys through, so an empty record there proves nothing. toEqual does.
  expect([after.pickEm, after.squad, after.entries]).toEqual([{}, {}, {}])
  // Compared by identity: the reset must not even rebuild these slices, which hold no data of the
  // player.
  expect(after.contests).toBe(before.contests)
  expect(after.lobby).toBe(before.lobby)
  // The account's mark is gone, while the device still remembers that somebody has played on it.
  expect(selectHasPlayed(after)).toBe(false)
  expect(selectHasDevicePlayed(after)).toBe(true)

  // A second sign-out must find nothing more to change.
  store.dispatch(resetAllStateAction())
  expect(store.getState()).toEqual(after)
})

test('a restart brings back tokens and settings and nothing else', async () => {
  const first = await playedSession()
  // Without this the second store could read the storage before the first one has written to it.
  await first.persistor.flush()
  const before = first.store.getState()

  const {store} = await start()

  const {authentication, settings, ...rest} = store.getState()
  expect(authentication).toEqual(before.authentication)
  expect(settings).toEqual(before.settings)
  expect(rest).toMatchObject({
    user: {profile: null},
    registration: {email: ''},
    lobby: {contests: []},
    ui: {isLoadingGlobal: true, launchURL: null},
  })
  const {pickEm, squad, entries, contests} = rest
  expect([pickEm, squad, entries, contests]).toEqual([{}, {}, {}, {}])
})

test('no token lies in plain storage, and a sign-out removes them from the device', async () => {
  const {store, persistor} = await playedSession()
  await persistor.flush()
  const secrets = /access-1|refresh-1|anonymous-1/
  expect(await storage.getItem('rootDFS')).not.toMatch(secrets)
  // Shows that the tokens were saved at all; otherwise the check before it would pass on an empty
  // storage.
  expect(await secureStore.getItem('rootDFS')).toMatch('refresh-1')

  store.dispatch(resetAllStateAction())
  await persistor.flush()
  // The anonymous token is missing from this pattern because it outlives a sign-out.
  expect(await secureStore.getItem('rootDFS')).not.toMatch(/access-1|refresh-1/)
})

test('a saved copy replaces its slice whole', async () => {
  await storage.setItem('rootDFS', '{"settings":{"lastEnvironment":"qa1"}}')
  const {store} = await start()
  // No default is filled in beside the saved field, which toEqual would report.
  expect(store.getState().settings).toEqual({lastEnvironment: 'qa1'})
})

test('a saved copy that comes late leaves the form that is being filled in', async () => {
  jest.useFakeTimers()
  let answer = (_: null) => {}
  // The executor runs at once, so answer is the real resolver by the time it is called below.
  const held = new Promise<null>(resolve => {
    answer = resolve
  })
  jest.spyOn(secureStore, 'getItem').mockReturnValueOnce(held)
  // Made without start, which would wait for the flush while the secret storage hasn't answered
  // yet.
  const {store} = createFantasyStore()
  await jest.advanceTimersByTimeAsync(5500)
  store.dispatch(setEmail({email: 'half@typed'}))
  answer(null)
  // Moves no time on, but lets the callbacks of the answered promise run before the form is looked
  // at.
  await jest.advanceTimersByTimeAsync(0)
  expect(store.getState().registration.email).toBe('half@typed')
  jest.useRealTimers()
})

test('a first launch opens with the initial values', async () => {
  const {store, persistor} = await start()
  expect(persistor.isBootstrapped()).toBe(true)
  expect(store.getState()).toMatchObject({
    authentication: {accessToken: null, anonToken: null},
    settings: {lastEnvironment: 'production', hasDeposited: null},
  })
})
