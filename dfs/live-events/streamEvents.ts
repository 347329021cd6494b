/** What the back-end's streams call their events. */
export const ContestEvents = {
  CONFIG: 'config',
  HEARTBEAT: 'heartbeat',
  LEADERBOARD_CREATED_EVENT: 'leaderboardCreatedEvent',
  SCOREBOARD_UPDATED_EVENT: 'scoreboardUpdatedEvent',
  ENTRIES_COUNT_UPDATED: 'entriesCountUpdated',
  CONTEST_STATUS_UPDATED: 'contestStatusUpdated',
  CONTEST_UPDATED: 'contestUpdated',
  QUESTION_CREATED: 'questionCreated',
  QUESTION_UPDATED: 'questionUpdated',
  SPORTDATA_UPDATED: 'sportdataUpdated',
  ENTRIES_STATUSES_UPDATED: 'entriesStatusesUpdated',
  QUESTION_DELETED: 'questionDeleted',
  BULK_QUESTIONS_UPDATED: 'bulkQuestionsUpdated',
  BULK_QUESTION_STATUS_UPDATED: 'bulkQuestionStatusUpdated',
  ENTRY_CHOICE_COUNT_UPDATED: 'entryChoiceCountUpdated',
} as const

/**
 * The keys of groupCallbacks are computed from these values, so a changed value also changes which
 * event its callback hears. Without "as const" the values would widen to string, and the types
 * derived from that table would lose track of the single events.
 */
export const GroupEvents = {
  GroupUpdated: 'groupUpdated',
  GroupCreated: 'groupCreated',
  BulkGroupCreated: 'bulkGroupCreated',
  BulkGroupRenewed: 'bulkGroupRenewed',
  BulkGroupStatusUpdated: 'bulkGroupStatusUpdated',
  GroupStatusUpdated: 'groupStatusUpdated',
  MembershipCreated: 'membershipCreated',
  MembershipUpdated: 'membershipUpdated',
  MembershipDeleted: 'membershipDeleted',
  ProcessedContestClosed: 'processedContestClosed',
} as const

/**
 * The value differs from the contest stream's "contestUpdated", so both can share one bus or one
 * merged table without overwriting each other.
 */
export const ClientBackendEvents = {
  ContestUpdated: 'cbeContestUpdated',
} as const

/** Of a group or a member that changed; each event fills some. */
export type GroupEventPayload = {
  /**
   * Optional like its neighbours, so a callback has to check for it before use.
   */
  groupId?: string
  userId?: string
  memberId?: string
  newStatus?: string
}

/** Of a contest that changed; each event fills some. */
export type RealtimeEventPayload = {
  contestId?: string
  questionId?: string
  questionGroupIdentifier?: string
  /**
   * Any string passes the type, so a callback needs an answer for a status that it doesn't know.
   */
  newStatus?: string
  /** The server says that nothing shown has changed. */
  noClientRefreshNeeded?: boolean
  /**
   * Comes as text or as a number. Convert before comparing, because "3" === 3 is false.
   */
  pass?: string | number
  scoreboardUpdated?: boolean
  changedQuestionIds?: string[]
  potentialNewEntryStatuses?: string[]
  /** By group id. */
  entriesCountByGroup?: Record<string, number>
  /** By choice id. */
  entryChoiceCount?: Record<string, number>
}

/** Which callback hears which event, in the order in which they are attached. */
export const groupCallbacks = {
  [GroupEvents.GroupUpdated]: 'onGroupUpdated',
  [GroupEvents.GroupCreated]: 'onGroupCreated',
  [GroupEvents.BulkGroupCreated]: 'onBulkGroupCreated',
  [GroupEvents.BulkGroupRenewed]: 'onBulkGroupRenewed',
  [GroupEvents.BulkGroupStatusUpdated]: 'onBulkGroupStatusUpdated',
  [GroupEvents.GroupStatusUpdated]: 'onGroupStatusUpdated',
  [GroupEvents.MembershipCreated]: 'onMembershipCreated',
  [GroupEvents.MembershipUpdated]: 'onMembershipUpdated',
  [GroupEvents.MembershipDeleted]: 'onMembershipDeleted',
  [GroupEvents.ProcessedContestClosed]: 'onProcessContestClosed',
} as const

/** Beside these, the listener itself hears "config" and "heartbeat". */
export const contestCallbacks = {
  [ContestEvents.LEADERBOARD_CREATED_EVENT]: 'onLeaderboardCreated',
  [ContestEvents.SCOREBOARD_UPDATED_EVENT]: 'onScoreboardUpdated',
  [ContestEvents.ENTRIES_COUNT_UPDATED]: 'onEntriesCountUpdated',
  [ContestEvents.ENTRY_CHOICE_COUNT_UPDATED]: 'onEntryChoiceCountUpdated',
  [ContestEvents.CONTEST_STATUS_UPDATED]: 'onContestStatusUpdated',
  [ContestEvents.CONTEST_UPDATED]: 'onContestUpdated',
  [ContestEvents.QUESTION_CREATED]: 'onQuestionCreated',
  [ContestEvents.QUESTION_UPDATED]: 'onQuestionUpdated',
  [ContestEvents.SPORTDATA_UPDATED]: 'onSportdataUpdated',
  [ContestEvents.ENTRIES_STATUSES_UPDATED]: 'onEntriesStatusesUpdated',
  [ContestEvents.QUESTION_DELETED]: 'onQuestionDeleted',
  [ContestEvents.BULK_QUESTION_STATUS_UPDATED]: 'onBulkQuestionStatusUpdated',
  [ContestEvents.BULK_QUESTIONS_UPDATED]: 'onBulkQuestionsUpdated',
} as const

/**
 * A table of its own, but its callback takes the same payload as those of the contest stream,
 * because ContestCallbacks joins the names of both.
 */
export const clientBackendCallbacks = {
  [ClientBackendEvents.ContestUpdated]: 'onClientBackendContestUpdated',
} as const

/**
 * The callback names in a table, as a union. For clientBackendCallbacks that is just
 * "onClientBackendContestUpdated". It relies on the table's "as const"; otherwise the union would
 * be plain string.
 */
type NameIn<Table> = Table[keyof Table] & string
/**
 * Derived from the table, so a new entry there becomes an optional prop here without further work.
 * The result is unknown, which lets a callback be async, but the type doesn't promise that anyone
 * awaits it.
 */
export type GroupCallbacks = {
  [Name in NameIn<typeof groupCallbacks>]?: (body: GroupEventPayload) => unknown
}
export type ContestCallbacks = {
  [Name in
    | NameIn<typeof contestCallbacks>
    | NameIn<typeof clientBackendCallbacks>]?: (
    body: RealtimeEventPayload,
  ) => unknown
}
