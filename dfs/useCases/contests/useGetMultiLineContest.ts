/*
 * Reads a multi-line contest for a screen and puts a smaller copy, without the sections, in the
 * store. Each answer also renews the picks made earlier and starts a check that takes back those
 * no longer playable. Further reads come from the caller's fetchContest, from live events for this
 * contest and from the lock times of its questions.
 */
import {renewPicks} from '@dfs/contests/renewPicks'
import {takeBackPicks} from '@dfs/contests/takeBackPicks'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import {store} from '@dfs/store'
import type {FantasyContest} from '@dfs/store/records'
import {setContest} from '@dfs/store/slices/contests'
import {setCurrentTab} from '@dfs/store/slices/pickEm'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useRead} from '@platform/reads/useRead'
import flatMap from 'lodash/flatMap'
import map from 'lodash/map'
import {useCallback, useDeferredValue, useMemo} from 'react'
import {useLocks} from '../signals/useLocks'
import {useSSEListener} from '../signals/useSSEListener'
import {useClientBackendService} from '../useService'

/** A multi-line contest, kept fresh while its screen is there. */
export function useGetMultiLineContest({
  questionStatus = QuestionStatus.available,
  contestId,
  activeSection: tab = 0,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  questionStatus?: QuestionStatus
  contestId: string
  activeSection?: number
  contestRenderType?: ContestRenderTypes
}) {
  const clientBackendService = useClientBackendService()
  const view = {contestId, contestRenderType}
  const {
    answer,
    isReading,
    error,
    readNow: readContest,
    readSoon,
  } = useRead({
    key: ['fantasy', 'contest', contestId, contestRenderType, questionStatus],
    isLong: true,
    ask: async () => {
      const {data} = await clientBackendService.getMultiLineContest({
        _id: contestId,
        questionStatus,
        renderType: contestRenderType,
      })
      return data.multiLineContest
    },
    take({type, contestData, wheelsData, sections}) {
      // The long list of questions stays with the screen.
      const contest = {
        _id: contestId,
        type,
        renderType: contestRenderType,
        contestData,
        wheelsData,
      } as FantasyContest
      store.dispatch(setContest({contest}))
      // Picks keep their own copy of details such as the lock time, so a game that was put off has
      // to be carried over to them here.
      renewPicks(view, sections)
      // Picks outlive their screen, and nobody checks them while it is closed.
      start(
        readNow({
          key: ['fantasy', 'picks', contestId, contestRenderType],
          // This read has a key of its own and isn't awaited, so a slow check doesn't hold up the
          // contest.
          ask: () => takeBackPicks(view),
        }),
      )
    },
  })
  // Thousands of questions are drawn a few at a time, so that taps come between.
  const contest = useDeferredValue(answer)

  const fetchContest = useCallback(
    async ({setTab = false}: {setTab?: boolean} = {}) => {
      await readContest()
      if (!setTab) return
      // Set only once the read is over, and only if the caller asked for it.
      store.dispatch(setCurrentTab({contestId, contestRenderType, tab}))
    },
    [readContest, contestId, contestRenderType, tab],
  )

  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) return readSoon()
  })
  // Without a contest or sections this is an empty list.
  const lockTimes = useMemo(
    () => flatMap(contest?.sections, ({qG}) => map(qG, 'lockTime')),
    [contest],
  )
  useLocks(lockTimes, readSoon)

  // While the deferred contest lags behind the answer it still counts as loading; otherwise a
  // render could show neither a contest nor a loading flag.
  return {
    contest,
    isLoading: isReading || contest !== answer,
    error,
    fetchContest,
  }
}
