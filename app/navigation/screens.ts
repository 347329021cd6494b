import {BetsStackNav} from '@app/bets/BetsStackNav'
import {LeaderboardEntry} from '@app/leaderboard/entry/LeaderboardEntry'
import {LeaderboardStackNav} from '@app/leaderboard/LeaderboardStackNav'
import {Prize} from '@app/leaderboard/prize/Prize'
import {CreateLeague} from '@app/leagues/create/CreateLeague'
import {LeagueHome} from '@app/leagues/home/LeagueHome'
import {JoinLeague} from '@app/leagues/join/JoinLeague'
import {MatchupDetail} from '@app/leagues/matchup/MatchupDetail'
import {LeagueSetting} from '@app/leagues/settings/LeagueSetting'
import {PlayStackNav} from '@app/play/PlayStackNav'
import {Profile} from '@app/profile/Profile'
import {TrifectaWebView} from '@app/profile/trifecta/TrifectaWebView'
import {RewardStackNav} from '@app/reward/RewardStackNav'

/** Every screen that opens from the home screen, behind one door. */
export const screens = {
  BetsStackNav,
  CreateLeague,
  JoinLeague,
  LeaderboardEntry,
  LeaderboardStackNav,
  LeagueHome,
  LeagueSetting,
  MatchupDetail,
  PlayStackNav,
  Prize,
  Profile,
  RewardStackNav,
  TrifectaWebView,
}
