/*
 * Gives names to dotted error codes so that callers can compare whole strings. A prefix match
 * would not do: 'contest.18' also begins 'contest.181' and 'contest.184'.
 */
import type {ValueOf} from './valueOf'

/** The server’s error codes that the client tells apart. */
export const ErrorCodesEnum = {
  USER_NOT_FOUND: 'usr.6',
  USER_VERIFICATION_ERROR: 'usr.73',
  RESTRICTION_NOT_LISTED: 'contest.108',
  RESTRICTION_LESS_STRICT: 'contest.111',
  CLIENT_BACKEND_DEFAULT: 'clientBackend.1',
  GRAPHQL_REQUEST_ERROR: 'clientBackend.2',
  INITIAL_LOCATION_SET: 'usr.85',
  VIOLATED_STATE_RESTRICTION_FOR_WHEELS: 'contest.181',
  QUESTION_SUSPENDED: 'contest.134',
  QUESTION_LOCKED: 'contest.18',
  DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED: 'contest.165',
  SELECTIONS_THRESHOLDS_CHANGED: 'contest.184',
  VIOLATED_STATE_ENTRANCE_RESTRICTION: 'contest.52',
} as const
/**
 * The type shares the table's name, so one import serves both uses.
 */
export type ErrorCodesEnum = ValueOf<typeof ErrorCodesEnum>
