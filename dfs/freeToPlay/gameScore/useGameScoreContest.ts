import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {useKept} from '@platform/visit/useKept'
import isEmpty from 'lodash/isEmpty'
import {useMemo} from 'react'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {useSaveEntry} from '../useSaveEntry'
import {type ContestScores, enteredScores, scoresOf} from './scores'

export function useGameScoreContest(props: FreeContestProps) {
  const {contestId} = props
  const {fetchGameScoreContest} = useGetPickEmContest(props)
  const {contest, entry, hasFailed, reload, readEntry} = useFreeContest({
    ...props,
    fetchContest: fetchGameScoreContest,
  })
  const entered = useMemo(() => enteredScores(entry), [entry])
  const [typed, setTyped] = useKept<ContestScores>(
    `typed scores of ${contestId}`,
    {},
  )
  const scores = useMemo(
    () => (contest ? scoresOf(contest, entered, typed) : {}),
    [contest, entered, typed],
  )
  const {isEditing, isSaving, save} = useSaveEntry({
    type: 'gameScore',
    contestId,
    entry: entered && entry,
    hasTyped: !isEmpty(typed),
    readEntry,
  })

  return {
    contest,
    scores,
    setScore: (questionId: string, teamId: string, score: number) =>
      setTyped(before => ({
        ...before,
        [questionId]: {...before[questionId], [teamId]: score},
      })),
    isEditing,
    isSaving,
    hasFailed,
    reload,
    submit: () => save(scores),
  }
}
