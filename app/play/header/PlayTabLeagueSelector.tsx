/*
 * Renders the league choice for the header, without any props.
 */
import {LeagueChoice} from '@app/leagues/selector/LeagueChoice'

export const PlayTabLeagueSelector = () => <LeagueChoice />
