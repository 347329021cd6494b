import type {TextKey} from '@services/i18n/I18nManager'
import type {GroupStatus, GroupType, WagerResult} from './enums'

/**
 * The golf back-end's records, as far as the app reads them. They are kept and
 * passed on as they come, so each may carry more, and much may be missing.
 */

/** A stake of `denom` wins `num`. */
export type Odds = {num: number; denom: number}

/** Which scoring of a contest, counted by the server. */
export type Pass = string | number

export type ImageRecord = {path?: string; status?: string}

export type GolfGame = {
  _id: string
  name?: string
  extendedFields?: {
    start_date?: string
    end_date?: string
    isPlayoff?: boolean
    isFeatured?: boolean
    isIncluded?: boolean
    isCompleted?: boolean
    isMajor?: boolean
    currentRound?: number
  } & Record<string, unknown>
}

export type ContestPrize = {
  groupId?: string
  giveaway?: {
    options?: {rewards?: ImageRecord[]} & Record<string, unknown>
    description?: string
  }
}

export type GolfContest = {
  _id: string
  status: 'upcoming' | 'shell' | 'active' | 'closed' | 'created'
  title?: string
  description?: string
  /** Lower comes first. */
  priority?: number
  version?: number
  type?: 'wagering' | 'pickEm'
  labels?: string[]
  scheduled?: string | number
  league?: string
  restrictions?: unknown
  questionIds?: string[]
  games?: GolfGame[]
  gameIds?: string[]
  prizes?: ContestPrize[]
  leaderboardTypes?: string[]
  extendedFields?: {
    /** Null while no bet is taken. */
    bettingState?: 'preLiveBetting' | 'liveBetting' | 'postBetting' | null
    lobbyInfo?: string
    sectionInfo?: unknown
    roundIndex?: number
    totalRounds?: number
  } & Record<string, unknown>
  /** Balances in cents. */
  contestData?: {
    defaultBalance?: number
    tarnelLiveDefaultBalance?: number
  } & Record<string, unknown>
  lastCompletedPass?: Pass
  lastScoreboardPass?: Pass
}

export type GolfPlayer = {
  _id: string
  firstName?: string
  lastName?: string
  fullName?: string
  abbreviatedName?: string
  imageHandle?: string
  imagePath?: string
  extendedFields?: {firstName?: string; lastName?: string}
}

export type GolfChoice = {
  _id: string
  title?: string
  type?: string
  extendedFields?: Record<string, unknown>
  choiceData?: {
    odds?: Odds
    playerId?: string
    players?: GolfPlayer[]
    range?: {start?: number; end?: number}
  }
  answerDetails?: {value?: unknown; scoring?: unknown}
}

export type GolfQuestion = {
  _id: string
  title?: string
  status?: 'created' | 'available' | 'locked' | 'resolved' | 'canceled'
  type?: string
  labels?: string[]
  lockBehavior?: {
    details?: {lockTime?: string; answerSeconds?: number}
  } & Record<string, unknown>
  choices?: GolfChoice[]
  choiceIds?: string[]
  extendedFields?: {
    image?: ImageRecord
    shortQuestionTitle?: string
    roundIndex?: number
  } & Record<string, unknown>
}

/** Amounts in cents. */
export type WagerScore = {
  wagerResult?: WagerResult
  score?: number
  maxFutureGain?: number
}

export type Wager = {
  _id: string
  entryId?: string
  userId?: string
  questionId: string
  choiceId: string
  /** In cents. */
  amountRisked: number
  odds?: Odds
  createdDate?: string
  wagerScore?: WagerScore
}

/** Amounts in cents. */
export type EntryScoring = {
  balance?: number
  score?: number
  maxPossibleScore?: number
  maxFutureGain?: number
  maxFutureLoss?: number
  /** By question id; each holds its wagers' scores by wager id. */
  questionScores?: Record<
    string,
    {wagerScores?: Record<string, WagerScore>} & Record<string, unknown>
  >
}

export type GolfEntry = {
  _id: string
  userId?: string
  contestId?: string
  type?: 'wagering' | 'subContest'
  groupIds?: string[]
  scoring?: EntryScoring
  winnings?: {
    winnings?: number
    place?: number
    /** By group id; the place counts from 0. */
    winningsByGroup?: Record<string, {place?: number}>
  }
}

export type GroupInvite = {
  _id: string
  groupId: string
  /** Six digits. */
  code?: string
  branchLink?: string
}

