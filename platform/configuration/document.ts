import {isRecord, type UnknownRecord} from '@platform/http/answers'
import {fetchAnswer} from '@platform/http/fetchAnswer'
import {trustAddressesOf} from '@platform/http/tokenHosts'

export type ConfigurationDocument = UnknownRecord & {
  defaults: UnknownRecord & {urls: UnknownRecord}
}

/** Both games read the same document, so what one has got serves the other. */
const newest = new Map<string, ConfigurationDocument>()

/** In milliseconds. Nothing works without it, so a late one is welcome. */
const LONGEST_WAIT = 30_000

/** Rejects unless a whole document comes; half a one would stop the app. */
export async function fetchDocument(
  address: string,
  token: string,
): Promise<ConfigurationDocument> {
  const {status, data} = await fetchAnswer(address, {
    headers: {Authorization: `Bearer ${token}`, 'Cache-Control': 'no-cache'},
    timeout: LONGEST_WAIT,
  })
  if (status !== 200) {
    throw new Error(`The configuration was refused (status ${status})`)
  }
  if (!isDocument(data)) {
    throw new Error('The configuration names no addresses')
  }
  trustAddressesOf(data)
  newest.set(address, data)
  return data
}

/** The last one that came from there in this run. */
export const newestDocument = (address: string) => newest.get(address)

/** For tests. @public */
export const forgetDocuments = () => newest.clear()

const isDocument = (data: unknown): data is ConfigurationDocument =>
  isRecord(data) && isRecord(data.defaults) && isRecord(data.defaults.urls)
