/*
 * Checks which parts of the state outlive a sign-out and a restart. The tests run real actions on
 * a real store, and a second launch over the same storages plays the restart. What counts as saved
 * has to be flushed before that second launch, and what a test wants to be found at the start has
 * to be written before the first.
 */
import {secureStore} from '@platform/secureStore'
import {storage} from '@platform/storage'
import {resetAllStateAction, rootReducer} from './rootReducer'
import {selectLeagueIds} from './selectors'
import {clearTokens, setOldTokens} from './slices/authentication'
import {addLeague} from './slices/leagues'
import {
  resetSettings,
  setHasAllowedLocationAccess,
  setHasSeenATTRequest,
  setHasSeenEvent,
  setHasSeenLocationScreen,
  setLocationInterval,
} from './slices/settings'
import {setUser} from './slices/user'
import {createGolfStore} from './store'

// Both storages keep their share under the key 'root', so without this a test would start with
// what the one before it has saved.
beforeEach(async () => {
  await storage.removeItem('root')
  await secureStore.removeItem('root')
})

/**
 * The tests read the state as soon as this resolves, so whatever was saved has to be restored by
 * then.
 */
async function launch() {
  const started = createGolfStore()
  await started.persistor.flush()
  return started
}

test('signing out leaves only what belongs to the device, also after a restart', async () => {
  await secureStore.setItem(
    'root',
    '{"authentication":{"accessToken":"old-a","refreshToken":"old-r"}}',
  )
  const {store, persistor} = await launch()
  const {dispatch, getState} = store
  // Hands the restored pair back as the old tokens; the last expectation looks for the same old-a
  // and old-r after the reset.
  dispatch(setOldTokens(getState().authentication))
  dispatch(setHasSeenLocationScreen(1))
  dispatch(setHasSeenATTRequest())
  dispatch(setHasSeenEvent({setting: 'PLACE_FIRST_BET'}))
  dispatch(setUser({user: {_id: 'u1'}}))
  dispatch(addLeague({league: {_id: 'g1'}}))

  dispatch(resetAllStateAction())
  // Without this wait the next launch could still find what was saved before the reset.
  await persistor.flush()

  expect(getState().user.userId).toBeNull()
  expect(selectLeagueIds(getState())).toEqual(['initialized'])

  const {settings, authentication} = (await launch()).store.getState()
  // Sorted, so the order in which members are set doesn't matter. Comparing the whole list also
  // fails when one member too many survives.
  expect(Object.keys(settings).sort()).toEqual([
    'clientSettings',
    'continuePlay',
    'location',
    'notification',
  ])
  // The action was given 1, yet true is expected: the slice keeps a boolean.
  expect(settings.location?.hasSeenLocationScreen).toBe(true)
  expect(authentication).toEqual({accessToken: 'old-a', refreshToken: 'old-r'})
})

test('a restart brings back two slices; tokens are never saved in the clear', async () => {
  const {store, persistor} = await launch()
  store.dispatch(setOldTokens({accessToken: 'secret-1', refreshToken: 'x'}))
  store.dispatch(clearTokens())
  store.dispatch(setUser({user: {_id: 'u1'}}))
  store.dispatch(setHasSeenATTRequest())
  await persistor.flush()
  const namesIn = (text: string | null) => Object.keys(JSON.parse(text ?? ''))
  expect(namesIn(await storage.getItem('root'))).toEqual(['settings'])
  expect(namesIn(await secureStore.getItem('root'))).toEqual(['authentication'])

  const {settings, authentication} = store.getState()
  // The user set above is gone here, since that slice isn't saved. The root reducer, run on
  // undefined state, supplies the initial value of each slice, and only the two saved ones are
  // laid over it.
  expect((await launch()).store.getState()).toEqual({
    ...rootReducer(undefined, {type: 'start'}),
    settings,
    authentication,
  })
})

test('settings saved without a member can still be written', async () => {
  await storage.setItem('root', '{"settings":{"ftue":true}}')
  const {store} = await launch()
  store.dispatch(setLocationInterval(30))
  store.dispatch(setHasAllowedLocationAccess(false))
  // The saved settings had no location, so the first action has to create it and the second has to
  // keep lastInterval beside its own value. No defaults are filled in around the saved flag
  // either.
  expect(store.getState().settings).toEqual({
    ftue: true,
    location: {lastInterval: 30, hasAllowedLocationAccess: false},
  })
})

test('a new account sees every prompt afresh', async () => {
  const {store} = await launch()
  // Taken before any change, so the comparison covers the settings as a whole and not just the two
  // members written below.
  const before = store.getState().settings
  store.dispatch(setHasSeenLocationScreen(true))
  store.dispatch(setHasSeenEvent({setting: 'PLACE_FIRST_BET'}))
  store.dispatch(resetSettings())
  expect(store.getState().settings).toEqual(before)
})
