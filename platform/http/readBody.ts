import {sleep} from '@platform/async/timing'
import {fromJSON} from '@platform/values/fromJSON'
import {withoutNulls} from './withoutNulls'

/** Of characters. Reading more takes a slow phone longer than a tap should wait. */
const LONG = 250_000

/** What an answer says. Taps come between the steps of a long one. */
export async function readBody(body: unknown): Promise<unknown> {
  if (typeof body !== 'string') return withoutNulls(body)
  const isLong = body.length > LONG
  if (isLong) await sleep(0)
  const data = fromJSON(body)
  if (isLong) await sleep(0)
  return withoutNulls(data)
}
