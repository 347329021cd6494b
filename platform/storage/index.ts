import AsyncStorage from '@react-native-async-storage/async-storage'

/** Texts kept on the device between runs, in the clear. Each call may fail. */
export type TextStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
}

export const storage: TextStore = {
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: key => AsyncStorage.removeItem(key),
}
