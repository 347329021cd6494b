import type {TextTree} from '@platform/texts'
import {community, recentWins, tracking} from './activity'
import {
  freeToPlay,
  gameScore,
  multiLine,
  multiSport,
  playerStats,
  promotions,
  statPopups,
} from './contests'
import {entries} from './entries'
import {errorMessaging} from './errorMessaging'
import {
  admin,
  appVersion,
  deviceInfo,
  labels,
  legalDisclaimers,
  modals,
  navTitles,
  news,
  products,
} from './general'
import {geolocation} from './geolocation'
import {helpCenter} from './helpCenter'
import {lobby} from './lobby'
import {onboarding} from './onboarding'
import {pickSelection} from './pickSelection'
import {profile} from './profile'
import {progressiveElimination} from './progressiveElimination'
import {squad} from './squad'
import {statNames} from './statNames'
import {wallet} from './wallet'
import {wheels} from './wheels'

/** Every text of the fantasy library that is built in. */
export const en: TextTree = {
  admin,
  appVersion,
  community,
  deviceInfo,
  entries,
  errorMessaging,
  freeToPlay,
  gameScore,
  geolocation,
  helpCenter,
  labels,
  legalDisclaimers,
  lobby,
  modals,
  multiLine,
  multiSport,
  navTitles,
  news,
  onboarding,
  pickSelection,
  playerStats,
  products,
  profile,
  progressiveElimination,
  promotions,
  recentWins,
  root: {},
  squad,
  statNames,
  statPopups,
  tracking,
  wallet,
  wheels,
}
