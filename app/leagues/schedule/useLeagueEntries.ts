import {ContestUtils} from '@app/domain/contests'
import {useGolfDispatch, useReduxWith} from '@app/store'
import {
  selectContestsByIds,
  selectUserWageringEntriesByGroup,
} from '@app/store/selectors'
import {fetchContestEntriesForGroups} from '@app/store/thunks/entries'
import {keepAskingAll} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

/**
 * Everybody's entries in the league. Those of the tournaments that are on are
 * read anew whenever one of them changes.
 */
export function useLeagueEntries({
  leagueId,
  contestIds,
}: {
  leagueId: string
  /** Of the tournaments that are shown. */
  contestIds: readonly string[]
}) {
  const dispatch = useGolfDispatch()
  const contests = useReduxWith(selectContestsByIds, contestIds)

  useEffect(() => {
    if (!leagueId) return
    const running = Object.values(contests).filter(ContestUtils.isContestActive)
    const groupIds = [leagueId]
    return keepAskingAll(
      running.map(
        ({_id}) =>
          () =>
            dispatch(fetchContestEntriesForGroups({contestId: _id, groupIds})),
      ),
    )
  }, [dispatch, leagueId, contests])

  return {
    contests,
    data: useReduxWith(selectUserWageringEntriesByGroup, leagueId),
  }
}
