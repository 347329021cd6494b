/*
 * Offers two fetches on demand, one for a multi-sport contest and one for a game-score contest,
 * and hands their results to the caller. The multi-sport one adds the player's entry from the
 * store and its answers.
 */
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

/**
 * Selections [{questionId: 'q1', selection: 'a'}] become {q1: 'a'}. An entry without
 * multiSportSelections gives that missing value back.
 */
const answersOf = ({multiSportSelections}: FantasyEntry) =>
  multiSportSelections &&
  Object.fromEntries(
    multiSportSelections.map(({questionId, selection}) => [
      questionId,
      selection,
    ]),
  )

/** A free contest, with what the player has answered already. */
export function useGetPickEmContest({contestId: id}: {contestId: string}) {
  const clientBackendService = useClientBackendService()

  const [fetchMultiSportContest, isMultiSportLoading] =
    useAsyncCallback(async () => {
      const {pickEmContest: contest} =
        await clientBackendService.getMultiSportContest({id})
      // Looked up after the backend has answered, so an entry stored in the meantime is found.
      const entry = selectContestEntry({contestId: id})(store.getState())
      const existingSelections = entry ? answersOf(entry) : undefined
      return {contest, entry, existingSelections, error: null}
    }, [clientBackendService, id])

  const [fetchGameScoreContest, isGameScoreLoading] =
    useAsyncCallback(async () => {
      const {pickEmContest: contest} =
        await clientBackendService.getGameScoreContest({id})
      return {contest, error: null}
    }, [clientBackendService, id])

  return {
    isLoading: isMultiSportLoading || isGameScoreLoading,
    fetchMultiSportContest,
    fetchGameScoreContest,
  }
}
