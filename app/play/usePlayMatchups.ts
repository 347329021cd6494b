/*
 * Reads the matchups of the current league and contest and picks the one to show: the player's
 * choice if it was made for this same place, or else their own.
 */
import {MatchupUtils} from '@app/domain/MatchupUtils'
import {useHomeCardMatchups} from '@app/home/useHomeCardMatchups'
import {useRedux, useReduxWith} from '@app/store'
import {
  activeMatchupLeaguesByDate,
  selectCurrentContestId,
  selectCurrentLeagueId,
  selectMatchupsForGroupAndContest,
  selectUserId,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import {useState} from 'react'

const selectShown = ({
  leagueId,
  contestId,
}: {
  leagueId: string
  contestId: string
}) => selectMatchupsForGroupAndContest(leagueId, contestId)

/** The matchups of the league's week; the player's own one is shown first. */
export function usePlayMatchups() {
  const contestId = useRedux(selectCurrentContestId)
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const userId = useRedux(selectUserId)
  const matchups = useReduxWith(selectShown, {leagueId, contestId})
  const {areMatchupsUnknown} = useHomeCardMatchups({
    contestId,
    leagueId: useRedux(activeMatchupLeaguesByDate),
    onlyCurrentUser: false,
  })

  // Another league's matchup must not stand above this league's figures.
  const place = `${leagueId} ${contestId}`
  // The choice is stored with its place and ignored elsewhere, so no effect has to clear it when
  // the league or contest changes.
  const [chosen, choose] = useState<{place: string; matchup?: Matchup}>()
  const kept = chosen?.place === place ? chosen.matchup : undefined
  // Undefined if the player is in none. A chosen matchup is looked up again by id to show its
  // latest figures, and the kept copy stands in if the id is gone.
  const own = matchups.find(one => MatchupUtils.isUserInMatchup(one, userId))
  const matchup =
    matchups.length > 0 && kept
      ? (matchups.find(({_id}) => _id === kept._id) ?? kept)
      : own

  return {
    matchups,
    matchup,
    // Passing undefined drops the choice and brings back the player's own matchup.
    setMatchup: (next: Matchup | undefined) => choose({place, matchup: next}),
    areMatchupsUnknown,
  }
}
