/*
 * Exercises the persistence layer from launch to purge, with two in-memory maps behind the plain
 * and the secure store. Each launch() builds a new Redux store and persistor over the same maps,
 * so a second launch acts as a restart or as another window. A test usually lets the first read
 * settle, by flush() or by advancing fake timers, then dispatches changes and looks at the state
 * and at the texts in the maps. The shared delay slows or hangs store calls.
 */
import {session} from '@platform/session'
import type {TextStore} from '@platform/storage'
import {combineReducers, configureStore, createSlice} from '@reduxjs/toolkit'
import {act, render} from '@testing-library/react-native'
import {Text} from 'react-native'
import {PersistGate, persist, restorable} from '.'

/**
 * Jest lifts the mock factories above the imports and lets them refer only to outer names that
 * begin with "mock", so these two maps and mockStore need that prefix.
 */
const mockPlain = new Map<string, string>()
const mockSecret = new Map<string, string>()
/** Lets a test hold back the next read or write. */
let delay: (texts: Map<string, string>) => Promise<unknown> = async () => {}

/**
 * Takes a function and not the map itself, because the factories run while the imports load,
 * before the maps exist. The map is looked up at each call instead.
 */
function mockStore(texts: () => Map<string, string>): TextStore {
  return {
    async getItem(key) {
      // The text is taken before the wait, so a slow read answers with what stood there when it
      // began, whatever is written meanwhile.
      const text = texts().get(key) ?? null
      await delay(texts())
      return text
    },
    async setItem(key, text) {
      // The map changes only after the wait, so a slow write can land on top of one that began
      // later.
      await delay(texts())
      texts().set(key, text)
    },
    async removeItem(key) {
      await delay(texts())
      texts().delete(key)
    },
  }
}
jest.mock('@platform/storage', () => ({storage: mockStore(() => mockPlain)}))
jest.mock('@platform/secureStore', () => ({
  secureStore: mockStore(() => mockSecret),
}))

type Tokens = {access: string | null; anonymous: string | null}

/**
 * One run of the app. Settings go to the plain store and tokens to the secure one, both under the
 * key "app"; form is in neither list and has to start empty each time.
 */
function launch() {
  const tokens = createSlice({
    name: 'tokens',
    initialState: {access: null, anonymous: null} as Tokens,
    reducers: {
      set: (state, action: {payload: Partial<Tokens>}) => ({
        ...state,
        ...action.payload,
      }),
    },
  })
  // Typed loosely so that tests can add fields the initial state lacks, such as asked.
  const settings = createSlice({
    name: 'settings',
    initialState: {isDark: false, isNew: true} as Record<string, unknown>,
    reducers: {set: (state, action) => ({...state, ...action.payload})},
  })
  const form = createSlice({
    name: 'form',
    initialState: {name: ''},
    reducers: {set: (_, action) => action.payload},
  })
  // The wrapper has to be around the combined reducer: it lays the restored slices over the whole
  // root state, which no single slice reducer could do.
  const store = configureStore({
    reducer: restorable(
      combineReducers({
        tokens: tokens.reducer,
        settings: settings.reducer,
        form: form.reducer,
      }),
    ),
  })
  const persistor = persist(store, {
    key: 'app',
    slices: ['settings'],
    secretSlices: ['tokens'],
  })
  return {
    store,
    persistor,
    setTokens: (value: Partial<Tokens>) =>
      store.dispatch(tokens.actions.set(value)),
    setSettings: (value: object) => store.dispatch(settings.actions.set(value)),
    fillForm: (name: string) => store.dispatch(form.actions.set({name})),
  }
}

// The maps outlive a launch on purpose, so they are emptied here, and a delay that hangs is taken
// away before the next test.
beforeEach(() => {
  mockPlain.clear()
  mockSecret.clear()
  delay = async () => {}
})