export type ContestSchedule = {
  regularSeasonSchedule?: string[]
  playoffSchedule?: string[]
}

export type GroupDetails = {
  contestSchedule?: ContestSchedule
  league?: string
  startDate?: string
  seasonYear?: number | string
  /** The leagues that this one continues. */
  previousGroupIds?: string[]
  scoringSettings?: {
    pointsForMatchupWin?: number
    pointsForPlacement?: unknown
  }
} & Record<string, unknown>

export type RegistrationSettings = {
  minUsers?: number
  maxUsers?: number
  joinable?: boolean
  leaveable?: boolean
}

export type Group = {
  _id: string
  groupName?: string
  type?: GroupType
  status?: GroupStatus
  accessLevel?: 'inviteOnly' | 'public'
  /** The user id of the league's manager. */
  manager?: string
  details?: GroupDetails
  registrationSettings?: RegistrationSettings
  audit?: {createdDate?: string}
  /** Put here by the app, from the league's invites. */
  invite?: GroupInvite
}

export type Membership = {
  _id: string
  groupId: string
  userId: string
  /** The player's name within the league. */
  displayName?: string
  avatarURL?: string
}

export type Standing = {
  memberId: string
  userId?: string
  /** From 0. */
  place?: number
  totalPoints?: number
  record?: {wins?: number; losses?: number; ties?: number}
  placements?: Record<string, number>
  /** Cents as received; its money text once stored. */
  totalScore?: number | string
  /** The cents, once stored. */
  sortableScore?: number
}

export type SeasonLongLeaderboard = {
  details?: {standings?: Standing[]} & Record<string, unknown>
} & Record<string, unknown>

export type MatchupMember = {
  _id: string
  displayName?: string
  user?: {_id?: string; avatarURL?: string}
}

export type Matchup = {
  _id: string
  status?: 'scheduled' | 'pending' | 'completed'
  scoring?: {
    memberId: string
    matchupPoints?: number
    placePoints?: number
    score?: number
    result?: string
    place?: number
  }[]
  /** A bye has no member on one side. */
  details?: {
    isPlayoff?: boolean
    groupId?: string
    group?: {_id?: string}
    contest?: {_id?: string; games?: GolfGame[]}
    homeMemberId?: string
    homeMember?: MatchupMember
    homeSeed?: number
    awayMemberId?: string
    awayMember?: MatchupMember
    awaySeed?: number
  }
}

/** A golfer's row in the real tournament. */
export type EventScoreboardRow = {
  playerId: string
  displayPosition?: string
  /** Such as "CUT"; absent while the golfer plays on. */
  exitStatus?: string
  /** Strokes to par, as is the score of the round. */
  tournamentScore?: number
  roundScore?: number
  hasStartedRound?: boolean
  thru?: string | number
  teeTime?: string
}

export type GolfScoreboard = {
  gameId: string
  lastCompletedPass?: Pass
  scoreboard?: {eventScoreboard?: EventScoreboardRow[]}
}

export type GolfLeaderboardUser = {
  userId: string
  entryId?: string
  /** From 0. */
  place?: number
  /** In cents, as are the amounts below. */
  score?: number
  scoring?: {balance?: number; maxFutureGain?: number; maxFutureLoss?: number}
  profile?: {username?: string; image?: ImageRecord}
}

export type GolfContestLeaderboard = {users?: GolfLeaderboardUser[]} & Record<
  string,
  unknown
>

export type GolfUser = {
  _id: string
  profile?: {
    displayName?: string
    username?: string
    email?: {address?: string}
    image?: ImageRecord
  }
  groupIds?: string[]
  wallets?: {credits?: {currentBalance?: number}}
  events?: Record<string, unknown>
  details?: {
    ftue?: string | null
    onboarding?: {zipCode?: string | null; coordinates?: Coordinates | null}
  } & Record<string, unknown>
}

/** What other players see of a user. */
export type PublicUser = {
  _id: string
  profile?: {username?: string; image?: ImageRecord}
}

/** In degrees. */
export type Coordinates = {latitude: number; longitude: number}

/** Where a new player came from. */
export type ReferralAttribution = {
  referredBy?: string | null
  campaign?: string | null
  channel?: string | null
}

/** A button or another part of a screen that the configuration describes. */
export type ConfigComponent = {
  _id: string
  type?: string
  details?: {text?: TextKey; identifier?: string}
  extendedFields?: {
    action?: string
    platformSpecificUrls?: Record<string, string>
    branchAppLinkUrl?: string
  }
}
