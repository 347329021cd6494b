/*
 * Repeats three grouping tables under upper-case keys. 'groupedQuestions' and 'playerGrouping'
 * stand in both section tables, so a renamed value has to change in each and in
 * dfs/enums/pickSelection.ts.
 */
import type {ValueOf} from '../valueOf'

export const SectionTypes = {
  SINGLE_SECTION: 'singleSection',
  GROUPED_QUESTIONS: 'groupedQuestions',
  PLAYER_GROUPING: 'playerGrouping',
} as const
export type SectionTypes = ValueOf<typeof SectionTypes>

export const OverUnderSectionTypes = {
  GROUPED_QUESTIONS: 'groupedQuestions',
  PLAYER_GROUPING: 'playerGrouping',
} as const
export type OverUnderSectionTypes = ValueOf<typeof OverUnderSectionTypes>

export const EverGreenSectionTypes = {
  OVER_UNDER: 'overUnder',
  MATCHUPS: 'matchups',
} as const
export type EverGreenSectionTypes = ValueOf<typeof EverGreenSectionTypes>
