/*
 * Lends usePicksCheck two functions for one contest: one reads the picks from the store when
 * called, the other takes back what can't be played.
 */
import {takeBackPicks} from '@dfs/contests/takeBackPicks'
import {usePicksCheck} from '@dfs/contests/usePicksCheck'
import {store} from '@dfs/store'
import {selectPickEmSelections} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'

/** Takes back the picks that can't be played any more. */
export const useValidatePickEmSelections = (contest: ContestView) =>
  usePicksCheck({
    contestId: contest.contestId,
    picksNow: () => selectPickEmSelections(contest)(store.getState()),
    takeBack: () => takeBackPicks(contest),
  })
