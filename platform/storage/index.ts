import AsyncStorage from '@react-native-async-storage/async-storage'
import type {TextStore} from './types'
import {withPictures} from './withPictures'

export type {TextStore}

export const {storage, keepPicture} = withPictures({
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: key => AsyncStorage.removeItem(key),
  keys: () => AsyncStorage.getAllKeys(),
})

/** Only browsers can be told to keep nothing. */
export const isStorageBlocked = (): boolean => false
