/*
 * Joins the texts of the separate modules into one tree, in which each module's constant becomes a
 * top-level key, and passes the shape of that tree on to the i18n service as a type.
 */
import type {TextTree} from '@platform/texts'
import {errorMessaging} from './errorMessaging'
import {
  eventScoreboard,
  golfScoring,
  leaderboard,
  leaderboardHome,
} from './leaderboards'
import {createLeague, createTeam, leagueHome, leagueMatchup} from './leagues'
import {continuePlay, lobby} from './lobby'
import {
  locationHandling,
  locationRequest,
  loginButtons,
  loginError,
  onboarding,
  signUpError,
} from './onboarding'
import {profile} from './profile'
import {
  betsTab,
  liveBetRateApp,
  pickSelection,
  questionComponent,
  wagering,
} from './wagering'
import {notices, words} from './words'

/** Every text of the golf app that is built in. */
export const en = {
  root: {header: {label: 'Pelto'}},
  failedContent: {
    message: 'This could not be loaded. Please check your connection.',
    retry: 'Try again',
  },
  locationHandling,
  onboarding,
  loginButtons,
  loginError,
  signUpError,
  locationRequest,
  leagueHome,
  continuePlay,
  createLeague,
  createTeam,
  leagueMatchup,
  lobby,
  leaderboardHome,
  pickSelection,
  wagering,
  liveBetRateApp,
  profile,
  leaderboard,
  eventScoreboard,
  golfScoring,
  questionComponent,
  betsTab,
  errorMessaging,
  notices,
  words,
} satisfies TextTree

/**
 * satisfies checks en against TextTree without widening it, so this type still knows every single
 * key.
 */
type English = typeof en

/**
 * Merges into the service's own interface, so a key added to en appears in GolfTexts without
 * further work.
 */
declare module '@services/i18n/I18nManager' {
  interface GolfTexts extends English {}
}
