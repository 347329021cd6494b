import type {
  MultiSportContest,
  MultiSportQuestion,
} from '@dfs/services/clientBackend/documents/freeContests'

/** A choice, or a whole number in digits. */
export type Answer = {choiceId?: string; choiceValue?: string}

/** By question; an open one is missing. */
export type Answers = Readonly<Record<string, Answer>>

export type Step = {
  completed: boolean
  /** Its number, from 1. */
  label: string
  title: string
  choice?: NonNullable<MultiSportQuestion['choices']>[number]
  value?: string
}

export const makeSteps = (
  {questions}: Pick<MultiSportContest, 'questions'>,
  answers: Answers,
): Step[] =>
  questions.map(({_id, title, summaryTitle, choices, range}, index) => {
    const answer = answers[_id]
    return {
      completed: !!answer,
      label: String(index + 1),
      title: summaryTitle || title || '',
      choice: choices?.find(choice => choice._id === answer?.choiceId),
      value: range ? answer?.choiceValue : undefined,
    }
  })

/** An empty answer takes the former one back. */
export function withAnswer(
  answers: Answers,
  questionId: string,
  answer: Answer,
): Answers {
  const {[questionId]: _, ...others} = answers
  const isEmpty = !answer.choiceId && !answer.choiceValue
  return isEmpty ? others : {...others, [questionId]: answer}
}

/** The first open step but the one to skip; -1 when there is none. */
export const nextOpen = (steps: readonly Step[], skip?: number): number =>
  steps.findIndex(({completed}, index) => !completed && index !== skip)
