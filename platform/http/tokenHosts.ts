import {originOf} from '@platform/links/address'
import {isRecord} from './answers'

const origins = new Set<string>()

/** The back-end's addresses, as a configuration lists them: all under `urls`. */
export function trustAddressesOf(configuration: unknown): void {
  if (!isRecord(configuration)) return
  for (const [name, value] of Object.entries(configuration)) {
    if (name !== 'urls' || !isRecord(value)) {
      trustAddressesOf(value)
      continue
    }
    for (const url of Object.values(value)) {
      const origin = originOf(url)
      if (origin) origins.add(origin)
    }
  }
}

/** Whether a player's token may go to this address. */
export function mayHaveToken(url: string, baseURL: string): boolean {
  const origin = originOf(url)
  // Anything but a full address is a path of the API.
  if (!/^([a-z][a-z\d+.-]*:|[\\/]{2})/i.test(url)) return true
  return !!origin && (origin === originOf(baseURL) || origins.has(origin))
}
