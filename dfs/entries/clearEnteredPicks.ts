/*
 * Compares the picks in the store with those that were entered and removes the ones that are still
 * the same. If that is all of them, the contest is cleared in one go; otherwise they go one by
 * one. Squads keep their picks in a slice of their own, so each step has a variant for them.
 */
import {removePick} from '@dfs/contests/removePick'
import {getSquadSelectionIds} from '@dfs/contests/submission'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {batch, store} from '@dfs/store'
import {
  selectPickEmSelections,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {
  type ContestView,
  clearPicks,
  clearPrizeData,
} from '@dfs/store/slices/pickEm'
import {clearSelections, removeSelection} from '@dfs/store/slices/squad'
import type {FantasySelections} from './sentEntries'

/** Only what was entered goes: while it was on its way, other picks may have been made. */
export function clearEnteredPicks({
  contestId,
  contestRenderType,
  selections: entered,
}: ContestView & {selections?: FantasySelections}): void {
  const contest = {contestId, contestRenderType}
  const isSquad = contestRenderType === ContestRenderTypes.squad
  const isWheel = contestRenderType === ContestRenderTypes.wheels
  const state = store.getState()
  const picks: FantasySelections = isSquad
    ? getSquadSelectionIds(selectSquadSelections({contestId})(state) ?? {})
    : (selectPickEmSelections(contest)(state) ?? {})
  // A question whose choice was changed since stays. With a: over and b: under entered, and a:
  // under, b: under and c: over stored now, only b goes.
  const gone = Object.entries(picks).filter(
    ([id, choice]) => entered?.[id] === choice,
  )
  const isAll = gone.length === Object.keys(picks).length
  // With no picks stored both counts are 0, so isAll holds and the clearing still runs. This
  // returns only when there are picks and none of them was entered.
  if (!gone.length && !isAll) return
  const {dispatch} = store

  batch(() => {
    if (isAll) {
      dispatch(
        isSquad
          ? clearSelections({contestId})
          : clearPicks({...contest, preserveCurrentTab: !isWheel}),
      )
      return
    }
    // Outside squads removePick also clears the multipliers of each choice, which it looks up in
    // the store itself.
    for (const [questionId] of gone) {
      if (isSquad) dispatch(removeSelection({contestId, questionId}))
      else removePick(contest, questionId)
    }
    // It was for more picks than are left.
    if (!isSquad) dispatch(clearPrizeData(contest))
  })
}
