import {isBrowser} from '@platform/device/os'
import {onFired} from '@platform/recorder'
import {Linking} from 'react-native'
import {mayOpen} from './address'

export {mayOpen}

type UrlEvent = {url: string}
type Listener = (event: UrlEvent) => void

/** Of the page as it was opened; it doesn't stay there. */
const query = typeof location === 'undefined' ? '' : location.search

/**
 * In a browser the page's own address opened the app, which is no link;
 * "?link=" carries one.
 */
async function getInitialURL(): Promise<string | null> {
  if (!isBrowser) return Linking.getInitialURL()
  return new URLSearchParams(query).get('link')
}

/** A browser opens links in a new page, so there only a journey fires them. */
function onEveryURL(listener: Listener): () => void {
  if (isBrowser) return onFired('links.url', listener)
  const subscription = Linking.addEventListener('url', listener)
  return () => subscription.remove()
}

const untilSignOut = new Set<() => void>()

const DOUBLE_TAP_MS = 500
let opened = {address: '', at: Number.NEGATIVE_INFINITY}

/** Two quick taps on the same link ask for one page. */
function isOpening(address: string): boolean {
  const at = performance.now()
  if (opened.address === address && at - opened.at < DOUBLE_TAP_MS) return true
  opened = {address, at}
  return false
}

export const links = {
  getInitialURL,

  /** Once what the page's address asks for is shown: a reload must not ask for it again. */
  forgetAddress(): void {
    if (isBrowser) history.replaceState(history.state, '', '/')
  },

  /** For a screen: it ends at the latest when the player signs out. */
  onURL(listener: Listener): () => void {
    const stop = onEveryURL(listener)
    untilSignOut.add(stop)
    return () => {
      untilSignOut.delete(stop)
      stop()
    }
  },

  /** For what lives as long as the app. */
  onEveryURL,

  /** Ends everything that `onURL` began. */
  stopListening(): void {
    for (const stop of untilSignOut) stop()
    untilSignOut.clear()
  },

  async canOpenURL(address: string): Promise<boolean> {
    return mayOpen(address, 'system') && Linking.canOpenURL(address)
  },

  /** Rejects when the address may not be opened or nothing opens it. */
  async openURL(address: string): Promise<void> {
    if (!mayOpen(address, 'system'))
      throw new Error('This link can’t be opened')
    if (!isOpening(address)) await Linking.openURL(address)
  },

  /** The same for what a payments page asks for. */
  async openPayment(address: string): Promise<void> {
    if (!mayOpen(address, 'payment'))
      throw new Error('This payment link can’t be opened')
    await Linking.openURL(address)
  },

  async openSettings(): Promise<void> {
    if (!isBrowser) await Linking.openSettings()
  },
}
