/*
 * Reads one squad contest as a tree: sections, their statistics, and the questions under each
 * statistic. `$questionStatuses` goes to the contest as a whole, so one list of statuses serves
 * the entire tree.
 */
import type {FantasyContest} from '@dfs/store/records'
import {badgeFields, grouping, image, key, lock, text} from './fragments'

/**
 * Null is a legal answer, so callers must check before they read the contest.
 */
export type SquadContestData = {squadContest: FantasyContest | null}

/**
 * `badgeFields` stands inside braces written here, so that `bottomText` can be asked for beside
 * it; the other fragments follow their field directly.
 */
export const squadContest = {
  operationName: 'SquadContest',
  query: `
    query SquadContest($id: ID!, $questionStatuses: [QuestionStatus!]!) {
      squadContest(id: $id, questionStatuses: $questionStatuses) {
        _id status title renderType productIds
        sections {
          league status
          tabTitle ${text}
          icon ${image}
          statistics {
            statistic
            statLabel ${key}
            gameFilters {
              gameId numQuestions
              title ${text}
              fullTitle ${text}
            }
            minLegs maxLegs minEntryFee maxEntryFee
            prizeInfo {
              tiers { tier multiplier }
            }
            title ${text}
            explainer ${text}
            questions {
              _id contestId statistic league searchTerms
              playerImage {
                ${badgeFields}
                bottomText ${text}
              }
              playerId teamId gameId lockTime
              title ${text}
              gameInfo ${text}
              timeInfo ${text}
              summaryTitle ${text}
              choice { _id }
              status productIds
              questionGrouping ${grouping}
              sportsbookData
              lockBehavior ${lock}
            }
          }
        }
      }
    }
  `,
}
