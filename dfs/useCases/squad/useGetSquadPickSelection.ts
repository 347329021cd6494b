import {QuestionStatus} from '@dfs/enums/questions'
import {store} from '@dfs/store'
import type {FantasyContest} from '@dfs/store/records'
import {setContest as keepContest} from '@dfs/store/slices/contests'
import {start} from '@platform/async/start'
import {useTrailing} from '@platform/async/useTrailing'
import flatMap from 'lodash/flatMap'
import map from 'lodash/map'
import {useCallback, useEffect, useMemo, useState} from 'react'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
import {useNewestRead} from '../useNewestRead'
import {useClientBackendService} from '../useService'
import {useValidateSquadSelections} from './useValidateSquadSelections'

const BURST_MS = 500

/** A squad contest, kept fresh while its screen is there. */
export function useGetSquadPickSelection({
  contestId,
  questionStatuses = [QuestionStatus.available],
}: {
  contestId: string
  questionStatuses?: readonly QuestionStatus[]
}) {
  const clientBackendService = useClientBackendService()
  const [contest, setContest] = useState<FantasyContest>()
  const {read, isLoading, error} = useNewestRead()
  const {validateSelections} = useValidateSquadSelections({contestId})
  // The caller may make its list anew each time it is drawn.
  const statuses = questionStatuses.join()

  const fetchPickSelection = useCallback(
    () =>
      read(
        async () => {
          const {squadContest} = await clientBackendService.getSquadContest({
            contestId,
            questionStatuses: statuses.split(',') as QuestionStatus[],
          })
          if (!squadContest) throw new Error('No such squad contest')
          return squadContest
        },
        answer => {
          setContest(answer)
          store.dispatch(keepContest({contest: answer}))
        },
      ),
    [clientBackendService, read, contestId, statuses],
  )

  const validateAndReload = useTrailing(BURST_MS, async () => {
    await validateSelections()
    await fetchPickSelection()
  })
  const reload = useTrailing(BURST_MS, fetchPickSelection)

  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) validateAndReload()
  })
  useSSEListener('bulkQuestionsUpdated', body => {
    if (body.contestId === contestId) reload()
  })
  useSSEListener('questionDeleted', body => {
    const showsNewOnes = questionStatuses.includes(QuestionStatus.created)
    if (body.contestId === contestId && showsNewOnes) reload()
  })
  const lockTimes = useMemo(
    () =>
      flatMap(contest?.sections, 'statistics').flatMap(statistic =>
        map(statistic?.questions, 'lockTime'),
      ),
    [contest],
  )
  useCatchUp(validateAndReload, lockTimes)
  // Picks outlive their screen, and nobody checks them while it is closed.
  const isOpen = !!contest
  useEffect(() => {
    if (isOpen) start(validateSelections())
  }, [isOpen, validateSelections])

  return {contest, fetchPickSelection, isLoading, error}
}
