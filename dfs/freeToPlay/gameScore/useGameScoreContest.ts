/*
 * Sets up the shared free contest hook for game scores, with `scoresOf` filling in 0-0 where no
 * score is known.
 */
import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {enteredScores, scoresOf} from './scores'

export function useGameScoreContest(props: FreeContestProps) {
  const {fetchGameScoreContest} = useGetPickEmContest(props)
  const {answers, setTyped, ...shown} = useFreeContest({
    ...props,
    type: 'gameScore',
    fetchContest: fetchGameScoreContest,
    answersIn: enteredScores,
    combine: scoresOf,
  })
  return {
    ...shown,
    scores: answers,
    // Both spreads matter: the other questions and the other team's typed score stay as they were.
    setScore: (questionId: string, teamId: string, score: number) =>
      setTyped(before => ({
        ...before,
        [questionId]: {...before[questionId], [teamId]: score},
      })),
  }
}
