/**
 * Holds the GraphQL texts that the game's reads and actions send. The two fragments at the top are
 * plain strings pasted into the queries, so picks that were read and picks just submitted have the
 * same fields, as do entries read and entries reserved. The name after `query` has to agree with
 * the `operationName` that is sent along.
 */
const ANSWER = `_id userId contestId entryId questionId
      selection { choiceId }
      scoring {
        result score maxPossibleScore maxFutureGain maxFutureLoss answerId
      }`

/**
 * Uses `$groupId` without declaring it, so a query that takes this in has to declare the variable
 * itself, as `GetEntry` and `ReserveContestEntry` do.
 */
const ENTRY = `_id contestId entryStatus type
      entryStillAlive(input: {groupId: $groupId})`

/**
 * Only the contest is required. The other two types carry no `!`, which is why `getQuestions` may
 * leave those variables out to get all rounds.
 */
export const GetQuestions = `
  query getQuestions(
    $contestId: String!
    $questionId: String
    $questionGroupIdentifier: String
  ) {
    contestQuestions(input: {
      contestId: $contestId
      questionId: $questionId
      questionGroupIdentifier: $questionGroupIdentifier
    }) {
      questions {
        _id contestId type status title choiceIds
        lockBehavior { type details { answerSeconds lockTime } }
        questionGrouping { identifier }
        audit { createdDate }
      }
      choices {
        _id type title
        answerDetails { value scoring { result } }
      }
    }
  }`

export const GetAnswers = `
  query getAnswers($contestId: String!, $entryId: String!) {
    getAnswers(input: {contestId: $contestId, entryId: $entryId}) {
      ${ANSWER}
    }
  }`

/**
 * `getContest` needs more of this than a screen would show: `_id` for the contest to land at all,
 * and `status`, `waitingRoom` and `hostStartTime` to tell whether the player waits.
 */
export const GetContest = `
  query getContest($contestId: String!, $groupId: String!) {
    contest(input: {contestId: $contestId}) {
      _id type status title description
      entriesCount(input: {groupId: $groupId})
      scheduled
      prize { prizeType prizeAmount }
      waitingRoom { enabled startTime }
      extendedFields {
        hostStartTime headerImage streamName accountId
        displayEndOfGameMessaging
      }
      currentTopScore(input: {groupId: $groupId})
      previousTopScore(input: {groupId: $groupId})
      lastCompletedPass
    }
  }`

/**
 * The entry arrives under the field `getContestEntry`, not under the operation's name, and the
 * caller reads it there.
 */
export const GetEntry = `
  query getEntry($contestId: String!, $userId: String!, $groupId: String!) {
    getContestEntry(input: {contestId: $contestId, userId: $userId}) {
      ${ENTRY}
    }
  }`

/**
 * `pass`, `score` and `count` are declared as strings, and GraphQL doesn't turn a number into one:
 * a score of 3 has to be sent as '3'.
 */
export const GetLeaderboard = `
  query getLeaderboard(
    $contestId: String!
    $groupId: String!
    $type: String!
    $pass: String!
    $score: String!
    $count: String!
  ) {
    leaderboard(input: {
      contestId: $contestId
      groupId: $groupId
      type: $type
      pass: $pass
      score: $score
      count: $count
    }) {
      count(input: {score: $score})
      winnings(input: {score: $score})
      users(input: {score: $score}) { _id profileImage username }
    }
  }`

/** No screen uses it. @public */
export const GetLobbyTile = `
  query getLobbyTile($contestId: String!, $groupId: String) {
    lobbyTile(input: {contestId: $contestId, groupId: $groupId}) {
      scheduled status
      prizeAmount(input: {contestId: $contestId, groupId: $groupId})
      waitingRoom { startTime enabled }
    }
  }`

export const ReserveContestEntry = `
  query reserveContestEntry($contestId: String!, $groupId: String!) {
    reserveContestEntry(input: {contestId: $contestId, groupId: $groupId}) {
      ${ENTRY}
    }
  }`

/**
 * `newAnswers` asks for the same fields as `GetAnswers`, so a pick just made can stand in the
 * store beside those that were read.
 */
export const SubmitAnswer = `
  query submitAnswer(
    $contestId: String!
    $entryId: String!
    $questionId: String!
    $choiceId: String!
  ) {
    submitAnswer(input: {
      contestId: $contestId
      entryId: $entryId
      questionId: $questionId
      choiceId: $choiceId
    }) {
      updatedEntry { entryStatus }
      newAnswers {
      ${ANSWER}
      }
    }
  }`
