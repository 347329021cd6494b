/*
 * Lists the schema's strings for the kind, drawing, status and view of a contest. Type and render
 * type are separate properties whose strings partly overlap, so compare a value only with its own
 * table.
 */
import type {ValueOf} from '../valueOf'

export const ContestTypes = {
  MULTI_LINE: 'multiLine',
  EVERGREEN: 'evergreen',
  PROGRESSIVE_ELIMINATION: 'progressiveElimination',
  PICK_EM: 'pickEm',
  SQUAD: 'squad',
} as const
export type ContestTypes = ValueOf<typeof ContestTypes>

/**
 * 'pickEm' is a contest type without a render type of that name, while 'gameScore', 'multiSport'
 * and 'wheels' are render types but not contest types.
 */
export const ContestRenderTypes = {
  EVERGREEN: 'evergreen',
  MULTI_LINE: 'multiLine',
  GAME_SCORE: 'gameScore',
  MULTI_SPORT: 'multiSport',
  PROGRESSIVE_ELIMINATION: 'progressiveElimination',
  WHEELS: 'wheels',
  SQUAD: 'squad',
} as const
export type ContestRenderTypes = ValueOf<typeof ContestRenderTypes>

/**
 * Two of the seven ContestRenderTypes values.
 */
export const EvergreenContestRenderTypes = {
  EVERGREEN: 'evergreen',
  WHEELS: 'wheels',
} as const
export type EvergreenContestRenderTypes = ValueOf<
  typeof EvergreenContestRenderTypes
>

/**
 * The evergreen pair plus 'multiLine'; both sets stay within ContestRenderTypes.
 */
export const PickEmContestRenderTypes = {
  EVERGREEN: 'evergreen',
  WHEELS: 'wheels',
  MULTI_LINE: 'multiLine',
} as const
export type PickEmContestRenderTypes = ValueOf<typeof PickEmContestRenderTypes>

export const ContestStatus = {
  RESERVED: 'reserved',
  SHELL: 'shell',
  UPCOMING: 'upcoming',
  ACTIVE: 'active',
  OPEN: 'open',
  CLOSED: 'closed',
} as const
export type ContestStatus = ValueOf<typeof ContestStatus>

export const ContestView = {
  FULL: 'full',
  MINIMAL: 'minimal',
  TRACKING: 'tracking',
} as const
export type ContestView = ValueOf<typeof ContestView>

export const ContestLobbyImageType = {
  STANDARD: 'standard',
  WIDE: 'wide',
} as const
export type ContestLobbyImageType = ValueOf<typeof ContestLobbyImageType>

export const LeaderboardTypes = {
  SCORE_GROUPS: 'scoreGroups',
} as const
export type LeaderboardTypes = ValueOf<typeof LeaderboardTypes>
