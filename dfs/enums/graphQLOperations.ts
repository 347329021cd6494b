/*
 * Maps constant names to operation name strings, which need not follow from the keys: LOBBY_DATA
 * holds 'GetLobbyData', while USER_BALANCE holds 'UserBalance'. Take the value from the table
 * instead of building it from the key.
 */
import type {ValueOf} from './valueOf'

/** The operation names of the client back-end’s documents. */
export const GraphQLOperations = {
  GET_USER_BALANCE: 'GetUserBalance',
  GET_ENTRIES: 'GetEntries',
  GET_ENTRY: 'GetEntry',
  GET_ENTRY_HISTORY: 'GetEntryHistory',
  SQUAD_CONTEST: 'SquadContest',
  RECENT_SPINS: 'RecentSpins',
  RECENT_WINS: 'RecentWins',
  PICK_EM_CONTEST: 'PickEmContest',
  LEADERBOARD_SCORE_GROUP: 'LeaderboardScoreGroup',
  LEADERBOARD: 'Leaderboard',
  GAME_SCORE_CONTEST: 'GameScoreContest',
  USER_TRANSACTION_HISTORY: 'UserTransactionHistory',
  USER_BALANCE: 'UserBalance',
  LOBBY_DATA: 'GetLobbyData',
  NEWS_CAROUSEL_DATA: 'GetNewsCarouselData',
  SINGLE_CONTEST_LOBBY_DATA: 'GetSingleContestLobby',
  SECTIONED_LOBBY_DATA: 'GetLobbySections',
  EVERGREEN_CONTEST: 'EvergreenContest',
  LongRunningQuestions: 'LongRunningQuestions',
  RESPONSIBLE_GAMING: 'ResponsibleGaming',
  DEPOSIT_FUNDS_QUERY: 'DepositFundsQuery',
  USER_WALLET_QUERY: 'UserWalletQuery',
  YOUTUBE_FEED_RESULTS: 'YoutubeFeedResults',
  GetMultiLineContest: 'GetMultiLineContest',
} as const
/**
 * GET_USER_BALANCE and USER_BALANCE are two different members, 'GetUserBalance' and 'UserBalance',
 * so one cannot stand in for the other.
 */
export type GraphQLOperations = ValueOf<typeof GraphQLOperations>
