import {isBrowser} from '@platform/device/os'
import {Linking} from 'react-native'
import {mayOpen} from './address'

export {mayOpen}

type UrlEvent = {url: string}
type Listener = (event: UrlEvent) => void

/**
 * In a browser the page's own address opened the app, which is no link;
 * "?link=" carries one.
 */
async function getInitialURL(): Promise<string | null> {
  if (!isBrowser) return Linking.getInitialURL()
  return typeof location === 'undefined'
    ? null
    : new URLSearchParams(location.search).get('link')
}

export const links = {
  getInitialURL,

  onURL(listener: Listener): () => void {
    const subscription = Linking.addEventListener('url', listener)
    return () => {
      subscription.remove()
    }
  },

  async canOpenURL(address: string): Promise<boolean> {
    return mayOpen(address, 'system') && Linking.canOpenURL(address)
  },

  /** Rejects when the address may not be opened or nothing opens it. */
  async openURL(address: string): Promise<void> {
    if (!mayOpen(address, 'system'))
      throw new Error('This link can’t be opened')
    await Linking.openURL(address)
  },

  async openSettings(): Promise<void> {
    if (!isBrowser) await Linking.openSettings()
  },
}
