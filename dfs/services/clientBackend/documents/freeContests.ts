/*
 * Defines the queries and answer types for two kinds of contest that share the pickEmContest root
 * field: multi-sport questions and game score predictions. Common parts of the selections are kept
 * as strings and pasted into both queries, just as FreeContest carries the common part of the
 * types. The types are written by hand beside the queries, so a field added to one side has to be
 * added to the other.
 */
import type {ScoringResult} from '@dfs/enums/choices'
import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PrizeTypes} from '@dfs/enums/entries'
import type {
  QuestionRenderTypes,
  QuestionStatus,
  QuestionTypes,
} from '@dfs/enums/questions'
import type {FantasyContest, ImageDescriptor} from '@dfs/store/records'
import {image, lock} from './fragments'

/**
 * minEligibleScore is optional because the query asks for it only on a JackpotPrize.
 */
type FreeContest = {
  _id: string
  renderType: ContestRenderTypes
  scheduled?: string
  howToPlay?: FantasyContest['howToPlay']
  prize?: {type: PrizeTypes; prize: number; minEligibleScore?: number}[]
}

type Range = {start: number; end: number}

/**
 * __typename tells which optional part to expect: ExactStatType brings range, and
 * GenericMultipleChoiceType brings choices. The query selects each of them only inside the
 * matching inline fragment.
 */
export type MultiSportQuestion = {
  __typename: 'ExactStatType' | 'GenericMultipleChoiceType'
  _id: string
  contestId: string
  type: QuestionTypes
  renderType: QuestionRenderTypes
  league: string
  status: QuestionStatus
  lockBehavior?: {type: string; details?: {lockTime?: string}}
  title?: string
  subTitle?: string
  summaryTitle?: string
  titleLine2?: string
  trackingTitle?: string
  theme?: {
    choiceColor?: string
    fontColor?: string
    image?: ImageDescriptor
  }
  /** Of a question for an exact number. */
  range?: Range
  /** Of a multiple choice. */
  choices?: {
    _id: string
    type: string
    title?: string
    subtitle?: string
    summary?: string
    scoringResult?: ScoringResult
  }[]
}

export type MultiSportContest = FreeContest & {
  type: ContestTypes
  questions: MultiSportQuestion[]
}

type GameTeam = {_id: string; name: string; image?: ImageDescriptor}

export type GameScoreContest = FreeContest & {
  title?: string
  questions: {
    __typename: 'GameScoreQuestionType'
    _id: string
    league: string
    scheduled: string
    range: Range
    game: {
      league: string
      scheduled: string
      homeTeam: GameTeam
      awayTeam: GameTeam
    }
  }[]
  questionScoring: {
    exactScore: number
    outcome: number
    max: number
    wrong: number
  }
}

/**
 * The contest is optional, so check for it before use.
 */
export type MultiSportContestData = {pickEmContest?: MultiSportContest}

export type GameScoreContestData = {pickEmContest?: GameScoreContest}

/**
 * Uses $groupId, so every operation that includes this text must declare that variable, or the
 * query is invalid.
 */
const rulesAndPrize = `
  howToPlay {
    contestLogo ${image}
    exampleImage ${image}
    backgroundColor
  }
  prize(groupId: $groupId) {
    type prize
    ... on JackpotPrize {
      minEligibleScore
    }
  }
`

/**
 * Pasted into both inline fragments of the multi-sport query, since these fields are selected on
 * the concrete question types. A field added here reaches both kinds.
 */
const prompt = `
  _id contestId type renderType league status
  lockBehavior ${lock}
  title subTitle summaryTitle titleLine2 trackingTitle
  theme {
    choiceColor fontColor
    image ${image}
  }
`

/**
 * Includes its own braces and so follows a field name directly, unlike the two strings above,
 * which go inside an open selection.
 */
const gameTeam = `{ _id name image ${image} }`

export const pickEmContest = {
  operationName: 'PickEmContest',
  query: `
    query PickEmContest($id: ID!, $groupId: String) {
      pickEmContest(id: $id) {
        _id type scheduled renderType
        ${rulesAndPrize}
        questions {
          __typename
          ... on ExactStatType {
            ${prompt}
            range { start end }
          }
          ... on GenericMultipleChoiceType {
            ${prompt}
            choices { _id type title subtitle summary scoringResult }
          }
        }
      }
    }
  `,
}

/**
 * A question of a type other than GameScoreQuestionType would come back with __typename alone, so
 * look at that before reading game or range.
 */
export const gameScoreContest = {
  operationName: 'GameScoreContest',
  query: `
    query GameScoreContest($id: ID!, $groupId: String) {
      pickEmContest(id: $id) {
        _id scheduled title renderType
        ${rulesAndPrize}
        questions {
          __typename
          ... on GameScoreQuestionType {
            _id league scheduled
            range { start end }
            game {
              league scheduled
              homeTeam ${gameTeam}
              awayTeam ${gameTeam}
            }
          }
        }
        questionScoring { exactScore outcome max wrong }
      }
    }
  `,
}
