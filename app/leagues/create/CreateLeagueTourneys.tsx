import type {CreateLeagueRoutes, Opened} from '@app/navigation/routes'
import {LeagueTournamentOptions} from '../tournaments/LeagueTournamentOptions'

export function CreateLeagueTourneys({
  route,
}: Opened<CreateLeagueRoutes['CreateLeagueTourneys']>) {
  return <LeagueTournamentOptions tournaments={route.params.games} />
}
