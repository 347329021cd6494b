type Text = string | null

/** Times are ISO 8601 texts, amounts whole cents; the server may leave out any field. */
export type EliminationContest = {
  _id: string
  type?: Text
  status?: Text
  title?: Text
  description?: Text
  entriesCount?: number
  scheduled?: Text
  prize?: {prizeType?: Text; prizeAmount?: number | null} | null
  waitingRoom?: {enabled?: boolean | null; startTime?: Text} | null
  extendedFields?: {
    hostStartTime?: Text
    headerImage?: Text
    streamName?: Text
    accountId?: Text
    displayEndOfGameMessaging?: boolean | null
  } | null
  currentTopScore?: number | null
  previousTopScore?: number | null
  lastCompletedPass?: string | number | null
}

type Scoring = {result?: Text} | null

/** One round. */
export type EliminationQuestion = {
  _id: string
  contestId?: string
  type?: Text
  status?: Text
  title?: Text
  choiceIds?: string[] | null
  lockBehavior?: {
    type?: Text
    details?: {answerSeconds?: number | null; lockTime?: Text} | null
  } | null
  questionGrouping?: {identifier?: Text} | null
  audit?: {createdDate?: Text} | null
}

/** One side of a round. */
export type EliminationChoice = {
  _id: string
  type?: Text
  title?: Text
  answerDetails?: {value?: Text; scoring?: Scoring} | null
}

/** A player's pick in one round. */
export type EliminationAnswer = {
  _id: string
  userId?: string
  contestId?: string
  entryId?: string
  questionId?: string
  selection?: {choiceId?: Text} | null
  scoring?: Scoring
}

export type EliminationEntry = {
  _id: string
  contestId?: string
  entryStatus?: Text
  type?: Text
  entryStillAlive?: boolean | null
}

export type LeaderboardUser = {
  _id: string
  username: string
  profileImage?: Text
}

/** The players at one score; `users` names some of them. */
export type LeaderboardGroup = {
  count: number
  users: LeaderboardUser[]
  winnings: number | null
}

export type LobbyTileInfo = {
  scheduled?: Text
  status?: Text
  prizeAmount?: number | null
  waitingRoom?: {startTime?: Text; enabled?: boolean | null} | null
}
