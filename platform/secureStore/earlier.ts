import {secureStore} from '@platform/secureStore'
import type {TextStore} from '@platform/storage'
import {getGenericPassword, resetGenericPassword} from 'react-native-keychain'

/**
 * Where an earlier version of the app left its tokens: each in an entry of the
 * system's credential store, named after its kind.
 */
export const earlierCredentials: Omit<TextStore, 'setItem'> = {
  async getItem(service) {
    const entry = await getGenericPassword({service})
    return entry ? entry.password : secureStore.getItem(service)
  },

  async removeItem(service) {
    await Promise.all([
      resetGenericPassword({service}),
      secureStore.removeItem(service),
    ])
  },
}
