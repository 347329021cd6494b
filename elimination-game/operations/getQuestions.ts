import keyBy from 'lodash/keyBy'
import type {EliminationChoice, EliminationQuestion} from '../store/records'
import {res} from '../store/res'
import {setLockTime} from '../store/slices/game'
import {setChoices, setQuestions} from '../store/slices/question'
import {batch, store} from '../store/store'
import {GetQuestions} from './documents'
import {fetchGraphQL} from './fetchGraphQL'
import {governsClocks} from './governsClocks'

type Answer = {
  contestQuestions?: {
    questions?: EliminationQuestion[] | null
    choices?: EliminationChoice[] | null
  } | null
}

/** All rounds of the contest, one of them, or those of one group. */
export async function getQuestions({
  contestId,
  questionId,
  questionGroupIdentifier,
}: {
  contestId: string
  questionId?: string | null
  questionGroupIdentifier?: string | null
}): Promise<void> {
  const result = await fetchGraphQL<Answer>({
    query: GetQuestions,
    operationName: 'getQuestions',
    variables: {
      contestId,
      ...(questionId && {questionId}),
      ...(questionGroupIdentifier && {questionGroupIdentifier}),
    },
  })
  const {questions, choices} = result?.data?.contestQuestions ?? {}
  if (!questions || !choices) return

  batch(() => {
    store.dispatch(
      setQuestions({contestId, questions: keyBy(questions, '_id')}),
    )
    store.dispatch(setChoices({contestId, choices: keyBy(choices, '_id')}))
    if (!governsClocks(contestId)) return
    for (const {status, lockBehavior} of questions) {
      if (status !== res.QuestionStatus.Available) continue
      store.dispatch(setLockTime({lockTime: lockBehavior?.details?.lockTime}))
    }
  })
}
