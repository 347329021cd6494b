import {tellDroppedPicks} from '@dfs/contests/tellDroppedPicks'
import {QuestionStatus} from '@dfs/enums/questions'
import {batch, store} from '@dfs/store'
import {selectSquadSelections} from '@dfs/store/selectors'
import {removeSelection} from '@dfs/store/slices/squad'
import {useLatest} from '@platform/async/latest'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {useCallback, useState} from 'react'
import {useContestService} from '../useService'

/** Takes out the players who can't be picked any more. */
export function useValidateSquadSelections({contestId}: {contestId: string}) {
  const contestService = useContestService()
  const latest = useLatest()
  const [loading, setLoading] = useState(false)

  /** Resolves to how many went. */
  const validateSelections = useCallback(async (): Promise<number> => {
    const picksNow = () =>
      selectSquadSelections({contestId})(store.getState()) ?? {}
    const questionIds = Object.keys(picksNow())
    if (questionIds.length === 0) return 0

    setLoading(true)
    try {
      const answer = await latest(() =>
        contestService.getQuestions({contestId, questionIds}),
      )
      const picks = picksNow()
      const dropped = (answer?.questions ?? []).filter(
        ({_id, status}) => picks[_id] && status !== QuestionStatus.available,
      )
      if (dropped.length === 0) return 0
      batch(() => {
        for (const {_id} of dropped) {
          store.dispatch(removeSelection({contestId, questionId: _id}))
        }
      })
      tellDroppedPicks('squad.errors', dropped.length)
      return dropped.length
    } catch {
      // The server checks the picks of an entry once more.
      return 0
    } finally {
      setLoading(false)
    }
  }, [contestService, latest, contestId])

  const checkQuestionsAgainstSSE = useCallback(
    async (event: RealtimeEventPayload): Promise<void> => {
      const picks = selectSquadSelections({contestId})(store.getState())
      if (event.contestId !== contestId) return
      if (picks?.[event.questionId ?? '']) await validateSelections()
    },
    [contestId, validateSelections],
  )
  return {validateSelections, checkQuestionsAgainstSSE, loading}
}
