/*
 * Fixed values for the kinds and states of choices, for over/under and yes/no answers, and for how
 * answers were scored. Types are derived from the objects, so a value added to an object widens
 * its type too.
 */
import type {ValueOf} from './valueOf'

export const ChoiceTypes = {
  playerMultiLine: 'playerMultiLine',
  playerRange: 'playerRange',
  player: 'player',
  gameScore: 'gameScore',
  text: 'text',
} as const
export type ChoiceTypes = ValueOf<typeof ChoiceTypes>

export const ChoiceStatus = {
  available: 'available',
  disabled: 'disabled',
} as const
export type ChoiceStatus = ValueOf<typeof ChoiceStatus>

export const OverUnderTypes = {
  over: 'over',
  under: 'under',
} as const
export type OverUnderTypes = ValueOf<typeof OverUnderTypes>

export const BinaryOutcomeTypes = {
  yes: 'yes',
  no: 'no',
} as const
export type BinaryOutcomeTypes = ValueOf<typeof BinaryOutcomeTypes>

/** How one answer scored. */
export const ChoiceScoringType = {
  incorrect: 'incorrect',
  tied: 'tied',
  correct: 'correct',
} as const
export type ChoiceScoringType = ValueOf<typeof ChoiceScoringType>

/** How one selection of an entry ended. */
export const ScoringResult = {
  none: 'none',
  correct: 'correct',
  incorrect: 'incorrect',
  canceled: 'canceled',
  tied: 'tied',
  rescued: 'rescued',
} as const
/**
 * Holds the three values of ChoiceScoringType plus none, canceled and rescued. A ChoiceScoringType
 * therefore fits here, but a ScoringResult must be narrowed before it goes the other way.
 */
export type ScoringResult = ValueOf<typeof ScoringResult>
