// No screen uses it.

import {
  getGameIdAndPlayerInfo,
  type PlayerQuestion,
} from '@dfs/contests/getGameIdAndPlayerInfo'
import {useSelected} from '@dfs/store'
import {selectPickEmSelections, selectQuestions} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'

/** Of how many teams the picks are. */
export function usePickEmSelectionTeams(contest: ContestView): number {
  const selections = useSelected(selectPickEmSelections, contest) ?? {}
  const questionIds = Object.keys(selections)
  // Matched to the ids by position below, so the order has to be that of questionIds.
  const questions = useSelected(selectQuestions, {questionIds})
  const teams = questionIds.flatMap((id, index) => {
    const question = questions[index] as PlayerQuestion | undefined
    // A pick without a known team gives an empty list, which flatMap drops.
    return (
      getGameIdAndPlayerInfo({question, choiceId: selections[id]}).teamId ?? []
    )
  })
  // Teams A, A and B count as 2; no picks count as 0.
  return new Set(teams).size
}
