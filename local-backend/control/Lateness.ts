import {createHash} from 'node:crypto'
import {setTimeout as sleep} from 'node:timers/promises'
import * as v from 'valibot'

/** Up to so many milliseconds late, each request by a time of its own. */
export const Delays = v.object({
  scripts: v.optional(v.number(), 0),
  answers: v.optional(v.number(), 0),
  /** The same one makes the same requests late by the same times. */
  seed: v.optional(v.number(), 0),
})
type Delays = v.InferOutput<typeof Delays>

const NONE: Delays = {scripts: 0, answers: 0, seed: 0}

/** As on a slow line: the work is done at once, and the answer takes its time. */
export class Lateness {
  private delays = NONE
  private readonly counts = new Map<string, number>()

  set(delays: Delays): void {
    this.delays = delays
    this.counts.clear()
  }

  clear(): void {
    this.set(NONE)
  }

  async wait(url: string): Promise<void> {
    const {scripts, answers, seed} = this.delays
    const [path = ''] = url.split('?')
    const most = path.endsWith('.js') ? scripts : answers
    if (!most) return
    const count = this.counts.get(path) ?? 0
    this.counts.set(path, count + 1)
    const hash = createHash('sha1').update(`${seed} ${path} ${count}`).digest()
    await sleep((hash.readUInt32BE() / 2 ** 32) * most)
  }
}