test('a restart brings back the chosen slices, tokens only from the secure store', async () => {
  const first = launch()
  // Waits for the first read, so that the changes below are made on a state that has already been
  // restored.
  await first.persistor.flush()
  first.setTokens({access: 'secret-token'})
  first.setSettings({isDark: true})
  first.fillForm('half a name')
  await first.persistor.flush()
  // Joins every plain record, whatever its key, so a token that leaked under another key would be
  // found too.
  expect([...mockPlain.values()].join()).not.toContain('secret-token')

  const second = launch()
  await second.persistor.flush()
  expect(second.store.getState()).toEqual({
    tokens: {access: 'secret-token', anonymous: null},
    settings: {isDark: true, isNew: true},
    form: {name: ''},
  })
})

test('a saved slice replaces the initial one whole', async () => {
  // The saved settings lack isNew, and the initial isNew: true must not be filled in. The form in
  // the record isn't among the chosen slices and must be ignored.
  mockPlain.set('app', '{"settings":{"isDark":true},"form":{"name":"x"}}')
  const {store, persistor} = launch()
  await persistor.flush()
  expect(store.getState().settings).toEqual({isDark: true})
  expect(store.getState().form).toEqual({name: ''})
})

test.each(['not json', 'null', '[]', '{"settings":null}'])(
  'an unreadable record (%s) leaves the initial state',
  async text => {
    // The four texts fail at different depths: one doesn't parse, two parse to something other
    // than a record of slices, and the last has a slice that is null.
    mockPlain.set('app', text)
    const {store, persistor} = launch()
    await persistor.flush()
    expect(store.getState().settings).toEqual({isDark: false, isNew: true})
  },
)

test('what is written during a slow read survives it, beside what was saved', async () => {
  mockSecret.set('app', '{"tokens":{"access":"old","anonymous":"saved"}}')
  let answer = () => {}
  const held = new Promise<void>(resolve => {
    answer = resolve
  })
  // Each store call looks delay up once, as it waits. Putting the quick one back below frees later
  // calls only; a read already waiting stays held until answer() runs.
  delay = () => held
  const {store, persistor, setTokens} = launch()
  setTokens({access: 'new'})
  delay = async () => {}
  answer()
  await persistor.flush()
  // Fields are merged one by one: access was changed during the read, so "new" beats the saved
  // "old", while the untouched anonymous comes from the record.
  expect(store.getState().tokens).toEqual({access: 'new', anonymous: 'saved'})
  expect(mockSecret.get('app')).toBe(
    '{"tokens":{"access":"new","anonymous":"saved"}}',
  )
})

test('a store that answers late holds up no other, and is never overwritten', async () => {
  jest.useFakeTimers()
  mockPlain.set('app', '{"settings":{"isDark":true}}')
  mockSecret.set('app', '{"tokens":{"access":"saved","anonymous":null}}')
  let answer = () => {}
  const held = new Promise<void>(resolve => {
    answer = resolve
  })
  // Only calls on the secure map wait for held; for the plain map the expression is false and the
  // call goes on at once.
  delay = async texts => texts === mockSecret && held
  const {store, persistor, setTokens, setSettings} = launch()
  // Six seconds are enough for the persistor to give up waiting: it counts as bootstrapped with
  // the settings restored, though the secure read is still open.
  await jest.advanceTimersByTimeAsync(6000)
  expect(persistor.isBootstrapped()).toBe(true)
  expect(store.getState().settings).toEqual({isDark: true})
  setSettings({isNew: false})
  setTokens({anonymous: 'new'})
  // Advancing by 0 ms passes no time but lets pending promises and due timers run, which a plain
  // await on flush() couldn't do while the secure store hangs.
  await jest.advanceTimersByTimeAsync(0)
  expect(mockPlain.get('app')).toBe(
    '{"settings":{"isDark":true,"isNew":false}}',
  )
  // The late record now arrives. Its access: "saved" is taken over, but its anonymous: null must
  // not undo the "new" set in the meantime.
  answer()
  await jest.advanceTimersByTimeAsync(0)
  const tokens = {access: 'saved', anonymous: 'new'}
  expect(store.getState().tokens).toEqual(tokens)
  expect(JSON.parse(mockSecret.get('app') ?? '')).toEqual({tokens})
  jest.useRealTimers()
})

