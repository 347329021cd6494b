/*
 * Fixed values that describe entries: their kind, state, result badge, level of detail, prize type
 * and the tabs that list them. Several sets share strings, and the derived types compare by value,
 * so the compiler accepts a shared string from one set where another is expected.
 */
import type {ValueOf} from './valueOf'

export const EntryTypes = {
  evergreen: 'evergreen',
  pickEm: 'pickEm',
  squad: 'squad',
  multiLine: 'multiLine',
} as const
export type EntryTypes = ValueOf<typeof EntryTypes>

/**
 * Shares reserved, closed, active, open and upcoming with ContestStatus. Pending, canceled and
 * rejected exist only for entries, and a contest's shell has no counterpart here.
 */
export const EntryStatus = {
  reserved: 'reserved',
  closed: 'closed',
  pending: 'pending',
  active: 'active',
  open: 'open',
  canceled: 'canceled',
  rejected: 'rejected',
  upcoming: 'upcoming',
} as const
export type EntryStatus = ValueOf<typeof EntryStatus>

/**
 * The result badge of an entry. A redemption win pays for the count of correct
 * picks, a rescue win gives the fee back after an early injury.
 */
export const EntryIndicator = {
  live: 'live',
  win: 'win',
  tied: 'tied',
  canceled: 'canceled',
  none: 'none',
  lose: 'lose',
  redemptionWin: 'redemptionWin',
  rescueWin: 'rescueWin',
} as const
/**
 * Three values are wins: a check for 'win' alone misses redemptionWin and rescueWin.
 */
export type EntryIndicator = ValueOf<typeof EntryIndicator>

export const EntryScope = {
  basic: 'basic',
  full: 'full',
} as const
export type EntryScope = ValueOf<typeof EntryScope>

export const EntryView = {
  full: 'full',
  minimal: 'minimal',
  tracking: 'tracking',
} as const
export type EntryView = ValueOf<typeof EntryView>

export const EntryViewTypes = {
  SELF: 'self',
  OTHERS: 'others',
} as const
export type EntryViewTypes = ValueOf<typeof EntryViewTypes>

export const TrackingTabEnum = {
  MY_ENTRIES: 'myEntries',
  SWEATS: 'sweats',
  RECENT_SPINS: 'recentSpins',
  RECENT_WINS: 'recentWins',
  OPEN_CONTESTS: 'openContests',
  CONTEST_HISTORY: 'contestHistory',
  PICKEM_CONTEST_HISTORY: 'pickEmContestHistory',
  EVERGREEN_CONTEST_HISTORY: 'evergreenContestHistory',
} as const
export type TrackingTabEnum = ValueOf<typeof TrackingTabEnum>

/**
 * Both strings also occur in TrackingTabEnum, so 'recentWins' by itself doesn't tell which group
 * of tabs is meant.
 */
export const CommunityTabEnum = {
  RECENT_WINS: 'recentWins',
  RECENT_SPINS: 'recentSpins',
} as const
export type CommunityTabEnum = ValueOf<typeof CommunityTabEnum>

export const PrizeTypes = {
  evergreen: 'evergreen',
  jackpot: 'jackpot',
  tournament: 'tournament',
  giveaway: 'giveaway',
  squad: 'squad',
  multiLine: 'multiLine',
} as const
export type PrizeTypes = ValueOf<typeof PrizeTypes>

/** "flex" is shown as Coverage: it pays even when a pick misses. */
export const PickEmPrizeTypes = {
  default: 'default',
  flex: 'flex',
  wheels: 'wheels',
} as const
/**
 * A sent entry is recorded with one of these as its prizeType, not with a value of PrizeTypes; the
 * two sets have no string in common.
 */
export type PickEmPrizeTypes = ValueOf<typeof PickEmPrizeTypes>

export const SquadPrizeTypes = {
  default: 'default',
} as const
/**
 * The single value 'default' is also in PickEmPrizeTypes, so the prize type alone can't tell a
 * squad from a pick'em entry.
 */
export type SquadPrizeTypes = ValueOf<typeof SquadPrizeTypes>
