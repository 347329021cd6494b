/** Of a group or a member that changed; each event fills some. */
export type GroupEventPayload = {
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
  newStatus?: string
  /** The server says that nothing shown has changed. */
  noClientRefreshNeeded?: boolean
  pass?: string | number
  scoreboardUpdated?: boolean
  changedQuestionIds?: string[]
  potentialNewEntryStatuses?: string[]
  /** By group id. */
  entriesCountByGroup?: Record<string, number>
  /** By choice id. */
  entryChoiceCount?: Record<string, number>
}

const carries =
  <Payload>() =>
  <Callback extends string>(
    callback: Callback,
  ): {callback: Callback; payload?: Payload} => ({callback})

const ofGroup = carries<GroupEventPayload>()
const ofContest = carries<RealtimeEventPayload>()

/**
 * What each stream tells: the event's name, what it carries and which callback
 * of the stream listener hears it. Beside these, the listener itself hears
 * "config" and "heartbeat".
 */
export const liveEvents = {
  group: {
    groupUpdated: ofGroup('onGroupUpdated'),
    groupCreated: ofGroup('onGroupCreated'),
    bulkGroupCreated: ofGroup('onBulkGroupCreated'),
    bulkGroupRenewed: ofGroup('onBulkGroupRenewed'),
    bulkGroupStatusUpdated: ofGroup('onBulkGroupStatusUpdated'),
    groupStatusUpdated: ofGroup('onGroupStatusUpdated'),
    membershipCreated: ofGroup('onMembershipCreated'),
    membershipUpdated: ofGroup('onMembershipUpdated'),
    membershipDeleted: ofGroup('onMembershipDeleted'),
    processedContestClosed: ofGroup('onProcessContestClosed'),
  },
  contest: {
    leaderboardCreatedEvent: ofContest('onLeaderboardCreated'),
    scoreboardUpdatedEvent: ofContest('onScoreboardUpdated'),
    entriesCountUpdated: ofContest('onEntriesCountUpdated'),
    entryChoiceCountUpdated: ofContest('onEntryChoiceCountUpdated'),
    contestStatusUpdated: ofContest('onContestStatusUpdated'),
    contestUpdated: ofContest('onContestUpdated'),
    questionCreated: ofContest('onQuestionCreated'),
    questionUpdated: ofContest('onQuestionUpdated'),
    sportdataUpdated: ofContest('onSportdataUpdated'),
    entriesStatusesUpdated: ofContest('onEntriesStatusesUpdated'),
    questionDeleted: ofContest('onQuestionDeleted'),
    bulkQuestionStatusUpdated: ofContest('onBulkQuestionStatusUpdated'),
    bulkQuestionsUpdated: ofContest('onBulkQuestionsUpdated'),
  },
  clientBackend: {
    cbeContestUpdated: ofContest('onClientBackendContestUpdated'),
  },
} as const

export type StreamKind = keyof typeof liveEvents

type Row = {callback: string; payload?: unknown}
type Payload<Event extends Row> = NonNullable<Event['payload']>
type CallbacksOf<Events extends Record<string, Row>> = {
  -readonly [Name in keyof Events as Events[Name]['callback']]?: (
    body: Payload<Events[Name]>,
  ) => unknown
}
type PayloadsOf<Events extends Record<string, Row>> = {
  -readonly [Name in keyof Events]: Payload<Events[Name]>
}

type Streams = typeof liveEvents
export type GroupCallbacks = CallbacksOf<Streams['group']>
export type ContestCallbacks = CallbacksOf<
  Streams['contest'] & Streams['clientBackend']
>
/** By the event's name. */
export type LiveEventPayloads = PayloadsOf<
  Streams['group'] & Streams['contest'] & Streams['clientBackend']
>
