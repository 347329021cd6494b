/** What a leaderboard is opened with; the tab's follows the current league and contest. */
export type LeaderboardParams = {
  useCurrent?: boolean
  groupId?: string
  contestId?: string
  type?: string
  pass?: string | number
  isCompleted?: boolean
  totalCount?: number
  showLeagueSelector?: boolean
}

/** What a player's entry is opened with. Amounts are in cents. */
export type EntryParams = {
  userId: string
  groupId: string
  contestId: string
  /** Of the contest; its wagers are all settled. */
  isCompleted?: boolean
  username?: string
  imageUrl?: string
  /** From 0. */
  place?: number
  totalCount?: number
  score?: number
  gain?: number
  loss?: number
  balance?: number
}
