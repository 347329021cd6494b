import keyBy from 'lodash/keyBy'
import type {EliminationChoice, EliminationQuestion} from '../store/records'
import {res} from '../store/res'
import {setLockTime} from '../store/slices/game'
import {setChoices, setQuestions} from '../store/slices/question'
import {store} from '../store/store'
import {beginRead} from './beginRead'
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
  const read = beginRead()
  const {contestQuestions} = await fetchGraphQL<Answer>({
    query: GetQuestions,
    operationName: 'getQuestions',
    variables: {
      contestId,
      ...(questionId && {questionId}),
      ...(questionGroupIdentifier && {questionGroupIdentifier}),
    },
  })
  return () => {
    const {questions: given, choices} = contestQuestions ?? {}
    if (!given || !choices) return
    const known = store.getState().question[contestId]?.questions
    const questions = read.newest(given).map(question => {
      const {_id} = question
      return read.hasNewerStatus(_id)
        ? {...question, status: known?.[_id]?.status}
        : question
    })
    store.dispatch(
      setQuestions({contestId, questions: keyBy(questions, '_id')}),
    )
    store.dispatch(
      setChoices({contestId, choices: keyBy(read.newest(choices), '_id')}),
    )
    if (!governsClocks(contestId)) return
    for (const {status, lockBehavior} of questions) {
      if (status !== res.QuestionStatus.Available) continue
      store.dispatch(setLockTime({lockTime: lockBehavior?.details?.lockTime}))
    }
  }
}
