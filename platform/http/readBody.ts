import {sleep} from '@platform/async/timing'
import {withoutNulls} from './withoutNulls'

/** Of characters. Reading more takes a slow phone longer than a tap should wait. */
const LONG = 250_000

/** What an answer says; text that is no JSON stays text. Taps come between the steps of a long one. */
export async function readBody(body: unknown): Promise<unknown> {
  if (typeof body !== 'string') return withoutNulls(body)
  const isLong = body.length > LONG
  if (isLong) await sleep(0)
  const data = parsed(body)
  if (isLong) await sleep(0)
  return withoutNulls(data)
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