test('windows save side by side, until the player leaves', async () => {
  // seen('push') gives {push: {at: 1}}, so the two windows below add different entries to the same
  // field.
  const seen = (what: string) => ({[what]: {at: 1}})
  mockPlain.set('app', '{"settings":{}}')
  // Both windows start from the same empty settings, and neither hears of the other's changes
  // except through the record.
  const [one, other] = [launch(), launch()]
  await Promise.all([one.persistor.flush(), other.persistor.flush()])
  one.setSettings({isDark: true, asked: seen('push')})
  other.setSettings({isNew: false, asked: seen('zip')})
  await Promise.all([one.persistor.flush(), other.persistor.flush()])
  const asked = {...seen('push'), ...seen('zip')}
  // Saving merges with what the other window wrote, also one level down: asked ends up with both
  // push and zip.
  expect(JSON.parse(mockPlain.get('app') ?? '')).toEqual({
    settings: {isDark: true, isNew: false, asked},
  })

  // Where the log-out was only heard of, the window that logged out has the last word.
  const ann = {userId: 'ann', accessToken: 'a', refreshToken: 'r'}
  session.begin(ann)
  await session.look()
  // The session record is emptied behind the session's back, so look() finds the log-out instead
  // of this window having made it.
  mockSecret.set('session', '{}')
  await session.look()
  one.setSettings({isNew: true})
  await one.persistor.flush()
  // The window's own state knows only push, so zip is still there because the save went on
  // merging.
  expect(JSON.parse(mockPlain.get('app') ?? '').settings.asked).toEqual(asked)

  session.begin(ann)
  // Here the window itself ends the session. Its next save no longer merges, so the empty asked
  // replaces push and zip.
  await session.end()
  one.setSettings({asked: {}})
  await one.persistor.flush()
  expect(JSON.parse(mockPlain.get('app') ?? '')).toEqual({
    settings: {isDark: true, isNew: true, asked: {}},
  })
})

test('an older state never lands on a newer one', async () => {
  const {persistor, setTokens} = launch()
  await persistor.flush()
  // The first store call takes 30 ms and the later ones none. Were the two saves run side by side,
  // "first" would land after "second".
  const pauses = [30, 0]
  delay = () => new Promise(resolve => setTimeout(resolve, pauses.shift() ?? 0))
  setTokens({access: 'first'})
  // Sets the two changes a microtask apart, so that the first isn't simply overtaken before any
  // work on it can begin.
  await Promise.resolve()
  setTokens({access: 'second'})
  await persistor.flush()
  expect(mockSecret.get('app')).toContain('second')
})

test('a device that hangs once takes what changes later', async () => {
  jest.useFakeTimers()
  const {setSettings} = launch()
  await jest.advanceTimersByTimeAsync(0)
  // A promise that doesn't settle: a call caught by it neither succeeds nor fails, so only a time
  // limit can get past it.
  delay = () => new Promise(() => {})
  setSettings({isDark: true})
  await jest.advanceTimersByTimeAsync(6000)
  delay = async () => {}
  setSettings({isNew: false})
  await jest.advanceTimersByTimeAsync(0)
  // isDark was changed while the device hung and isn't dispatched again, yet the next save has to
  // carry it along with isNew.
  expect(JSON.parse(mockPlain.get('app') ?? '')).toEqual({
    settings: {isDark: true, isNew: false},
  })
  jest.useRealTimers()
})

