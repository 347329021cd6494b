import {ContestUtils} from '@app/domain/contests'
import {load} from '@app/loading/load'
import {useReduxWith} from '@app/store'
import {
  selectContestsByIds,
  selectUserWageringEntriesByGroup,
} from '@app/store/selectors'
import {fetchContestEntriesForGroups} from '@app/store/thunks/entries'
import {forEachAtMost} from '@platform/async/forEachAtMost'
import {readNow} from '@platform/reads'
import {useRead} from '@platform/reads/useRead'

/** Requests for a whole season's tournaments. */
const AT_ONCE = 5

const entriesIn = (leagueId: string, contestId: string) =>
  load('everybody’s entries', [contestId, leagueId], () =>
    fetchContestEntriesForGroups({contestId, groupIds: [leagueId]}),
  )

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

  const running = Object.values(contests)
    .filter(ContestUtils.isContestActive)
    .map(({_id}) => _id)

  useRead({
    key: ['golf', 'season’s entries', leagueId, ...running],
    ask: () =>
      forEachAtMost(AT_ONCE, running, contestId =>
        readNow(entriesIn(leagueId, contestId)),
      ),
    refresh: contests,
  })

  return {
    contests,
    data: useReduxWith(selectUserWageringEntriesByGroup, leagueId),
  }
}
