import {ContestUtils} from '@app/domain/contests'
import {load} from '@app/loading/load'
import {useReduxWith} from '@app/store'
import {
  selectContestsByIds,
  selectUserWageringEntriesByGroup,
} from '@app/store/selectors'
import {fetchContestEntriesForGroups} from '@app/store/thunks/entries'
import {forEachAtMost} from '@platform/async/forEachAtMost'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads/readNow'
import {useEffect} from 'react'

/** Requests for a whole season's tournaments. */
const AT_ONCE = 5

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
  const contests = useReduxWith(selectContestsByIds, contestIds)

  useEffect(() => {
    const running = Object.values(contests).filter(ContestUtils.isContestActive)
    const groupIds = [leagueId]
    start(
      forEachAtMost(AT_ONCE, running, ({_id: contestId}) => {
        const fetch = () => fetchContestEntriesForGroups({contestId, groupIds})
        return readNow(
          load('everybody’s entries', [contestId, leagueId], fetch),
        )
      }),
    )
  }, [leagueId, contests])

  return {
    contests,
    data: useReduxWith(selectUserWageringEntriesByGroup, leagueId),
  }
}
