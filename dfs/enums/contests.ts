import type {ValueOf} from './valueOf'

/** Evergreen and squad cost a fee; pick’em and progressive elimination are free. */
export const ContestTypes = {
  multiLine: 'multiLine',
  evergreen: 'evergreen',
  progressiveElimination: 'progressiveElimination',
  pickEm: 'pickEm',
  squad: 'squad',
} as const
export type ContestTypes = ValueOf<typeof ContestTypes>

/** How a contest is shown and which screen opens it. */
export const ContestRenderTypes = {
  evergreen: 'evergreen',
  multiLine: 'multiLine',
  gameScore: 'gameScore',
  multiSport: 'multiSport',
  progressiveElimination: 'progressiveElimination',
  wheels: 'wheels',
  squad: 'squad',
} as const
export type ContestRenderTypes = ValueOf<typeof ContestRenderTypes>

/** What the evergreen-contest query takes as its render type. */
export const EvergreenContestRenderTypes = {
  evergreen: 'evergreen',
  wheels: 'wheels',
} as const
export type EvergreenContestRenderTypes = ValueOf<
  typeof EvergreenContestRenderTypes
>

/** The render types that count as pick’em. */
export const PickEmContestRenderTypes = {
  evergreen: 'evergreen',
  wheels: 'wheels',
  multiLine: 'multiLine',
} as const
export type PickEmContestRenderTypes = ValueOf<typeof PickEmContestRenderTypes>

export const ContestStatus = {
  reserved: 'reserved',
  shell: 'shell',
  upcoming: 'upcoming',
  active: 'active',
  open: 'open',
  closed: 'closed',
} as const
export type ContestStatus = ValueOf<typeof ContestStatus>

export const ContestView = {
  full: 'full',
  minimal: 'minimal',
  tracking: 'tracking',
} as const
export type ContestView = ValueOf<typeof ContestView>

/** The detail of question and choice reads. */
export const ContestViews = {
  statusOnly: 'statusOnly',
  multiLine: 'multiLine',
} as const
export type ContestViews = ValueOf<typeof ContestViews>

export const ContestLobbyImageType = {
  standard: 'standard',
  wide: 'wide',
} as const
export type ContestLobbyImageType = ValueOf<typeof ContestLobbyImageType>

/** Whether a restriction limits who may enter or who may see a contest. */
export const ContestRestrictionTypes = {
  entrance: 'entrance',
  visibility: 'visibility',
} as const
export type ContestRestrictionTypes = ValueOf<typeof ContestRestrictionTypes>

export const ContestRestrictionImplementationTypes = {
  entriesPerUser: 'entriesPerUser',
  entriesDuplicatePlayersPerGame: 'entriesDuplicatePlayersPerGame',
  adminPreview: 'adminPreview',
  entryFeesPerUserPerChoice: 'entryFeesPerUserPerChoice',
} as const
export type ContestRestrictionImplementationTypes = ValueOf<
  typeof ContestRestrictionImplementationTypes
>

export const Games = {
  PICK_EM: 'pickEm',
} as const
export type Games = ValueOf<typeof Games>

/** Which contest kinds may be entered, and whether squads show among the wins. */
export const FeatureFlags = {
  eligibleForMultiLineContest: 'eligible-for-multi-line-contest',
  eligibleForWheelsContest: 'eligible-for-wheels-contest',
  eligibleForWheelsMultiLineContest: 'eligible-for-wheels-multi-line-contest',
  eligibleForCorvana: 'eligible-for-corvana',
  showSquadEntriesInRecentWins: 'show-squad-entries-in-recent-wins',
} as const
export type FeatureFlags = ValueOf<typeof FeatureFlags>

export const LeaderboardTypes = {
  scoreGroups: 'scoreGroups',
} as const
export type LeaderboardTypes = ValueOf<typeof LeaderboardTypes>

export const LeaderboardScope = {
  full: 'full',
  basic: 'basic',
} as const
export type LeaderboardScope = ValueOf<typeof LeaderboardScope>
