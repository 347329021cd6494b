import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {useCallback} from 'react'
import {useNewestRead} from '../useNewestRead'
import {useClientBackendService} from '../useService'

const answersOf = ({multiSportSelections}: FantasyEntry) =>
  multiSportSelections &&
  Object.fromEntries(
    multiSportSelections.map(({questionId, selection}) => [
      questionId,
      selection,
    ]),
  )

/** A free contest, with what the player has answered already. */
export function useGetPickEmContest({contestId}: {contestId: string}) {
  const clientBackendService = useClientBackendService()
  const {read, isLoading, error} = useNewestRead()

  const fetchMultiSportContest = useCallback(async () => {
    const found = await readOne(read, () =>
      clientBackendService.getMultiSportContest({id: contestId}),
    )
    if (!found.contest) return found
    const entry = selectContestEntry({contestId})(store.getState())
    const existingSelections = entry ? answersOf(entry) : undefined
    return {...found, entry, existingSelections}
  }, [clientBackendService, read, contestId])

  const fetchGameScoreContest = useCallback(
    () =>
      readOne(read, () =>
        clientBackendService.getGameScoreContest({id: contestId}),
      ),
    [clientBackendService, read, contestId],
  )

  return {error, isLoading, fetchMultiSportContest, fetchGameScoreContest}
}

async function readOne<Contest>(
  read: ReturnType<typeof useNewestRead>['read'],
  ask: () => Promise<{pickEmContest?: Contest}>,
): Promise<{contest?: Contest; error: Error | null}> {
  let contest: Contest | undefined
  const {error} = await read(ask, answer => {
    contest = answer.pickEmContest
  })
  return {contest, error}
}
