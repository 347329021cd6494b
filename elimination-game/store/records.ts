/** Times are ISO 8601 texts, amounts whole cents; the server may leave out any field. */
export type EliminationContest = {
  _id: string
  type?: string
  status?: string
  title?: string
  description?: string
  entriesCount?: number
  scheduled?: string
  prize?: {prizeType?: string; prizeAmount?: number}
  waitingRoom?: {enabled?: boolean; startTime?: string}
  extendedFields?: {
    hostStartTime?: string
    headerImage?: string
    streamName?: string
    accountId?: string
    displayEndOfGameMessaging?: boolean
  }
  currentTopScore?: number
  previousTopScore?: number
  lastCompletedPass?: string | number
}

type Scoring = {result?: string}

/** One round. */
export type EliminationQuestion = {
  _id: string
  contestId?: string
  type?: string
  status?: string
  title?: string
  choiceIds?: string[]
  lockBehavior?: {
    type?: string
    details?: {answerSeconds?: number; lockTime?: string}
  }
  questionGrouping?: {identifier?: string}
  audit?: {createdDate?: string}
}

/** One side of a round. */
export type EliminationChoice = {
  _id: string
  type?: string
  title?: string
  answerDetails?: {value?: string; scoring?: Scoring}
}

/** A player's pick in one round. */
export type EliminationAnswer = {
  _id: string
  userId?: string
  contestId?: string
  entryId?: string
  questionId?: string
  selection?: {choiceId?: string}
  scoring?: Scoring
}

export type EliminationEntry = {
  _id: string
  contestId?: string
  entryStatus?: string
  type?: string
  entryStillAlive?: boolean
}

export type LeaderboardUser = {
  _id: string
  username: string
  profileImage?: string
}

/** The players at one score; `users` names some of them. */
export type LeaderboardGroup = {
  count: number
  users: LeaderboardUser[]
  winnings: number
}

export type LobbyTileInfo = {
  scheduled?: string
  status?: string
  prizeAmount?: number
  waitingRoom?: {startTime?: string; enabled?: boolean}
}
