import {groupsOf} from '@app/domain/groups'
import {useRedux} from '@app/store'
import {selectNonPeltoRoyaleLeagues} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {leagueContents, standings} from './leagueDetails'

/** Reads matchups, members and standings of each league that is known; a royale has none. */
export function LeagueLoads() {
  const ids = groupsOf(useRedux(selectNonPeltoRoyaleLeagues)).map(
    ({_id}) => _id,
  )
  useRead(leagueContents(ids))
  return ids.map(id => <LeaguePoints key={id} leagueId={id} />)
}

function LeaguePoints({leagueId}: {leagueId: string}): null {
  useRead(standings(leagueId))
  return null
}
