import {isRecord} from '@platform/http/answers'
import {session} from '@platform/session'

/** What a window keeps for its player while the page is reloaded. */

const KEY = 'visit'

/** In milliseconds. */
const HIDDEN_PAUSE = 1000

type Visit = {player?: string; kept: Record<string, unknown>}

function visitBefore(): Visit {
  const [entry] = performance.getEntriesByType('navigation')
  const way = (entry as PerformanceNavigationTiming | undefined)?.type
  try {
    // Whoever types the address starts afresh.
    if (way !== 'navigate') {
      const visit = JSON.parse(sessionStorage.getItem(KEY) ?? '')
      if (isRecord(visit?.kept)) return visit as Visit
    }
  } catch {
    // There is none, or the browser keeps nothing.
  }
  return {kept: {}}
}

const {player, kept} = visitBefore()
const isSamePlayer = () => player === session.now()?.userId
const readers = new Map<string, () => unknown>()

export function keep(name: string, read: () => unknown): () => void {
  delete kept[name]
  readers.set(name, read)
  return () => {
    if (readers.get(name) === read) readers.delete(name)
  }
}

export const recall = (name: string): unknown =>
  isSamePlayer() ? kept[name] : undefined

function write(): void {
  // A second reload may come before all is recalled, or even who plays.
  const isKnown = session.isRead()
  const now: Visit = {
    player: isKnown ? session.now()?.userId : player,
    kept: isKnown && !isSamePlayer() ? {} : {...kept},
  }
  for (const [name, read] of readers) now.kept[name] = read()
  try {
    sessionStorage.setItem(KEY, JSON.stringify(now))
  } catch {
    // The reload will show the start.
  }
}

window.addEventListener('pagehide', write)
// A phone's browser may drop a page that nobody sees, without a word. Until then the page works
// on: an entry that was sent before may be placed.
let writing: ReturnType<typeof setInterval> | undefined
document.addEventListener('visibilitychange', () => {
  clearInterval(writing)
  if (document.visibilityState !== 'hidden') return
  write()
  writing = setInterval(write, HIDDEN_PAUSE)
})
