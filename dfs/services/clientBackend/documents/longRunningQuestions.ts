/*
 * Reads the questions of one id in the wanted statuses, for the verification types, with one query
 * for three kinds of question. The server answers with a mixed list, and `__typename` on each
 * question says which of the inline fragments filled it.
 */
import type {VerificationQuestion} from '../verification'
import {badge, team, text} from './fragments'

export type LongRunningQuestionsData = {questions: VerificationQuestion[]}

/**
 * A question of a type with no fragment here comes back with its `__typename` alone. The player
 * and game sit where they differ: on each choice of a matchup, but once on the question itself for
 * an over/under, whose choices differ by `type`.
 */
export const longRunningQuestions = {
  operationName: 'LongRunningQuestions',
  query: `
    query LongRunningQuestions(
      $id: ID!
      $questionStatuses: [QuestionStatus!]!
    ) {
      questions(id: $id, questionStatuses: $questionStatuses) {
        __typename
        ... on SquadQuestion {
          _id contestId renderType league
          game { _id scheduled }
          gameInfo ${text}
          title ${text}
          statText ${text}
          liveStatValue
          playerImage ${badge}
          trackingStatus
        }
        ... on MatchupQuestionType {
          _id contestId renderType league statistic type periodClassifier
          trackingStatus status
          pickSelectionTitle ${text}
          choices {
            _id valueAdjustment disabled liveStatValue scoringResult
            playerImage ${badge}
            liveStatTitle ${text}
            player { _id firstName lastName }
            game {
              _id scheduled league
              homeTeam ${team}
              awayTeam ${team}
            }
          }
        }
        ... on OverUnderQuestionType {
          _id contestId renderType statistic league line trackingStatus
          periodClassifier status
          playerImage ${badge}
          pickSelectionTitle ${text}
          pickSelectionSubTitle ${text}
          player { _id firstName lastName }
          game {
            _id scheduled league
            homeTeam ${team}
            awayTeam ${team}
          }
          choices {
            _id type liveStatValue scoringResult
            liveStatTitle ${text}
          }
        }
      }
    }
  `,
}
