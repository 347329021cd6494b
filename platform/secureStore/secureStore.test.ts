/*
 * Runs the secure store and the earlier credentials against in-memory mocks of the two native
 * modules. The tests share `mockKept` and `mockWritesLeft`, and nothing resets these in between:
 * the cut-off test uses up the allowance for writes, so later tests that write raise it again
 * first.
 */
import {secureStore} from '.'
import {earlierCredentials} from './earlier'

const mockKept = new Map<string, string>()
/**
 * Counted down by each write that isn't too long: with 1, the first lands and the second throws.
 */
let mockWritesLeft = Number.POSITIVE_INFINITY
const mockGarbled = 'encrypted with a key that is gone'

// Jest lifts this call above the imports; its factory may use this file's variables because their
// names begin with "mock".
jest.mock('expo-secure-store', () => ({
  async getItemAsync(key: string) {
    const text = mockKept.get(key) ?? null
    // Only reading fails. The entry stays, and can still be overwritten or deleted.
    if (text === mockGarbled) throw new Error('Could not decrypt')
    return text
  },
  deleteItemAsync: async (key: string) => void mockKept.delete(key),
  setItemAsync: async (key: string, text: string) => {
    // So 5000 letters need at least three entries.
    if (text.length > 2048) throw new Error('Too long')
    if (mockWritesLeft-- <= 0) throw new Error('The app was closed')
    mockKept.set(key, text)
  },
}))

const mockEntries = new Map([['accessToken', 'earliest']])
jest.mock('react-native-keychain', () => ({
  // False for an unknown service, not null.
  getGenericPassword: async ({service}: {service: string}) =>
    mockEntries.has(service) && {password: mockEntries.get(service)},
  resetGenericPassword: async ({service}: {service: string}) =>
    mockEntries.delete(service),
}))

const long = (letter: string) => letter.repeat(5000)

test('long texts come back whole, and nothing stays of a removed one', async () => {
  await secureStore.setItem('@tokens/1', long('a'))
  await secureStore.setItem('@tokens/1', 'short')
  expect(await secureStore.getItem('@tokens/1')).toBe('short')
  await secureStore.removeItem('@tokens/1')
  expect(await secureStore.getItem('@tokens/1')).toBeNull()
  // An empty map shows that no piece of the long text was left behind by the short one.
  expect(mockKept.size).toBe(0)
})

test('a write that was cut off leaves the text before it', async () => {
  await secureStore.setItem('tokens', long('a'))
  // Even three writes don't complete the new text, so the old one has to stay readable until a
  // later write.
  for (const writes of [1, 2, 3]) {
    mockWritesLeft = writes
    await expect(secureStore.setItem('tokens', long('b'))).rejects.toThrow()
    expect(await secureStore.getItem('tokens')).toBe(long('a'))
  }
})

test('what can’t be decrypted any more is replaced or removed', async () => {
  mockWritesLeft = Number.POSITIVE_INFINITY
  mockKept.set('tokens', mockGarbled)
  await expect(secureStore.getItem('tokens')).rejects.toThrow()
  await secureStore.setItem('tokens', 'new')
  expect(await secureStore.getItem('tokens')).toBe('new')
  mockKept.set('tokens', mockGarbled)
  await secureStore.removeItem('tokens')
  expect(await secureStore.getItem('tokens')).toBeNull()
})

test('what an earlier version has left is read, then replaced or removed', async () => {
  mockWritesLeft = Number.POSITIVE_INFINITY
  // Put there past `setItem`, as one plain entry.
  mockKept.set('accessToken', 'header.claims.x')
  expect(await secureStore.getItem('accessToken')).toBe('header.claims.x')
  await secureStore.setItem('accessToken', 'new')
  expect(await secureStore.getItem('accessToken')).toBe('new')
  await secureStore.removeItem('accessToken')
  expect(await secureStore.getItem('accessToken')).toBeNull()
})

test('credentials of the system’s own store are found, and removed', async () => {
  expect(await earlierCredentials.getItem('accessToken')).toBe('earliest')
  expect(await earlierCredentials.getItem('refreshToken')).toBeNull()
  await earlierCredentials.removeItem('accessToken')
  expect(await earlierCredentials.getItem('accessToken')).toBeNull()
})
