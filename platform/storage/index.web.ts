import type {TextStore} from './types'
import {withPictures} from './withPictures'

export type {TextStore}

export const {storage, keepPicture} = withPictures({
  // Who opens the app waits for what is kept here.
  getItem: async key => (isStorageBlocked() ? null : localStorage.getItem(key)),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async key => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
})

/** A browser that may keep nothing for its pages fails at the very name. */
export function isStorageBlocked(): boolean {
  try {
    return !localStorage
  } catch {
    return true
  }
}
