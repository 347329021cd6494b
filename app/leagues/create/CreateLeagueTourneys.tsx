import {useRoute} from '@react-navigation/native'
import {LeagueTournamentOptions} from '../tournaments/LeagueTournamentOptions'
import type {PGATournament} from '../tournaments/offeredTournaments'

export function CreateLeagueTourneys() {
  const {games = []} = (useRoute().params ?? {}) as {games?: PGATournament[]}
  return <LeagueTournamentOptions tournaments={games} />
}
