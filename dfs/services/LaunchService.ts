import {links} from '@platform/links'
import {fromJSON} from '@platform/values/fromJSON'

export type ParsedURL = {
  /** With its colon. */
  protocol: string
  hostname: string
  pathname: string
  query: Record<string, unknown>
}

// React Native's own reader finds no host behind the app's scheme.
const PARTS = /^([a-z][a-z\d+.-]*:)(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?/i

/** Digits stay a text unless they print back the same: a long id is no number. */
function readValue(text: string): unknown {
  const value = fromJSON(text)
  return typeof value === 'number' && String(value) !== text ? text : value
}

/** The links that open the app. */
export class LaunchService {
  async getLaunchURL(): Promise<ParsedURL | null> {
    const url = await links.getInitialURL()
    return url ? this.parseURL(url) : null
  }

  /** Nothing when it is no address. */
  parseURL(url: string): ParsedURL | null {
    const parts = PARTS.exec(url)
    if (!parts) return null
    const [, protocol = '', host = '', pathname = '', query = ''] = parts
    const values = [...new URLSearchParams(query)]
    return {
      protocol: protocol.toLowerCase(),
      hostname: host.replace(/^.*@|:\d*$/g, ''),
      pathname,
      query: Object.fromEntries(
        values.map(([name, text]) => [name, readValue(text)]),
      ),
    }
  }

  /** For the whole run. */
  listenForAppLinkClick(callback: (url: ParsedURL | null) => void): void {
    links.onEveryURL(({url}) => {
      if (url) callback(this.parseURL(url))
    })
  }
}
