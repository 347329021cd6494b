/*
 * Names the ways a pick board divides its questions, its tabs, and the forms of a statistic's
 * name. Several tables repeat the same strings for narrower sets, so a renamed value has to change
 * in each of them.
 */
import type {ValueOf} from './valueOf'

/** How a pick board groups its questions. */
export const SectionTypes = {
  singleSection: 'singleSection',
  groupedQuestions: 'groupedQuestions',
  playerGrouping: 'playerGrouping',
} as const
export type SectionTypes = ValueOf<typeof SectionTypes>

/**
 * The values of SectionTypes without 'singleSection'.
 */
export const OverUnderSectionTypes = {
  groupedQuestions: 'groupedQuestions',
  playerGrouping: 'playerGrouping',
} as const
export type OverUnderSectionTypes = ValueOf<typeof OverUnderSectionTypes>

/** The two tabs of the evergreen pick selection. */
export const EverGreenSectionTypes = {
  overUnder: 'overUnder',
  matchups: 'matchups',
} as const
export type EverGreenSectionTypes = ValueOf<typeof EverGreenSectionTypes>

/**
 * Also a subset of SectionTypes, this time without 'playerGrouping'.
 */
export const PickSelectionSectionTypes = {
  GROUPED_QUESTIONS: 'groupedQuestions',
  SINGLE_SECTION: 'singleSection',
} as const
export type PickSelectionSectionTypes = ValueOf<
  typeof PickSelectionSectionTypes
>

/**
 * Holds the values of EverGreenSectionTypes under upper-case keys. The schema has no table of this
 * name, so the test does not compare it.
 */
export const PickSelectionTabEnum = {
  MATCHUPS: 'matchups',
  OVER_UNDER: 'overUnder',
} as const
export type PickSelectionTabEnum = ValueOf<typeof PickSelectionTabEnum>

export const FormattedQuestionCacheType = {
  ENTRY: 'entry',
  PICK_SELECTION: 'pickSelection',
} as const
export type FormattedQuestionCacheType = ValueOf<
  typeof FormattedQuestionCacheType
>

/** Which form of a statistic’s name to show. */
export const StatNameTypes = {
  FULL: 'full',
  REGULAR: 'regular',
  SHORT: 'short',
  UNIT: 'unit',
  STAT_LABEL: 'statisticLabel',
} as const
/**
 * STAT_LABEL holds 'statisticLabel', so the value does not follow from the key.
 */
export type StatNameTypes = ValueOf<typeof StatNameTypes>

/** Where a squad payout threshold moved. */
export const ThresholdDirection = {
  UP: 'up',
  DOWN: 'down',
  NEUTRAL: 'neutral',
} as const
export type ThresholdDirection = ValueOf<typeof ThresholdDirection>
