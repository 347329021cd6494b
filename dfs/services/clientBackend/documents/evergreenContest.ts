/*
 * Holds the GraphQL text that loads one evergreen contest with its rules, leagues, questions and
 * wheel data. The contest is read as a tree: sections hold leagues, and leagues hold filters and
 * inner sections whose shape depends on their type. Repeated selections are pasted in from the
 * shared fragments when the module loads, so the exported query is a plain string and only the
 * variables differ between requests.
 */
import type {FantasyContest} from '@dfs/store/records'
import {badge, grouping, image, lock, statPopup, team, text} from './fragments'

/**
 * The contest may be null, so check it before reading any field.
 */
export type EvergreenContestData = {contest: FantasyContest | null}

/**
 * The operationName has to equal the name after the query keyword, or the server cannot find the
 * operation. $id and $questionStatuses are required, while the two without an exclamation mark may
 * be left out. Inner sections come in three shapes: single and player grouping sections carry
 * their questions in fullQuestions, but game grouping sections give only question ids. All three
 * select type, whereas only player grouping asks for __typename, so type is the field to tell them
 * apart by.
 */
export const evergreenContest = {
  operationName: 'EvergreenContest',
  query: `
    query EvergreenContest(
      $id: ID!
      $questionStatuses: [QuestionStatus!]!
      $overUnderSectionType: OverUnderSectionTypes
      $renderType: EvergreenContestRenderTypes
    ) {
      contest(
        id: $id
        questionStatuses: $questionStatuses
        overUnderSectionType: $overUnderSectionType
        renderType: $renderType
      ) {
        _id title renderType minLegs maxLegs minEntryFee
        payoutPerLegPerPrizeType minLegsPerPrizeType maxLegsPerPrizeType
        promotionalMaxEntryFee entryFeePerLegPerPrizeType
        restrictions { _id }
        returnToLobbyOnSubmit
        sections {
          type
          leagues {
            league periodClassifier
            gameFilters {
              gameId
              title ${text}
              fullTitle ${text}
              numQuestions
            }
            tabTitle ${text}
            icon ${image}
            type status
            sections {
              ... on SingleSectionType {
                type
                fullQuestions {
                  __typename _id contestId renderType league statistic type
                  periodClassifier title status sportsbookData searchTerms
                  productIds
                  pickSelectionTitle ${text}
                  statPopup ${statPopup}
                  lockBehavior ${lock}
                  questionGrouping ${grouping}
                  choices {
                    _id valueAdjustment
                    valueAdjustmentText ${text}
                    disabled
                    pickSelectionTitle ${text}
                    questionTitle ${text}
                    gameInfo ${text}
                    game { _id }
                    player {
                      _id
                      team { _id }
                    }
                    playerImage ${badge}
                    team { _id }
                  }
                }
              }
              ... on PlayerGroupingSectionType {
                __typename type
                playerImage ${badge}
                title ${text}
                gameInfo ${text}
                timeInfo ${text}
                promoData { isPromo lockTime }
                playerId teamId gameId periodClassifier lockTime
                fullQuestions {
                  _id searchTerms
                  pickSelectionTitle ${text}
                  isPromo
                  statPopup ${statPopup}
                  choices {
                    _id type
                    pickSelectionTitle ${text}
                    questionTitle ${text}
                  }
                }
              }
              ... on GameGroupingSectionType {
                type collapsible
                game {
                  _id scheduled league
                  homeTeam ${team}
                  awayTeam ${team}
                }
                questions { _id }
              }
            }
          }
        }
        wheelsData {
          layout { value start end weight color }
          payoutTable {
            header ${text}
            rows ${text}
          }
        }
      }
    }
  `,
}
