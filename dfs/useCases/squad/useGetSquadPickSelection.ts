/*
 * Reads a squad contest and puts each answer into the store, where the other squad hooks find it.
 * Each answer also starts a check of the picked players. Live events about this contest and
 * passing lock times ask for another reading, so one path serves the first load and all later
 * changes.
 */
import {QuestionStatus} from '@dfs/enums/questions'
import {takeBackPlayers} from '@dfs/squad/takeBackPlayers'
import {store} from '@dfs/store'
import {setContest} from '@dfs/store/slices/contests'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useRead} from '@platform/reads/useRead'
import flatMap from 'lodash/flatMap'
import map from 'lodash/map'
import {useMemo} from 'react'
import {useLocks} from '../signals/useLocks'
import {useSSEListener} from '../signals/useSSEListener'
import {useClientBackendService} from '../useService'

/** A squad contest, kept fresh while its screen is there. */
export function useGetSquadPickSelection({
  contestId,
  questionStatuses = [QuestionStatus.available],
}: {
  contestId: string
  questionStatuses?: readonly QuestionStatus[]
}) {
  const clientBackendService = useClientBackendService()
  const {
    answer: contest,
    isLoading,
    error,
    readNow: fetchPickSelection,
    readSoon,
  } = useRead({
    key: ['fantasy', 'contest', contestId, 'squad', questionStatuses],
    ask: async () => {
      const {squadContest} = await clientBackendService.getSquadContest({
        contestId,
        questionStatuses: [...questionStatuses],
      })
      // Throwing here keeps an empty answer away from take, which would put it into the store.
      if (!squadContest) throw new Error('No such squad contest')
      return squadContest
    },
    take(found) {
      store.dispatch(setContest({contest: found}))
      // Picks outlive their screen, and nobody checks them while it is closed.
      const ask = () => takeBackPlayers(contestId)
      // The check is a read with a key of its own, apart from the contest's, and take doesn't wait
      // for it.
      start(readNow({key: ['fantasy', 'players', contestId], ask}))
    },
  })

  useSSEListener('cbeContestUpdated', body => {
    if (body.contestId === contestId) return readSoon()
  })
  useSSEListener('bulkQuestionsUpdated', body => {
    if (body.contestId === contestId) return readSoon()
  })
  useSSEListener('questionDeleted', body => {
    // A deletion matters only to a screen that also lists questions in the created state; with the
    // default statuses it is ignored.
    const showsNewOnes = questionStatuses.includes(QuestionStatus.created)
    if (body.contestId === contestId && showsNewOnes) return readSoon()
  })
  // The list must stay the same object until the contest changes, because useLocks clears and sets
  // all its timers whenever it gets a new one.
  const lockTimes = useMemo(
    () =>
      flatMap(contest?.sections, 'statistics').flatMap(statistic =>
        map(statistic?.questions, 'lockTime'),
      ),
    [contest],
  )
  useLocks(lockTimes, readSoon)

  return {contest, fetchPickSelection, isLoading, error}
}
