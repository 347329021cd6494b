/*
 * Describes questions from what they ask to how they are drawn, locked, tracked and promoted. The
 * tables are independent lists of strings: nothing here maps a question type to a render type, or
 * a tracking request to a status. Tables that the schema also exports must keep equal values
 * there.
 */
import type {ValueOf} from './valueOf'

/** What a question asks. */
export const QuestionTypes = {
  mostStat: 'mostStat',
  rangeStat: 'rangeStat',
  leastStat: 'leastStat',
  gameScore: 'gameScore',
  exactStat: 'exactStat',
  genericMultipleChoice: 'genericMultipleChoice',
  squad: 'squad',
  playerMultiLine: 'playerMultiLine',
} as const
export type QuestionTypes = ValueOf<typeof QuestionTypes>

/** How a question’s row is drawn. */
export const QuestionRenderTypes = {
  overUnder: 'overUnder',
  matchups: 'matchups',
  gameScore: 'gameScore',
  genericMultipleChoice: 'genericMultipleChoice',
  exactStat: 'exactStat',
  squad: 'squad',
  playerMultiLine: 'playerMultiLine',
} as const
/**
 * Five values are shared with QuestionTypes. 'mostStat', 'rangeStat' and 'leastStat' have no
 * render type of the same name, so a question type cannot be used directly as a render type.
 */
export type QuestionRenderTypes = ValueOf<typeof QuestionRenderTypes>

/**
 * ContestQuestionStatus repeats the first two values; renaming one means changing both tables.
 */
export const QuestionStatus = {
  created: 'created',
  available: 'available',
  locked: 'locked',
  resolved: 'resolved',
  canceled: 'canceled',
  suspended: 'suspended',
  verified: 'verified',
} as const
export type QuestionStatus = ValueOf<typeof QuestionStatus>

/** The statuses before a question locks. */
export const ContestQuestionStatus = {
  CREATED: 'created',
  AVAILABLE: 'available',
} as const
export type ContestQuestionStatus = ValueOf<typeof ContestQuestionStatus>

export const QuestionScope = {
  basic: 'basic',
  full: 'full',
} as const
export type QuestionScope = ValueOf<typeof QuestionScope>

export const QuestionLockBehaviorTypes = {
  lockWithGrouping: 'lockWithGrouping',
  changeAtFutureDate: 'changeAtFutureDate',
} as const
export type QuestionLockBehaviorTypes = ValueOf<
  typeof QuestionLockBehaviorTypes
>

export const QuestionGroupingTypes = {
  gameAndTimeFilter: 'gameAndTimeFilter',
} as const
export type QuestionGroupingTypes = ValueOf<typeof QuestionGroupingTypes>

/** The change that an administrator asks for. */
export const TrackingStatus = {
  readyToResolve: 'readyToResolve',
  readyToReResolve: 'readyToReResolve',
  readyToUnresolve: 'readyToUnresolve',
  readyToCancel: 'readyToCancel',
  readyToVerify: 'readyToVerify',
} as const
/**
 * These are requests, distinct from the QuestionStatus values: 'readyToResolve' is not 'resolved',
 * and no string occurs in both tables.
 */
export type TrackingStatus = ValueOf<typeof TrackingStatus>

/** The part of the game that a question covers. */
export const PeriodClassifiers = {
  fullGame: 'fullGame',
  firstHalf: 'firstHalf',
  secondHalf: 'secondHalf',
  firstQuarter: 'firstQuarter',
  secondQuarter: 'secondQuarter',
  thirdQuarter: 'thirdQuarter',
  fourthQuarter: 'fourthQuarter',
  firstPeriod: 'firstPeriod',
  firstRound: 'firstRound',
  secondRound: 'secondRound',
  thirdRound: 'thirdRound',
  fourthRound: 'fourthRound',
  fifthRound: 'fifthRound',
} as const
/**
 * Periods stop at the first, whereas quarters run to four and rounds to five.
 */
export type PeriodClassifiers = ValueOf<typeof PeriodClassifiers>

/** A free pick, a boosted payout or an easier line. */
export const PromotionalLineTypes = {
  freeSquare: 'freeSquare',
  payoutBoost: 'payoutBoost',
  discountedLine: 'discountedLine',
} as const
export type PromotionalLineTypes = ValueOf<typeof PromotionalLineTypes>

/** Claimed by a pick on a promotional question, so that an entry holds only one. */
export const SportdataSelections = {
  promoQuestion: 'promoQuestion',
} as const
/**
 * With just one value, promotional picks that claim it collide whichever question they belong to.
 */
export type SportdataSelections = ValueOf<typeof SportdataSelections>
