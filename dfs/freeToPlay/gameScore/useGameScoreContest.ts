import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {useSubmitFTPEntry} from '@dfs/useCases/entries/useSubmitFTPEntry'
import {useKept} from '@platform/visit/useKept'
import isEqual from 'fast-deep-equal'
import {useMemo, useState} from 'react'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {useSaveEntry} from '../useSaveEntry'
import {type ContestScores, enteredScores, scoresOf} from './scores'

export function useGameScoreContest(props: FreeContestProps) {
  const {fetchGameScoreContest} = useGetPickEmContest(props)
  const {contest, entry, hasFailed, reload, findEntry} = useFreeContest({
    ...props,
    fetchContest: fetchGameScoreContest,
  })
  const {submitEntry, editGameScoreEntry} = useSubmitFTPEntry()
  const {isSaving, save} = useSaveEntry('gameScore')

  // Live events renew the entry, mostly with the picks that it had before.
  const entered = useMemo(() => enteredScores(entry), [entry])
  const [changed, setChanged] = useKept<{
    from?: ContestScores
    scores: ContestScores
  }>(`scores of ${props.contestId}`, {scores: {}})
  if (contest && !isEqual(changed.from, entered)) {
    setChanged({from: entered, scores: {}})
  }

  // Scores just sent are an entry before the contest has closed.
  const [isEditing, setIsEditing] = useState(!!entered)
  if (!isSaving && isEditing !== !!entered) setIsEditing(!!entered)

  const scores = useMemo(
    () => (contest ? scoresOf(contest, entered, changed.scores) : {}),
    [contest, entered, changed],
  )
  const setScore = (questionId: string, teamId: string, score: number) =>
    setChanged(before => ({
      ...before,
      scores: {
        ...before.scores,
        [questionId]: {...before.scores[questionId], [teamId]: score},
      },
    }))

  const submit = () => {
    if (!contest) return
    const selections = scores
    save(
      entry && entered
        ? {
            isEditing: true,
            send: () => editGameScoreEntry({entry, selections}),
          }
        : {
            isEditing: false,
            send: () => submitEntry({contestId: contest._id, selections}),
            // It may have been entered all the same.
            onFailure: () => findEntry().catch(() => {}),
          },
    )
  }

  return {
    contest,
    scores,
    setScore,
    isEditing,
    isSaving,
    hasFailed,
    reload,
    submit,
  }
}
