/*
 * Lists the schema's strings for entries and their prizes. Equal strings in different tables need
 * not mean the same thing: 'squad' is both an entry type and a prize type.
 */
import type {ValueOf} from '../valueOf'

/**
 * Has the ContestTypes values apart from 'progressiveElimination'.
 */
export const EntryTypes = {
  EVERGREEN: 'evergreen',
  PICK_EM: 'pickEm',
  SQUAD: 'squad',
  MULTI_LINE: 'multiLine',
} as const
export type EntryTypes = ValueOf<typeof EntryTypes>

export const EntryStatus = {
  RESERVED: 'reserved',
  CLOSED: 'closed',
  PENDING: 'pending',
  ACTIVE: 'active',
  OPEN: 'open',
  CANCELED: 'canceled',
  REJECTED: 'rejected',
  UPCOMING: 'upcoming',
} as const
export type EntryStatus = ValueOf<typeof EntryStatus>

/**
 * Shares only 'canceled' with EntryStatus, so a status cannot serve as an indicator: 'active' has
 * no match here, nor has 'live' there.
 */
export const EntryIndicator = {
  LIVE: 'live',
  WIN: 'win',
  TIED: 'tied',
  CANCELED: 'canceled',
  NONE: 'none',
  LOSE: 'lose',
  REDEMPTION_WIN: 'redemptionWin',
  RESCUE_WIN: 'rescueWin',
} as const
export type EntryIndicator = ValueOf<typeof EntryIndicator>

export const EntryView = {
  FULL: 'full',
  MINIMAL: 'minimal',
  TRACKING: 'tracking',
} as const
export type EntryView = ValueOf<typeof EntryView>

export const PrizeTypes = {
  EVERGREEN: 'evergreen',
  JACKPOT: 'jackpot',
  TOURNAMENT: 'tournament',
  GIVEAWAY: 'giveaway',
  SQUAD: 'squad',
  MULTI_LINE: 'multiLine',
} as const
export type PrizeTypes = ValueOf<typeof PrizeTypes>

/**
 * 'default' occurs in SquadPrizeTypes as well, so the value alone does not tell which table it
 * came from.
 */
export const PickEmPrizeTypes = {
  DEFAULT: 'default',
  FLEX: 'flex',
  WHEELS: 'wheels',
} as const
export type PickEmPrizeTypes = ValueOf<typeof PickEmPrizeTypes>

export const SquadPrizeTypes = {
  DEFAULT: 'default',
} as const
export type SquadPrizeTypes = ValueOf<typeof SquadPrizeTypes>
