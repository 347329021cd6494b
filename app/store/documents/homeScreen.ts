/**
 * Builds the GraphQL queries for the home screen's cards out of shared pieces of text, so the full
 * query and the partial ones stay alike. The pieces use variables such as $currentContestId
 * without declaring them; the query that embeds a piece has to do that.
 */
const groupControl = `HomeGroupControl(minGameCount: $minGameCount) {
  left { enabled }
  right { enabled }
}`

const member = '{ displayName avatarURL score }'

const groupCardControl = `HomeGroupCardControl(
  avatarBaseURL: $avatarBaseUrl
  shouldShowRepeatedGroups: $shouldShowRepeatedGroups
  currentContestId: $currentContestId
) {
  cardDisplayVariant
  groupCards {
    groupId
    groupName
    groupStatusVariant
    cardBody {
      bodyTypeVariant
      cardBodyCenteri18nPath
      playersNeeded
      leftMember ${member}
      rightMember ${member}
      winner ${member}
    }
  }
}`

const royaleCardFields = `
  groupId
  centerButtonI18nPath
  royaleCenterButtonActionVariant
  groupName
  displayDate
  prizeLabel
`

/**
 * Takes its fields as text because GetHomeScreen adds backgroundImageUrl to the shared ones.
 */
const royaleControl = (
  fields: string,
) => `HomeRoyaleControl(currentContestId: $currentContestId) {
  homeRoyaleCards { ${fields} }
}`

const trifectaControl = `HomeTrifectaCardControl {
  cards {
    contestName
    prizeImageUrl
    prizeText
    primaryButtonI18nPath
    primaryButtonActionVariant
    backgroundImageUrl
    contestId
    displayDate
    entryId
    extendedFields {
      guaranteedPrizes
      firstPlacePrize
      secondPlacePrize
      thirdPlacePrize
    }
  }
}`

/**
 * GraphQL rejects an operation that declares a variable without using it. $minGameCount is used by
 * groupControl alone and $avatarBaseUrl by groupCardControl alone, so a query with this header
 * needs both.
 */
const variables = `(
  $avatarBaseUrl: String!
  $shouldShowRepeatedGroups: Boolean!
  $currentContestId: String!
  $minGameCount: Float!
)`

export const GetHomeScreen = `query GetHomeScreen${variables} {
  ${groupControl}
  ${groupCardControl}
  ${royaleControl(`${royaleCardFields} backgroundImageUrl`)}
  ${trifectaControl}
}`

export const getLeagueCards = `query getLeagueCards${variables} {
  ${groupControl}
  ${groupCardControl}
}`

/** Leaves the background pictures out: the cards show the configured one. */
export const getPeltoRoyaleCards = `query getPeltoRoyaleCards($currentContestId: String!) {
  ${royaleControl(royaleCardFields)}
}`

/**
 * Declares no variables, since the trifecta control takes no arguments.
 */
export const getTrifectaCards = `query getTrifectaCards {
  ${trifectaControl}
}`

export const TrifectaEntryCounts = `query TrifectaEntryCounts($inputs: GroupAndContestsInput!) {
  TrifectaEntryCounts(inputs: $inputs) { counts }
}`
