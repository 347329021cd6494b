/*
 * Gives a contest's questions and choices by id and has the absent ones fetched. Both hooks go the
 * same way: select what the store holds, index it, work out which ids are lacking, and let
 * useMissing ask for those. The records reach the caller through the store and not through the
 * answer to the request, so the missing list shrinks as they arrive.
 */
import {useGolfDispatch, useReduxWith} from '@app/store'
import {selectChoicesByIds, selectQuestionsByIds} from '@app/store/selectors'
import {fetchChoicesFromContestIdAndChoiceIds} from '@app/store/thunks/contests'
import {fetchQuestionsFromContestIdAndQuestionIds} from '@app/store/thunks/questions'
import keyBy from 'lodash/keyBy'
import {useMemo} from 'react'
import {useMissing} from './useMissing'

type ContestId = string | undefined

/** Those of the ids, without repeats, that no record is held for. */
const lacking = (ids: readonly string[], held: Record<string, unknown>) =>
  [...new Set(ids)].filter(id => id && !held[id])

/** By id; what the store lacks is fetched. */
export function useContestQuestions({
  contestId,
  questionIds,
}: {
  contestId: ContestId
  questionIds: readonly string[]
}) {
  const dispatch = useGolfDispatch()
  const held = useReduxWith(selectQuestionsByIds, questionIds)
  const questions = useMemo(() => keyBy(held, '_id'), [held])
  // Without a contest nothing counts as missing, so no request goes out and isLoading is false.
  const missing = contestId ? lacking(questionIds, questions) : []
  // The ids passed in are those not asked for yet, which can be fewer than all that are missing.
  const load = useMissing(missing, ids =>
    dispatch(
      fetchQuestionsFromContestIdAndQuestionIds({contestId, questionIds: ids}),
    ),
  )
  return {questions, ...load}
}

/** By id; what the store lacks is fetched. */
export function useContestChoices({
  contestId,
  choiceIds,
}: {
  contestId: ContestId
  choiceIds: readonly string[]
}) {
  const dispatch = useGolfDispatch()
  const held = useReduxWith(selectChoicesByIds, choiceIds)
  const choices = useMemo(() => keyBy(held, '_id'), [held])
  // For the ids a, a and b with only b held, this is just a.
  const missing = contestId ? lacking(choiceIds, choices) : []
  const load = useMissing(missing, ids =>
    dispatch(
      fetchChoicesFromContestIdAndChoiceIds({contestId, choiceIds: ids}),
    ),
  )
  return {choices, ...load}
}
