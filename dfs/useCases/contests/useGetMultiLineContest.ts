import {ContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import type {MultiLineContest} from '@dfs/services/clientBackend/multiLine'
import {batch, store} from '@dfs/store'
import type {FantasyContest} from '@dfs/store/records'
import {setContest as keepContest} from '@dfs/store/slices/contests'
import {setCurrentTab} from '@dfs/store/slices/pickEm'
import {start} from '@platform/async/start'
import {useTrailing} from '@platform/async/useTrailing'
import flatMap from 'lodash/flatMap'
import map from 'lodash/map'
import {useCallback, useEffect, useMemo, useState, useTransition} from 'react'
import {useCatchUp} from '../signals/useCatchUp'
import {useSSEListener} from '../signals/useSSEListener'
import {useNewestRead} from '../useNewestRead'
import {useClientBackendService} from '../useService'
import {useValidatePickEmSelections} from './useValidatePickEmSelections'

const BURST_MS = 500

/** A multi-line contest, kept fresh while its screen is there. */
export function useGetMultiLineContest({
  questionStatus = QuestionStatus.available,
  contestId,
  activeSection = 0,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  questionStatus?: QuestionStatus
  contestId: string
  activeSection?: number
  contestRenderType?: ContestRenderTypes
}) {
  const clientBackendService = useClientBackendService()
  const [contest, setContest] = useState<MultiLineContest>()
  const [isComing, startTransition] = useTransition()
  const {read, isLoading, error} = useNewestRead({isLoadingAtFirst: true})
  const {validateSelections} = useValidatePickEmSelections({
    contestId,
    contestRenderType,
  })

  const fetchContest = useCallback(
    ({setTab = false}: {setTab?: boolean} = {}) =>
      read(
        async () => {
          const {data} = await clientBackendService.getMultiLineContest({
            _id: contestId,
            questionStatus,
            renderType: contestRenderType,
          })
          return data.multiLineContest
        },
        answer => {
          // Thousands of questions are drawn a few at a time, so that taps come between.
          startTransition(() => setContest(answer))
          const {type, contestData, wheelsData} = answer
          // The long list of questions stays with the screen.
          const kept = {
            _id: contestId,
            type,
            renderType: contestRenderType,
            contestData,
            wheelsData,
          } as FantasyContest
          batch(() => {
            store.dispatch(keepContest({contest: kept}))
            if (!setTab) return
            const tab = activeSection
            store.dispatch(setCurrentTab({contestId, contestRenderType, tab}))
          })
        },
      ),
    [
      clientBackendService,
      read,
      contestId,
      questionStatus,
      contestRenderType,
      activeSection,
    ],
  )

  const reload = useTrailing(BURST_MS, async () => {
    await validateSelections()
    await fetchContest()
  })
  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) reload()
  })
  const lockTimes = useMemo(
    () => flatMap(contest?.sections, ({qG}) => map(qG, 'lockTime')),
    [contest],
  )
  useCatchUp(reload, lockTimes)
  // Picks outlive their screen, and nobody checks them while it is closed.
  const isOpen = !!contest
  useEffect(() => {
    if (isOpen) start(validateSelections())
  }, [isOpen, validateSelections])

  return {contest, isLoading: isLoading || isComing, error, fetchContest}
}
