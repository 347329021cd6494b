import type {TextStore} from './types'

export type {TextStore}

export const storage: TextStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async key => localStorage.removeItem(key),
}
