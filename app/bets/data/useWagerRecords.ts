/*
 * Turns a set of wagers into the records they refer to: their question and choice ids go to the
 * contest hooks, while the golfers come whole from usePlayers.
 */
import {together} from '@app/ui/together'
import type {Wager} from '@services/shared/records'
import {useContestChoices, useContestQuestions} from './useContestRecords'
import {usePlayers} from './usePlayers'

/** What wagers only name by id: their questions, choices and golfers. */
export function useWagerRecords({
  contestId,
  wagers,
}: {
  contestId: string
  wagers: readonly Wager[]
}) {
  const {questions, ...questionsRead} = useContestQuestions({
    contestId,
    questionIds: wagers.map(({questionId}) => questionId),
  })
  const {choices, ...choicesRead} = useContestChoices({
    contestId,
    choiceIds: wagers.map(({choiceId}) => choiceId),
  })
  const {players, isLoading: isLoadingPlayers} = usePlayers()
  // Only questions and choices enter the joint state; of the golfers' read, usePlayers hands out
  // just isLoading, which is added below.
  const read = together(questionsRead, choicesRead)
  return {
    ...read,
    questions,
    choices,
    players,
    isLoading: read.isLoading || isLoadingPlayers,
  }
}

export type WagerRecords = Pick<
  ReturnType<typeof useWagerRecords>,
  'questions' | 'choices' | 'players'
>
