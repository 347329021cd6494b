import type {
  MultiSportContest,
  MultiSportQuestion,
} from '@dfs/services/clientBackend/documents/freeContests'
import pickBy from 'lodash/pickBy'

/** A choice, or a whole number in digits. */
export type Answer = {choiceId?: string; choiceValue?: string}

/** By question. */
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

/** What was entered, under what was typed since. An emptied answer takes the former one back. */
export const answersOf = (entered: Answers | undefined, typed: Answers) =>
  pickBy(
    {...entered, ...typed},
    ({choiceId, choiceValue}) => choiceId || choiceValue,
  )

/** The first open step but the one to skip; -1 when there is none. */
export const nextOpen = (steps: readonly Step[], skip?: number): number =>
  steps.findIndex(({completed}, index) => !completed && index !== skip)
