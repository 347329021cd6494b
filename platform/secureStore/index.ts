import type {TextStore} from '@platform/storage'
import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store'

// The phone's store takes about 2 KB a value, and three tokens are longer.
const PIECE_LENGTH = 1800

const safeKey = (key: string) => key.replace(/[^\w.-]/g, '_')
const pieceKey = (key: string, index: number) => `${safeKey(key)}.${index}`

async function pieceCount(key: string): Promise<number> {
  return Number((await getItemAsync(safeKey(key))) ?? 0)
}

/** Texts kept encrypted on the device. Each call may fail. */
export const secureStore: TextStore = {
  async getItem(key) {
    const count = await pieceCount(key)
    if (!count) return null
    const pieces = await Promise.all(
      Array.from({length: count}, (_, index) =>
        getItemAsync(pieceKey(key, index)),
      ),
    )
    return pieces.includes(null) ? null : pieces.join('')
  },

  async setItem(key, text) {
    const before = await pieceCount(key)
    const count = Math.max(1, Math.ceil(text.length / PIECE_LENGTH))
    for (let index = 0; index < count; index++) {
      const start = index * PIECE_LENGTH
      await setItemAsync(
        pieceKey(key, index),
        text.slice(start, start + PIECE_LENGTH),
      )
    }
    await setItemAsync(safeKey(key), String(count))
    for (let index = count; index < before; index++) {
      await deleteItemAsync(pieceKey(key, index))
    }
  },

  async removeItem(key) {
    const count = await pieceCount(key)
    await deleteItemAsync(safeKey(key))
    for (let index = 0; index < count; index++) {
      await deleteItemAsync(pieceKey(key, index))
    }
  },
}
