import type {I18NType} from '@dfs/setup/hostTypes'
import type {PlayerImageData} from './multiLine'

/** Resolved questions, as administrators see them before a result holds. */

type Resolved = {_id: string; trackingStatus?: string | null}

export type MultiLineVerificationQuestion = Resolved & {
  __typename?: undefined
  lockTime?: string
  gameId?: string
  playerId?: string
  playerImage?: PlayerImageData | null
  playerName?: I18NType
  gameInfo?: I18NType
  timeInfo?: I18NType
  questionTitle?: I18NType
  numChoices?: number
}

export type VerificationGame = {
  _id?: string
  scheduled?: string
  homeTeam?: {abbreviation?: string} | null
  awayTeam?: {abbreviation?: string} | null
}

export type VerificationPlayer = {
  _id?: string
  firstName?: string | null
  lastName?: string | null
}

type ResolvedChoice = {
  _id: string
  scoringResult?: string | null
  liveStatTitle?: I18NType
}

export type MatchupChoice = ResolvedChoice & {
  valueAdjustment?: number | null
  playerImage?: PlayerImageData | null
  player?: VerificationPlayer | null
  game?: VerificationGame | null
}

export type MatchupVerification = Resolved & {
  __typename: 'MatchupQuestionType'
  pickSelectionTitle?: I18NType
  choices?: (MatchupChoice | null)[]
}

export type OverUnderVerification = Resolved & {
  __typename: 'OverUnderQuestionType'
  player?: VerificationPlayer | null
  game?: VerificationGame | null
  periodClassifier?: string
  pickSelectionSubTitle?: I18NType
  playerImage?: PlayerImageData | null
  choices?: (ResolvedChoice & {type?: string})[]
}

export type SquadVerification = Resolved & {
  __typename: 'SquadQuestion'
  game?: VerificationGame | null
  playerImage?: PlayerImageData | null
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
