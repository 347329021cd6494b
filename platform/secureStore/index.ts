import type {TextStore} from '@platform/storage'
import {
  AFTER_FIRST_UNLOCK,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store'

// The phone's store takes about 2 KB a value, and three tokens are longer.
const PIECE_LENGTH = 1800

/** Where a text lies: two places take turns, so that a write cut off harms none. */
type Place = {side: 'a' | 'b'; pieces: number}

const safeKey = (key: string) => key.replace(/[^\w.-]/g, '_')
const pieceKeys = (key: string, {side, pieces}: Place) =>
  Array.from({length: pieces}, (_, index) => `${safeKey(key)}.${side}${index}`)

function placeIn(kept: string | null): Place | undefined {
  const [, side, pieces] = /^([ab])(\d+)$/.exec(kept ?? '') ?? []
  return side
    ? {side: side as Place['side'], pieces: Number(pieces)}
    : undefined
}

/** What the phone can't decrypt any more has no place, and is overwritten. */
const placeOf = async (key: string) =>
  placeIn(await getItemAsync(safeKey(key)).catch(() => null))

// A push may start the app while the phone is locked.
const write = (key: string, text: string) =>
  setItemAsync(key, text, {keychainAccessible: AFTER_FIRST_UNLOCK})

async function removePieces(key: string, place: Place | undefined) {
  const keys = place ? pieceKeys(key, place) : []
  await Promise.all(keys.map(name => deleteItemAsync(name)))
}

/** Texts kept encrypted on the device. Each call may fail. */
export const secureStore: TextStore = {
  async getItem(key) {
    const kept = await getItemAsync(safeKey(key))
    const place = placeIn(kept)
    // An earlier version of the app kept its texts whole.
    if (!place) return kept
    const pieces = await Promise.all(
      pieceKeys(key, place).map(name => getItemAsync(name)),
    )
    return pieces.includes(null) ? null : pieces.join('')
  },

  async setItem(key, text) {
    const before = await placeOf(key)
    const after: Place = {
      side: before?.side === 'a' ? 'b' : 'a',
      pieces: Math.ceil(text.length / PIECE_LENGTH),
    }
    await Promise.all(
      pieceKeys(key, after).map((name, index) => {
        const begin = index * PIECE_LENGTH
        return write(name, text.slice(begin, begin + PIECE_LENGTH))
      }),
    )
    await write(safeKey(key), after.side + after.pieces)
    await removePieces(key, before)
  },

  async removeItem(key) {
    const place = await placeOf(key)
    await deleteItemAsync(safeKey(key))
    await removePieces(key, place)
  },
}
