/** Values as the back-end sends and takes them. */
export const ENUMS = {
  AD_IMPRESSION_OWNERS: {CLIENT: 'client'},
  contentTypes: {media: 'media', userContent: 'userContent'},
  contestStatuses: {upcoming: 'upcoming', active: 'active', closed: 'closed'},
  entryTypes: {subContest: 'subContest', wagering: 'wagering'},
  groupStatuses: {
    registration: 'registration',
    active: 'active',
    incomplete: 'incomplete',
    seasonCompleted: 'seasonCompleted',
    closed: 'closed',
  },
  groupTypes: {
    standard: 'standard',
    matchup: 'matchup',
    subContest: 'subContest',
  },
  labels: {fullTournamentWinner: 'fullTournamentWinner'},
  // The fantasy side keeps the version of its own file under another key.
  localization: {lastKnownVersion: 'golf_lastTranslationVersion'},
  questionTypes: {
    eventWinnerWagering: 'eventWinnerWagering',
    genericMultipleChoiceWagering: 'genericMultipleChoiceWagering',
    matchupWagering: 'matchupWagering',
  },
  views: {full: 'full', tracking: 'tracking'},
  wagerResults: {
    won: 'won',
    lost: 'lost',
    push: 'push',
    canceled: 'canceled',
  },
} as const

/**
 * Taken from the keys, not the values, so it fits the data only while each key is spelled like its
 * value. With an entry such as `won: 'win'`, the type would still demand 'won' while the record
 * handed out 'win'.
 */
export type WagerResult = keyof typeof ENUMS.wagerResults
export type GroupStatus = keyof typeof ENUMS.groupStatuses
/**
 * Types the `type` of a `Group`, so a kind added to `ENUMS.groupTypes` is at once allowed there
 * too.
 */
export type GroupType = keyof typeof ENUMS.groupTypes

/** Names of cached queries. */
export const QueryKeys = {
  advertisement: 'advertisement',
  deepLinkCurrent: 'deepLinkCurrent',
  deepLinkLaunched: 'deepLinkLaunched',
} as const

/** Events of the contest-update stream. */
export const ServerSideEvents = {
  BULK_QUESTIONS_UPDATED: 'bulkQuestionsUpdated',
  BULK_QUESTION_STATUS_UPDATED: 'bulkQuestionStatusUpdated',
  CONTEST_STATUS_UPDATED: 'contestStatusUpdated',
  CONTEST_UPDATED: 'contestUpdated',
  ENTRIES_COUNT_UPDATED: 'entriesCountUpdated',
  ENTRIES_STATUSES_UPDATED: 'entriesStatusesUpdated',
  ENTRY_CHOICE_COUNT_UPDATED: 'entryChoiceCountUpdated',
  LEADERBOARD_CREATED_EVENT: 'leaderboardCreatedEvent',
  QUESTION_CREATED: 'questionCreated',
  QUESTION_DELETED: 'questionDeleted',
  QUESTION_UPDATED: 'questionUpdated',
  SCOREBOARD_UPDATED_EVENT: 'scoreboardUpdatedEvent',
  SPORTDATA_UPDATED: 'sportdataUpdated',
} as const
/**
 * Taken from the values, since here the keys differ from them: 'questionCreated' belongs to the
 * union, 'QUESTION_CREATED' does not. Without `as const` above, it would widen to plain `string`.
 */
export type ServerSideEvent =
  (typeof ServerSideEvents)[keyof typeof ServerSideEvents]

export const HttpMethods = {
  get: 'GET',
  post: 'POST',
  patch: 'PATCH',
  delete: 'DELETE',
} as const
/**
 * Holds the upper-case values: `HttpMethods.get` fits as 'GET', while the bare key 'get' is a type
 * error. 'PUT' is refused too, until an entry for it is added.
 */
export type HttpMethod = (typeof HttpMethods)[keyof typeof HttpMethods]

export const TenantIds = {
  ORLIN: 'orlin',
  DRABO: 'drabo',
  QUISK: 'quisk',
  QUORIN: 'quorin',
} as const

/**
 * The values are what travels: the session test expects 'pelto' in the `x-product-id` header of a
 * sign-in. Renaming a key touches only code, but changing a value changes what is sent.
 */
export const ProductIds = {
  OSTREL: 'ostrel',
  TREVANT: 'trevant',
  PLAY_QUISK: 'play_quisk',
  PELTO: 'pelto',
} as const

export const I18nFormat = {Uppercase: 'Uppercase'} as const
