import type {BusEvent} from './sseEventEmitter'

/** The names under which live events travel through the library. No screen uses it. @public */
export const REALTIME_EVENTS = {
  ENTRIES_COUNT_UPDATED: 'entriesCountUpdated',
  LEADERBOARD_CREATED_EVENT: 'leaderboardCreatedEvent',
  SCOREBOARD_UPDATED_EVENT: 'scoreboardUpdatedEvent',
  CONTEST_STATUS_UPDATED: 'contestStatusUpdated',
  CONTEST_UPDATED: 'contestUpdated',
  CBE_CONTEST_UPDATED: 'cbeContestUpdated',
  CONTEST_DELETED: 'contestDeleted',
  QUESTION_CREATED: 'questionCreated',
  QUESTION_UPDATED: 'questionUpdated',
  SPORTDATA_UPDATED_EVENT: 'sportdataUpdated',
  HEARTBEAT: 'heartbeat',
  RECONNECT: 'reconnect',
  DISCONNECT: 'disconnect',
  TRANSACTION_COMPLETED: 'transactionCompleted',
  TRANSACTION_FAILED: 'transactionFailed',
  ENTRIES_STATUSES_UPDATED: 'entriesStatusesUpdated',
  QUESTION_DELETED: 'questionDeleted',
  BULK_QUESTION_STATUS_UPDATED: 'bulkQuestionStatusUpdated',
  BULK_QUESTIONS_UPDATED: 'bulkQuestionsUpdated',
} as const satisfies Record<string, BusEvent>
