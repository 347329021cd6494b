/*
 * Reads rounds and their choices and prepares one landing for both. When `land` calls `put`, they
 * go into the store keyed by id, and an available round sets the common lock time if its contest
 * governs the clocks.
 */
import keyBy from 'lodash/keyBy'
import type {EliminationChoice, EliminationQuestion} from '../store/records'
import {res} from '../store/res'
import {setLockTime} from '../store/slices/game'
import {setChoices, setQuestions} from '../store/slices/question'
import {store} from '../store/store'
import {GetQuestions} from './documents'
import {fetchGraphQL} from './fetchGraphQL'
import {governsClocks} from './governsClocks'
import type {Landing} from './land'

type Answer = {
  contestQuestions?: {
    questions?: EliminationQuestion[]
    choices?: EliminationChoice[]
  }
}

/** All rounds of the contest, one of them, or those of one group. */
export async function getQuestions({
  contestId,
  questionId,
  questionGroupIdentifier,
}: {
  contestId: string
  questionId?: string
  questionGroupIdentifier?: string
}): Promise<Landing> {
  const {contestQuestions} = await fetchGraphQL<Answer>({
    query: GetQuestions,
    operationName: 'getQuestions',
    variables: {
      contestId,
      ...(questionId && {questionId}),
      ...(questionGroupIdentifier && {questionGroupIdentifier}),
    },
  })
  const {questions: given, choices} = contestQuestions ?? {}
  // If either list is missing nothing lands, not even the half that came.
  if (!given || !choices) return {records: [], put() {}}
  const put: Landing['put'] = newest => {
    const questions = newest(given)
    store.dispatch(
      setQuestions({contestId, questions: keyBy(questions, '_id')}),
    )
    store.dispatch(
      setChoices({contestId, choices: keyBy(newest(choices), '_id')}),
    )
    if (!governsClocks(contestId)) return
    // Goes through the newest records, not the given ones: a round that a live event has locked
    // meanwhile is no longer available here, so an old answer can't set its lock time again.
    for (const {status, lockBehavior} of questions) {
      if (status !== res.QuestionStatus.Available) continue
      store.dispatch(setLockTime({lockTime: lockBehavior?.details?.lockTime}))
    }
  }
  return {records: [...given, ...choices], put}
}
