import type {CreateLeagueRoutes} from '@app/navigation/routes'
import {useRoute} from '@react-navigation/native'
import {LeagueTournamentOptions} from '../tournaments/LeagueTournamentOptions'

export function CreateLeagueTourneys() {
  const {games} = useRoute()
    .params as CreateLeagueRoutes['CreateLeagueTourneys']
  return <LeagueTournamentOptions tournaments={games} />
}
