import {store} from '../store/store'

/** There is one lock time for all: a tile's contest must not change an open game's. */
export function governsClocks(contestId: string): boolean {
  const {activeContestId} = store.getState().game
  return !activeContestId || activeContestId === contestId
}
