import {groupsOf} from '@app/domain/groups'
import {useRedux} from '@app/store'
import {selectNonPeltoRoyaleLeagues} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {leagueContents, standings} from './leagueDetails'

/** Reads matchups, members and standings of each league that is known; a royale has none. */
export function LeagueLoads() {
  return groupsOf(useRedux(selectNonPeltoRoyaleLeagues)).map(({_id}) => (
    <LeagueLoad key={_id} leagueId={_id} />
  ))
}

/** Each on its own: a new league doesn't have the others read again. */
function LeagueLoad({leagueId}: {leagueId: string}): null {
  useRead(leagueContents([leagueId]))
  useRead(standings(leagueId))
  return null
}
