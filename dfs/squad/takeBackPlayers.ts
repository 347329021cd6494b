/*
 * Asks the server about the picked players, removes those no longer available from the store and
 * tells the user how many went.
 */
import {tellDroppedPicks} from '@dfs/contests/tellDroppedPicks'
import {QuestionStatus} from '@dfs/enums/questions'
import {services} from '@dfs/services'
import {batch, store} from '@dfs/store'
import {selectSquadSelections} from '@dfs/store/selectors'
import {removeSelection} from '@dfs/store/slices/squad'

/** Those who can't be picked any more. Resolves to how many went. */
export async function takeBackPlayers(contestId: string): Promise<number> {
  // A function and not a value, because the picks can change during the request.
  const picksNow = () =>
    selectSquadSelections({contestId})(store.getState()) ?? {}
  const questionIds = Object.keys(picksNow())
  if (questionIds.length === 0) return 0

  const {questions} = await services.contestService.getQuestions({
    contestId,
    questionIds,
  })
  // Read again so that a pick the user removed meanwhile is neither removed twice nor counted.
  const picks = picksNow()
  // A pick that the answer leaves out stays in the squad.
  const dropped = questions.filter(
    ({_id, status}) => picks[_id] && status !== QuestionStatus.available,
  )
  if (dropped.length === 0) return 0
  batch(() => {
    for (const {_id} of dropped) {
      store.dispatch(removeSelection({contestId, questionId: _id}))
    }
  })
  tellDroppedPicks('squad.errors', dropped.length)
  return dropped.length
}
