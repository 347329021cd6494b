import AsyncStorage from '@react-native-async-storage/async-storage'
import type {TextStore} from './types'

export type {TextStore}

export const storage: TextStore = {
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: key => AsyncStorage.removeItem(key),
}
