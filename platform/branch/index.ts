import {start} from '@platform/async/start'
import {isBrowser} from '@platform/device/os'
import {links} from '@platform/links'
import {fire, onFired, record} from '@platform/recorder'
import {type LinkParameters, linkParameters} from './linkParameters'

export type {LinkParameters}

/** One for each time that a link opens the app. */
export type LinkOpening = {
  error?: string | null
  params?: LinkParameters
  uri?: string
}

const VENDOR = 'branch'
const OPENED = 'branch.link'

function open(uri: string): void {
  const params = linkParameters(uri)
  if (params) fire(OPENED, {error: null, params, uri} satisfies LinkOpening)
}

// In a browser the page's own address may be such a link.
let first = typeof location === 'undefined' ? undefined : location.href
if (isBrowser && first) open(first)
else {
  start(async () => {
    first = (await links.getInitialURL()) ?? undefined
    if (first) open(first)
  })
}
links.onEveryURL(({url}) => open(url))

/** Marketing links that lead to a place in the app, also through an install. */
export const branch = {
  /** How long the start may wait for the link that led to it. */
  setStartWait(milliseconds: number): void {
    record(VENDOR, 'setStartWait', {milliseconds})
  },
  /** The first subscriber also hears of the link that started the app. */
  subscribe: (handler: (opening: LinkOpening) => void): (() => void) =>
    onFired(OPENED, handler),
  /** Treats an address as if it had just opened the app. */
  openURL(uri: string): void {
    record(VENDOR, 'openURL', {uri})
    // The link that started the app has been handed on already.
    if (isBrowser || uri !== first) open(uri)
  },
  setIdentity(id: string): void {
    record(VENDOR, 'setIdentity', {id})
  },
  logout(): void {
    record(VENDOR, 'logout')
  },
  async logCompleteRegistration(event: {
    description?: string
    customData?: Record<string, string>
  }): Promise<void> {
    record(VENDOR, 'logCompleteRegistration', event)
  },
}
