/*
 * Restates question tables of dfs/enums/questions.ts under upper-case keys with words split by
 * underscores. The test compares the values alone, in sorted order, so keys and member order may
 * differ, but a value added, dropped or renamed on one side fails it. ContestQuestionStatus,
 * QuestionScope and SportdataSelections have no table here.
 */
import type {ValueOf} from '../valueOf'

export const QuestionTypes = {
  MOST_STAT: 'mostStat',
  RANGE_STAT: 'rangeStat',
  LEAST_STAT: 'leastStat',
  GAME_SCORE: 'gameScore',
  EXACT_STAT: 'exactStat',
  GENERIC_MULTIPLE_CHOICE: 'genericMultipleChoice',
  SQUAD: 'squad',
  PLAYER_MULTI_LINE: 'playerMultiLine',
} as const
export type QuestionTypes = ValueOf<typeof QuestionTypes>

export const QuestionRenderTypes = {
  OVER_UNDER: 'overUnder',
  MATCHUPS: 'matchups',
  GAME_SCORE: 'gameScore',
  GENERIC_MULTIPLE_CHOICE: 'genericMultipleChoice',
  EXACT_STAT: 'exactStat',
  SQUAD: 'squad',
  PLAYER_MULTI_LINE: 'playerMultiLine',
} as const
export type QuestionRenderTypes = ValueOf<typeof QuestionRenderTypes>

export const QuestionStatus = {
  CREATED: 'created',
  AVAILABLE: 'available',
  LOCKED: 'locked',
  RESOLVED: 'resolved',
  CANCELED: 'canceled',
  SUSPENDED: 'suspended',
  VERIFIED: 'verified',
} as const
export type QuestionStatus = ValueOf<typeof QuestionStatus>

export const QuestionLockBehaviorTypes = {
  LOCK_WITH_GROUPING: 'lockWithGrouping',
  CHANGE_AT_FUTURE_DATE: 'changeAtFutureDate',
} as const
export type QuestionLockBehaviorTypes = ValueOf<
  typeof QuestionLockBehaviorTypes
>

/**
 * With a single value so far, a second grouping has to be added here and in the library together.
 */
export const QuestionGroupingTypes = {
  GAME_AND_TIME_FILTER: 'gameAndTimeFilter',
} as const
export type QuestionGroupingTypes = ValueOf<typeof QuestionGroupingTypes>

/**
 * READY_TO_RE_RESOLVE holds 'readyToReResolve': the 'Re' counts as a word of its own in the key.
 */
export const TrackingStatus = {
  READY_TO_RESOLVE: 'readyToResolve',
  READY_TO_RE_RESOLVE: 'readyToReResolve',
  READY_TO_UNRESOLVE: 'readyToUnresolve',
  READY_TO_CANCEL: 'readyToCancel',
  READY_TO_VERIFY: 'readyToVerify',
} as const
export type TrackingStatus = ValueOf<typeof TrackingStatus>

/**
 * All thirteen values need a twin in the library's PeriodClassifiers. Adding, say, 'secondPeriod'
 * to one table alone makes the sorted lists differ in length.
 */
export const PeriodClassifiers = {
  FULL_GAME: 'fullGame',
  FIRST_HALF: 'firstHalf',
  SECOND_HALF: 'secondHalf',
  FIRST_QUARTER: 'firstQuarter',
  SECOND_QUARTER: 'secondQuarter',
  THIRD_QUARTER: 'thirdQuarter',
  FOURTH_QUARTER: 'fourthQuarter',
  FIRST_PERIOD: 'firstPeriod',
  FIRST_ROUND: 'firstRound',
  SECOND_ROUND: 'secondRound',
  THIRD_ROUND: 'thirdRound',
  FOURTH_ROUND: 'fourthRound',
  FIFTH_ROUND: 'fifthRound',
} as const
export type PeriodClassifiers = ValueOf<typeof PeriodClassifiers>

export const PromotionalLineTypes = {
  FREE_SQUARE: 'freeSquare',
  PAYOUT_BOOST: 'payoutBoost',
  DISCOUNTED_LINE: 'discountedLine',
} as const
export type PromotionalLineTypes = ValueOf<typeof PromotionalLineTypes>
