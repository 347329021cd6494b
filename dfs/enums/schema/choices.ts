/*
 * Gives the schema's strings for choices and their results. The values must equal those of the
 * same-named tables in dfs/enums, which the test checks.
 */
import type {ValueOf} from '../valueOf'

export const ChoiceTypes = {
  PLAYER_MULTI_LINE: 'playerMultiLine',
  PLAYER_RANGE: 'playerRange',
  PLAYER: 'player',
  GAME_SCORE: 'gameScore',
  TEXT: 'text',
} as const
export type ChoiceTypes = ValueOf<typeof ChoiceTypes>

export const OverUnderTypes = {
  OVER: 'over',
  UNDER: 'under',
} as const
export type OverUnderTypes = ValueOf<typeof OverUnderTypes>

export const ChoiceScoringType = {
  INCORRECT: 'incorrect',
  TIED: 'tied',
  CORRECT: 'correct',
} as const
export type ChoiceScoringType = ValueOf<typeof ChoiceScoringType>

/**
 * Adds 'none', 'canceled' and 'rescued' to the three values of ChoiceScoringType.
 */
export const ScoringResult = {
  NONE: 'none',
  CORRECT: 'correct',
  INCORRECT: 'incorrect',
  CANCELED: 'canceled',
  TIED: 'tied',
  RESCUED: 'rescued',
} as const
export type ScoringResult = ValueOf<typeof ScoringResult>
