/*
 * Checks in which store tokens and other texts end up, with both stores replaced by maps in
 * memory. The maps live on from test to test, so each test first sets what it relies on.
 */
import {secureStore} from '@platform/secureStore'
import {storage} from '@platform/storage'
import {golfStorage} from './golfStorage'

// Jest lifts these calls above the imports. The factories may use the function below because its
// name begins with "mock" and its declaration is hoisted too.
jest.mock('@platform/storage', () => ({storage: mockStore()}))
jest.mock('@platform/secureStore', () => ({secureStore: mockStore()}))

function mockStore() {
  const kept = new Map<string, string>()
  return {
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, text: string) => void kept.set(key, text),
    removeItem: async (key: string) => void kept.delete(key),
  }
}

/**
 * Has to begin with the token prefix and a colon, or it would be stored as plain data.
 */
const ACCESS = 'pelto:royale:accessToken'

test('tokens lie encrypted, everything else in the clear', async () => {
  await golfStorage.setItem(ACCESS, 'a1')
  await golfStorage.setItem('userId', 'me')
  await expect(storage.getItem(ACCESS)).resolves.toBeNull()
  await expect(secureStore.getItem(ACCESS)).resolves.toBe('a1')
  await expect(storage.getItem('userId')).resolves.toBe('me')

  await golfStorage.removeItem(ACCESS)
  await expect(golfStorage.getItem(ACCESS)).resolves.toBeNull()
})

test('a token that lies in the clear is read once more and moved', async () => {
  await storage.setItem(ACCESS, 'plain')
  await expect(golfStorage.getItem(ACCESS)).resolves.toBe('plain')
  await expect(storage.getItem(ACCESS)).resolves.toBeNull()
  // The plain copy is gone, so this second read is answered by the secure store.
  await expect(golfStorage.getItem(ACCESS)).resolves.toBe('plain')
})

test('it counts, and stays, while the phone can’t encrypt', async () => {
  const failure = new Error('locked')
  await storage.setItem(ACCESS, 'plain')
  jest.spyOn(secureStore, 'getItem').mockRejectedValue(failure)
  jest.spyOn(secureStore, 'setItem').mockRejectedValue(failure)
  await expect(golfStorage.getItem(ACCESS)).resolves.toBe('plain')
  // Still there, because the encrypted write fails before the plain copy would be removed.
  await expect(golfStorage.getItem(ACCESS)).resolves.toBe('plain')

  // Without it, nobody knows whether there is a token.
  await storage.removeItem(ACCESS)
  await expect(golfStorage.getItem(ACCESS)).rejects.toBe(failure)
  jest.restoreAllMocks()
})
