/*
 * Keeps one watchable read per contest key in a map shared by the whole module: the first request
 * makes it, later ones get the same object.
 */
import type {ContestView} from '@dfs/store/slices/pickEm'
import {IDLE, makeNewestRead, type ReadState} from '@dfs/useCases/newestRead'
import {makeListeners} from '@platform/listeners/makeListeners'
import {getContestKey} from './contestKey'

function makeQuoteRead() {
  let state = IDLE
  const watchers = makeListeners()
  // The new state is stored before the watchers hear of it, so state() already gives it to them.
  // An equal one wakes nobody and leaves the former object in place.
  const tell = (next: ReadState) => {
    if (next.isLoading === state.isLoading && next.error === state.error) return
    state = next
    watchers.tell()
  }
  return {
    ...makeNewestRead(tell),
    state: () => state,
    watch: watchers.add,
  }
}

const reads = new Map<string, ReturnType<typeof makeQuoteRead>>()

/** One read for all screens of a contest, so that they wait for the same quote. */
export function quoteReadOf(contest: ContestView) {
  const key = getContestKey(contest)
  const read = reads.get(key) ?? makeQuoteRead()
  reads.set(key, read)
  return read
}
