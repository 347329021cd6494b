import {secureStore} from '@platform/secureStore'
import {storage, type TextStore} from '@platform/storage'
import {PeltoTokenService} from '@services/tokens/PeltoTokenService'

const isToken = (key: string) =>
  key.startsWith(`${PeltoTokenService.TokenKey}:`)

/** Where nothing can be deleted, an empty text stands for nothing. */
const clear = (place: TextStore, key: string) =>
  place.removeItem(key).catch(() => place.setItem(key, ''))

/** What the golf side keeps on the device: tokens encrypted, the rest plain. */
export const golfStorage: TextStore = {
  async getItem(key) {
    if (!isToken(key)) return storage.getItem(key)
    const reading = secureStore.getItem(key)
    const kept = await reading.catch(() => null)
    if (kept) return kept
    // An earlier version of the app kept its tokens in the clear. They count also while the
    // phone can't encrypt.
    const plain = await storage.getItem(key)
    if (!plain) return reading
    await golfStorage.setItem(key, plain).catch(() => {})
    return plain
  },

  async setItem(key, text) {
    if (!isToken(key)) return storage.setItem(key, text)
    await secureStore.setItem(key, text)
    await storage.removeItem(key)
  },

  async removeItem(key) {
    const places = isToken(key) ? [secureStore, storage] : [storage]
    await Promise.all(places.map(place => clear(place, key)))
  },
}
