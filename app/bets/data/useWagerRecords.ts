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
  const {questions, ...questionsLoad} = useContestQuestions({
    contestId,
    questionIds: wagers.map(({questionId}) => questionId),
  })
  const {choices, ...choicesLoad} = useContestChoices({
    contestId,
    choiceIds: wagers.map(({choiceId}) => choiceId),
  })
  const {players, isLoading: isLoadingPlayers} = usePlayers()
  return {
    questions,
    choices,
    players,
    isLoading:
      questionsLoad.isLoading || choicesLoad.isLoading || isLoadingPlayers,
    hasFailed: questionsLoad.hasFailed || choicesLoad.hasFailed,
    retry() {
      if (questionsLoad.hasFailed) questionsLoad.retry()
      if (choicesLoad.hasFailed) choicesLoad.retry()
    },
  }
}

export type WagerRecords = Pick<
  ReturnType<typeof useWagerRecords>,
  'questions' | 'choices' | 'players'
>