test('what a slow device writes late doesn’t stay over what is newer', async () => {
  jest.useFakeTimers()
  const {setTokens} = launch()
  await jest.advanceTimersByTimeAsync(0)
  // The second store call takes 7 seconds. The 11 seconds that pass in all outlast it, so a late
  // write has landed before the check.
  const pauses = [0, 7000]
  delay = () => new Promise(resolve => setTimeout(resolve, pauses.shift() ?? 0))
  setTokens({access: 'old'})
  await jest.advanceTimersByTimeAsync(1000)
  setTokens({access: null})
  await jest.advanceTimersByTimeAsync(10_000)
  expect(mockSecret.get('app')).toContain('"access":null')
  jest.useRealTimers()
})

test('tokens are saved although the settings can’t be', async () => {
  const {persistor, setTokens, setSettings} = launch()
  await persistor.flush()
  // Throwing inside the async setItem rejects its promise, as a full device would. Reads of the
  // map still work.
  const write = jest.spyOn(mockPlain, 'set').mockImplementation(() => {
    throw new Error('full')
  })
  setSettings({isDark: true})
  setTokens({access: 'new'})
  // The failure must reach the caller of flush(), but only after the secure store has had its
  // turn.
  await expect(persistor.flush()).rejects.toThrow('full')
  expect(mockSecret.get('app')).toContain('new')
  write.mockRestore()
  // Nothing is dispatched in between: the change that failed must still be waiting to be saved.
  await persistor.flush()
  expect(mockPlain.get('app')).toContain('"isDark":true')
})

test('purging deletes both records, and later changes are saved again', async () => {
  const {store, persistor, setTokens, setSettings} = launch()
  setTokens({access: 'a'})
  setSettings({isDark: true})
  await persistor.purge()
  expect([mockPlain.size, mockSecret.size]).toEqual([0, 0])
  // Purging empties the stores, not the running state.
  expect(store.getState().tokens).toMatchObject({access: 'a'})
  setSettings({isDark: false})
  await persistor.flush()
  expect(mockPlain.get('app')).toContain('"isDark":false')
})

test('the gate draws nothing until the state is back, and opens without an answer too', async () => {
  jest.useFakeTimers()
  delay = () => new Promise(() => {})
  const {persistor} = launch()
  const screen = render(
    <PersistGate persistor={persistor}>
      <Text>Lobby</Text>
    </PersistGate>,
  )
  expect(screen.queryByText('Lobby')).toBeNull()
  // Neither store answers, so the gate opens by the time limit alone. act() lets React draw the
  // change that this causes.
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(screen.queryByText('Lobby')).not.toBeNull()
  jest.useRealTimers()
})

test.each([
  ['as it is', 'app', (slice: object) => slice],
  ['as a text', 'persist:app', (slice: object) => JSON.stringify(slice)],
])(
  'a slice that an earlier version kept in the clear, %s, moves once',
  async (_, place, kept) => {
    // Each row plants the record under its own key, with the slices either nested as objects or
    // each as a JSON text of its own.
    delay = async () => {}
    mockSecret.clear()
    mockPlain.clear()
    const earlier = JSON.stringify({
      settings: kept({isDark: true}),
      tokens: kept({access: 'earlier', anonymous: null}),
      _persist: kept({version: -1}),
    })
    mockPlain.set(place, earlier)
    const first = launch()
    await first.persistor.flush()
    expect(first.store.getState()).toMatchObject({
      settings: {isDark: true},
      tokens: {access: 'earlier'},
    })
    await first.persistor.flush()
    // The token must be gone from every plain record, having moved to the secure one.
    expect(JSON.stringify([...mockPlain])).not.toContain('earlier')

    // Had it stayed there, its player may have left since.
    mockPlain.set('persist:app', earlier)
    // The old record is back in the plain store with its token, but the secure record already
    // holds access: null. The next launch must believe the latter, or a player who left would be
    // logged in again.
    first.setTokens({access: null})
    await first.persistor.flush()
    const second = launch()
    await second.persistor.flush()
    expect(second.store.getState().tokens.access).toBeNull()
  },
)
