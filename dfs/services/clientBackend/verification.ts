/*
 * Types for questions under verification, one for each kind, joined in the union
 * `VerificationQuestion`. Code that receives one narrows it by `__typename` before it reads the
 * fields of a kind. Most fields are optional, so a display has to cope with gaps.
 */
import type {I18NType} from '@dfs/setup/hostTypes'
import type {PlayerImageData} from './multiLine'

/** Resolved questions, as administrators see them before a result holds. */

type Resolved = {_id: string; trackingStatus?: string}

/**
 * Declaring `__typename` as undefined keeps this kind in the narrowing: a question without a type
 * name is a multi-line one.
 */
export type MultiLineVerificationQuestion = Resolved & {
  __typename?: undefined
  lockTime?: string
  gameId?: string
  playerId?: string
  playerImage?: PlayerImageData
  playerName?: I18NType
  gameInfo?: I18NType
  timeInfo?: I18NType
  questionTitle?: I18NType
  numChoices?: number
}

export type VerificationGame = {
  _id?: string
  scheduled?: string
  homeTeam?: {abbreviation?: string}
  awayTeam?: {abbreviation?: string}
}

export type VerificationPlayer = {
  _id?: string
  firstName?: string
  lastName?: string
}

type ResolvedChoice = {
  _id: string
  scoringResult?: string
  liveStatTitle?: I18NType
}

/**
 * Each choice carries its own player and game, as the sides of a matchup may come from different
 * games.
 */
export type MatchupChoice = ResolvedChoice & {
  valueAdjustment?: number
  playerImage?: PlayerImageData
  player?: VerificationPlayer
  game?: VerificationGame
}

export type MatchupVerification = Resolved & {
  __typename: 'MatchupQuestionType'
  pickSelectionTitle?: I18NType
  choices?: MatchupChoice[]
}

export type OverUnderVerification = Resolved & {
  __typename: 'OverUnderQuestionType'
  player?: VerificationPlayer
  game?: VerificationGame
  periodClassifier?: string
  pickSelectionSubTitle?: I18NType
  playerImage?: PlayerImageData
  choices?: (ResolvedChoice & {type?: string})[]
}

/**
 * Has no choices; the live value stands on the question itself.
 */
export type SquadVerification = Resolved & {
  __typename: 'SquadQuestion'
  game?: VerificationGame
  playerImage?: PlayerImageData
  title?: I18NType
  gameInfo?: I18NType
  statText?: I18NType
  liveStatValue?: number
}

export type VerificationQuestion =
  | MultiLineVerificationQuestion
  | MatchupVerification
  | OverUnderVerification
  | SquadVerification
