/*
 * Removes one pick from the store together with the multipliers of its choice, in one batch.
 */
import {batch, store} from '@dfs/store'
import {selectPickEmSelections} from '@dfs/store/selectors'
import {
  type ContestView,
  clearChoiceMultipliers,
  removeSelection,
} from '@dfs/store/slices/pickEm'

/** Takes a pick back, and what its choice would pay. */
export function removePick(
  contest: ContestView,
  questionId: string,
  sportdataKeys?: string[],
): void {
  const picks = selectPickEmSelections(contest)(store.getState())
  // Looked up before the removal, since the question leads to its choice only while the pick is
  // stored. Without a pick, no multipliers are cleared.
  const choiceId = picks?.[questionId]
  batch(() => {
    store.dispatch(removeSelection({...contest, questionId, sportdataKeys}))
    if (choiceId) store.dispatch(clearChoiceMultipliers({...contest, choiceId}))
  })
}
