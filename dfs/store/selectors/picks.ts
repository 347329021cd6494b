import {getContestKey} from '@dfs/contests/contestKey'
import type {ContestView} from '../slices/pickEm'
import type {StoreState} from './state'

/** What the player has picked in a contest so far. */
export const picksOf = (state: StoreState, contest: ContestView) =>
  state.pickEm?.[getContestKey(contest)]

/** In cents; nothing until the player has chosen a fee. */
export const selectEntryFee = (contest: ContestView) => (state: StoreState) =>
  state.entryFees?.[getContestKey(contest)]
