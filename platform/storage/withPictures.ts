import type {TextStore} from './types'

/** Characters. Browsers have some five million for the whole app, Safari half as many. */
const ROOM = 1_000_000

type Place = TextStore & {keys(): Promise<readonly string[]>}

/** Drawings lie under their addresses. They can be fetched again, so they give way. */
const isPicture = (key: string) => /^https?:/.test(key)

export function withPictures(place: Place): {
  storage: TextStore
  keepPicture: (address: string, document: string) => Promise<void>
} {
  /** How much the drawings take. */
  let taken: Promise<number> | undefined

  const pictures = async () => (await place.keys()).filter(isPicture)

  async function measure(): Promise<number> {
    const keys = await pictures()
    const kept = await Promise.all(keys.map(key => place.getItem(key)))
    return kept.join('').length
  }

  /** Whether there were any. */
  async function dropPictures(): Promise<boolean> {
    taken = undefined
    const keys = await pictures()
    await Promise.all(keys.map(key => place.removeItem(key)))
    return keys.length > 0
  }

  return {
    storage: {
      getItem: key => place.getItem(key),
      async setItem(key, text) {
        try {
          await place.setItem(key, text)
        } catch (failure) {
          if (!(await dropPictures())) throw failure
          await place.setItem(key, text)
        }
      },
      removeItem: key => place.removeItem(key),
    },

    async keepPicture(address, document) {
      if (document.length > ROOM) return
      taken = (taken ?? measure()).then(sum => sum + document.length)
      if ((await taken) > ROOM) await dropPictures()
      await place.setItem(address, document)
    },
  }
}
