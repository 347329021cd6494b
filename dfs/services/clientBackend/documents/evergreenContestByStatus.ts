import {badge, grouping, image, lock, statPopup, text} from './fragments'

/**
 * Of the edition "global", for administrators and players alike. It shares its
 * name with the other edition's document; the server goes by text and variables.
 */
export const evergreenContestByStatus = {
  operationName: 'EvergreenContest',
  query: `
    query EvergreenContest($id: ID!, $questionStatuses: [QuestionStatus!]!) {
      contest(id: $id, questionStatuses: $questionStatuses) {
        _id title minLegs maxLegs renderType minEntryFee
        payoutPerLegPerPrizeType minLegsPerPrizeType maxLegsPerPrizeType
        productIds entryFeePerLegPerPrizeType promotionalMaxEntryFee
        returnToLobbyOnSubmit
        restrictions { _id }
        questions {
          __typename
          ... on MatchupQuestionType {
            _id contestId renderType league statistic type periodClassifier
            title status sportsbookData productIds
            pickSelectionTitle ${text}
            statPopup ${statPopup}
            lockBehavior ${lock}
            questionGrouping ${grouping}
            choices {
              _id valueAdjustment
              valueAdjustmentText ${text}
              disabled
              pickSelectionTitle ${text}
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
          ... on OverUnderQuestionType {
            _id contestId renderType statistic league periodClassifier line
            status
            promotionalLines { isActive type expiresAt }
            pickSelectionTitle ${text}
            pickSelectionSubTitle ${text}
            productIds sportsbookData
            statPopup ${statPopup}
            lockBehavior ${lock}
            questionGrouping ${grouping}
            team { _id }
            game { _id }
            player { _id }
            playerImage ${badge}
            choices {
              _id type
              pickSelectionTitle ${text}
            }
          }
        }
        sections {
          type
          leagues {
            league
            tabTitle ${text}
            periodClassifier
            icon ${image}
            type status
            sections {
              __typename
              ... on SingleSectionType {
                type collapsible
                questions { _id searchTerms }
              }
              ... on GameGroupingSectionType {
                type collapsible numInGroup sectionStatus isPromo
                groupIdentifier
                sectionTitle ${text}
                lockBehavior ${lock}
                game { _id scheduled }
                questions { _id searchTerms }
              }
            }
          }
        }
      }
    }
  `,
}
