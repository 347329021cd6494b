import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {useMemo} from 'react'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {enteredScores, scoresOf} from './scores'

export function useGameScoreContest(props: FreeContestProps) {
  const {fetchGameScoreContest} = useGetPickEmContest(props)
  const {contest, entered, typed, setTyped, save, ...shown} = useFreeContest({
    ...props,
    type: 'gameScore',
    fetchContest: fetchGameScoreContest,
    answersIn: enteredScores,
  })
  const scores = useMemo(
    () => (contest ? scoresOf(contest, entered, typed) : {}),
    [contest, entered, typed],
  )

  return {
    ...shown,
    contest,
    scores,
    setScore: (questionId: string, teamId: string, score: number) =>
      setTyped(before => ({
        ...before,
        [questionId]: {...before[questionId], [teamId]: score},
      })),
    submit: () => save(scores),
  }
}
