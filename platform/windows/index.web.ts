import {inTurn} from './inTurn'

/** In milliseconds; a window that the system has put to sleep may hold a lock for ever. */
const LONGEST_WAIT = 20_000

export const windows = {
  async alone<Result>(
    name: string,
    work: () => Promise<Result>,
  ): Promise<Result> {
    const {locks} = navigator
    // Only pages that came encrypted have them.
    if (!locks) return inTurn(name, work)
    const waiting = new AbortController()
    const timer = setTimeout(() => waiting.abort(), LONGEST_WAIT)
    let hasBegun = false
    const begin = () => {
      hasBegun = true
      clearTimeout(timer)
      return work()
    }
    try {
      return await locks.request(name, {signal: waiting.signal}, begin)
    } catch (error) {
      if (hasBegun) throw error
      return begin()
    }
  },

  startAnew(): Promise<void> {
    location.reload()
    return new Promise(() => {})
  },
}
