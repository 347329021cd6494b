/*
 * Tests how tokens are kept: over a restart, in races between a slow store and a sign-in or
 * sign-out, on a failing disk, when moved from an older store, and at expiry. start builds the
 * service over two stores in memory and a mirror object. The tests steer a store through held and
 * isBroken, then compare what the service answers with what is left in kept and in the mirror.
 */
import type {LoggingManager} from '@services/logging/LoggingManager'
import {AsyncStorageService} from '@services/storage/AsyncStorageService'
import {StorageManager} from '@services/storage/StorageManager'
import {PeltoTokenService, type TokenType} from './PeltoTokenService'

const ACCESS = 'pelto:royale:accessToken'

/** A store in memory whose calls can be held up or made to fail. */
function fakeStore(kept: Record<string, string> = {}) {
  const store = {
    kept,
    isBroken: false,
    held: undefined as Promise<void> | undefined,
    async run<Result>(work: () => Result): Promise<Result> {
      // held is read once, when the call arrives. A call that is already waiting goes on waiting
      // though the test clears held, while isBroken counts as it stands after the wait.
      await store.held
      if (store.isBroken) throw new Error('The disk is full')
      return work()
    },
    getItem: (key: string) => store.run(() => kept[key] ?? null),
    setItem: (key: string, text: string) =>
      store.run(() => {
        kept[key] = text
      }),
    removeItem: (key: string) =>
      store.run(() => {
        delete kept[key]
      }),
  }
  return store
}

/**
 * kept fills the current storage, old the store that tokens move over from. The stores work on
 * these very objects, so writes and deletions show in them.
 */
function start(kept?: Record<string, string>, old?: Record<string, string>) {
  const storage = fakeStore(kept)
  const credentials = fakeStore(old)
  const mirror: Partial<Record<TokenType, string>> = {}
  const logError = jest.fn()
  const tokens = new PeltoTokenService({
    loggingManager: {logError} as unknown as LoggingManager,
    storageManager: new StorageManager({
      storageService: new AsyncStorageService({storageEngine: storage}),
    }),
    credentialStore: credentials,
    mirror: {
      getToken: type => mirror[type],
      setToken: ({tokenType, token}) => {
        mirror[tokenType] = token
      },
    },
  })
  return {tokens, storage, credentials, mirror, logError}
}

/**
 * Makes later calls to the store wait until the returned function is called. A promise runs its
 * callback at once, so release is already the real resolver when it is returned.
 */
function hold(store: ReturnType<typeof fakeStore>): () => void {
  let release = () => {}
  store.held = new Promise(resolve => {
    release = resolve
  })
  return release
}

test('a stored token comes back after a restart and reaches the mirror', async () => {
  const {tokens, mirror} = start({[ACCESS]: 'a1'})
  await expect(tokens.getAccessToken()).resolves.toBe('a1')
  expect(mirror).toEqual({accessToken: 'a1'})
})

test.each([
  ['sign-out', (tokens: PeltoTokenService) => tokens.resetAccessToken(), null],
  [
    'sign-in',
    (tokens: PeltoTokenService) => tokens.setAccessToken({token: 'a2'}),
    'a2',
  ],
])(
  'a read that ends after a %s brings no old token back',
  async (_, change, expected) => {
    const {tokens, storage} = start({[ACCESS]: 'a1'})
    const release = hold(storage)
    // Neither call is awaited here: the read starts first, the change follows, and then both are
    // let go. An awaited read would hang, since release comes later.
    const reading = tokens.getAccessToken()
    const changing = change(tokens)
    release()

    await expect(reading).resolves.toBe(expected)
    await changing
    await expect(tokens.getAccessToken()).resolves.toBe(expected)
    // A removed key reads as undefined; the null makes it comparable with the sign-out case.
    expect(storage.kept[ACCESS] ?? null).toBe(expected)
  },
)

test('a slow write does not outlive the sign-out that followed it', async () => {
  const {tokens, storage, mirror} = start()
  const release = hold(storage)
  const signingIn = tokens.setAccessToken({token: 'a1'})
  // Calls that reach the store from here on go straight through, so the removal could overtake a
  // write that still waits and the old token would come back.
  storage.held = undefined
  const signingOut = tokens.resetAccessToken()
  release()

  await Promise.all([signingIn, signingOut])
  expect(storage.kept).toEqual({})
  expect(mirror).toEqual({})
})

test('a token stays cleared when it can’t be removed, and the next read tries again', async () => {
  const {tokens, storage, logError} = start({[ACCESS]: 'a1'})
  await tokens.getAccessToken()
  storage.isBroken = true
  await expect(tokens.resetAccessToken()).resolves.toBe(false)
  expect(logError).toHaveBeenCalledTimes(1)
  // The failure is logged, but the token itself must not get into the log.
  expect(JSON.stringify(logError.mock.calls)).not.toContain('a1')

  storage.isBroken = false
  await expect(tokens.getAccessToken()).resolves.toBeNull()
  await tokens.setRefreshToken({token: 'r1'})
  expect(storage.kept[ACCESS]).toBeUndefined()
})

test('a token counts although it could not be stored', async () => {
  const {tokens, storage, mirror} = start()
  storage.isBroken = true
  await expect(tokens.setRefreshToken({token: 'r1'})).resolves.toBe(false)
  await expect(tokens.getRefreshToken()).resolves.toBe('r1')
  expect(mirror).toEqual({refreshToken: 'r1'})
})

test('tokens of an earlier version move over once', async () => {
  const old = {accessToken: 'old', refreshToken: 'old-r'}
  const first = start({}, old)
  await first.tokens.init()
  await expect(first.tokens.getAccessToken()).resolves.toBe('old')
  expect(first.credentials.kept).toEqual({})

  // Had the deletion failed, somebody else may have signed in since.
  const second = start(
    {...first.storage.kept, [ACCESS]: 'new'},
    {accessToken: 'old'},
  )
  // The storage already holds a newer token, so the old one is to be dropped, not moved over it.
  await second.tokens.init()
  await expect(second.tokens.getAccessToken()).resolves.toBe('new')
  expect(second.credentials.kept).toEqual({})
})

test('a start without old tokens writes nothing', async () => {
  const {tokens, storage} = start()
  await tokens.init()
  expect(storage.kept).toEqual({})
})

describe('expiry', () => {
  const now = 1_800_000_000_000
  // Shaped like a JWT, but with a real payload alone: x and y stand where the header and the
  // signature would be.
  const token = (claims: object) =>
    `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.y`
  // exp counts in seconds and now in milliseconds, hence the division: 59 seconds ahead is
  // 1800000059.
  const inSeconds = (seconds: number) => token({exp: now / 1000 + seconds})

  // A token counts as expired with less than 60 seconds left, so 59 is expired and 60 is not. An
  // exp of 0 means no expiry, not 1970, and what can't be read as a token is expired. The name
  // "José?>" has letters beyond ASCII and encodes to an underscore, which plain base64 lacks.
  test.each([
    ['59 seconds ahead', inSeconds(59), true],
    ['60 seconds ahead', inSeconds(60), false],
    ['no expiry', token({name: 'José?>'}), false],
    ['an expiry of 0', token({exp: 0}), false],
    ['no dots', 'token', true],
    ['no token', null, true],
  ])('%s', (_, given, isExpired) => {
    const {tokens} = start()
    expect(tokens.isTokenExpired({token: given, time: now})).toBe(isExpired)
    // The time may also come as a Date and has to give the same result.
    const time = new Date(now)
    expect(tokens.isTokenExpired({token: given, time})).toBe(isExpired)
  })
})
