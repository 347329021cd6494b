import {within} from '@platform/async/within'
import {inTurn} from './inTurn'

/** In milliseconds; a window that the system has put to sleep may hold a lock for ever. */
const LONGEST_WAIT = 20_000

/** In milliseconds; then the player is busy with something else. */
const LONGEST_LOOK = 5000

const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('body > script')].map(script =>
    script.getAttribute('src'),
  )

async function newestPage(): Promise<Document> {
  const answer = await fetch(location.href, {cache: 'no-cache'})
  const html = answer.ok ? await answer.text() : ''
  return new DOMParser().parseFromString(html, 'text/html')
}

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

  /** The files that an older page still lacks may be gone. */
  async update(): Promise<void> {
    const newest = await within(LONGEST_LOOK, newestPage()).catch(
      () => document,
    )
    const known = scriptsOf(document)
    if (scriptsOf(newest).some(script => !known.includes(script))) {
      await windows.startAnew()
    }
  },
}
