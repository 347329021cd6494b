/*
 * Shows the league choice with `showsResting` switched on, and adds nothing else.
 */
import {LeagueChoice} from '@app/leagues/selector/LeagueChoice'

export const LeaderboardLeagueSelector = () => <LeagueChoice showsResting />
