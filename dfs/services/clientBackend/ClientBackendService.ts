/*
 * Fetches contests, lobbies, entries, leaderboards and wallet data, partly over REST and partly
 * over GraphQL. REST methods hand an endpoint and options to one private helper; GraphQL methods
 * pair an imported document with its variables and go through another, which ends in a single
 * POST-style entry point on the networking client. Both routes prepend the same base URL at call
 * time, so setBaseURL must come before the first read. The response types are the caller's promise
 * about the answer, and nothing here checks them at run time.
 */
import {defaultEntryTypes, liveEntryStatuses} from '@dfs/entries/entryLists'
import {
  ContestLobbyImageType,
  ContestRenderTypes,
  type ContestStatus,
  type LeaderboardTypes,
} from '@dfs/enums/contests'
import type {EntryStatus, EntryTypes} from '@dfs/enums/entries'
import {Sorting} from '@dfs/enums/interface'
import {OverUnderSectionTypes} from '@dfs/enums/pickSelection'
import type {QuestionStatus} from '@dfs/enums/questions'
import {networkingService} from '@dfs/networking'
import type {GraphQLRequest} from '@dfs/networking/NetworkingService'
import {Product} from '@dfs/setup/Product'
import type {FantasyEntry, RecentSpinsContest} from '@dfs/store/records'
import {path} from '@platform/http/path'
import {
  type EvergreenContestData,
  evergreenContest,
} from './documents/evergreenContest'
import {evergreenContestByStatus} from './documents/evergreenContestByStatus'
import {
  type GameScoreContestData,
  gameScoreContest,
  type MultiSportContestData,
  pickEmContest,
} from './documents/freeContests'
import {
  type LeaderboardData,
  type LeaderboardScoreGroupData,
  leaderboard,
  leaderboardScoreGroup,
} from './documents/leaderboard'
import {
  type LobbyData,
  lobbyData,
  lobbySections,
  type SectionedLobbyData,
  type SingleContestLobbyData,
  singleContestLobby,
} from './documents/lobby'
import {
  type LongRunningQuestionsData,
  longRunningQuestions,
} from './documents/longRunningQuestions'
import {type SquadContestData, squadContest} from './documents/squadContest'
import {
  type BalanceData,
  type DepositData,
  depositFunds,
  type GamingLimitsData,
  responsibleGaming,
  type TransactionHistoryData,
  transactionHistory,
  userBalance,
  userWallet,
  type WalletAndRestrictionsData,
} from './documents/wallet'
import type {
  ContestAdvertisement,
  MinimalQuestion,
  MultiLineContest,
} from './multiLine'
import type {VerificationQuestion} from './verification'

/**
 * Within this module the name stands for a GraphQL operation and hides the DOM's global Document
 * type.
 */
type Document = {operationName: string; query: string}

/**
 * totalPages may be a number or text, so convert it before comparing: as strings, '10' sorts
 * before '9'. The whole _metaData block may also be absent.
 */
export type EntryHistory = {
  entries: FantasyEntry[]
  _metaData?: {hasMoreResults?: boolean; totalPages?: number | string}
}

/**
 * These names match the $variables of the leaderboard documents, because the object is passed on
 * unchanged. Rename a field here only together with the documents.
 */
type LeaderboardRead = {
  contestId: string
  groupId?: string
  type: LeaderboardTypes
  pass: number
}

/** Reads what the screens show; every change goes through another client. */
export class ClientBackendService {
  /**
   * Paths come without the base URL, which read and graphqlQuery add. Functions that take an
   * object use only the ids they name, so a caller may pass its whole options object.
   */
  static readonly Endpoints = {
    graphQL: '/api/v1/graphql',
    pickEmLobby: '/api/v1/lobby/pickEm',
    recentWins: '/api/v1/community/wins',
    recentSpins: '/api/v1/community/spins',
    multiLineVerification: (contestId: string) =>
      path`/api/v1/admin/contests/${contestId}/verification`,
    multiLineContest: (contestId: string) =>
      path`/api/v1/contests/multiLine/${contestId}`,
    multiLineQuestion: (ids: {contestId: string; questionId: string}) =>
      path`/api/v1/contests/multiLine/${ids.contestId}/${ids.questionId}`,
    entry: (ids: {contestId: string; entryId: string}) =>
      path`/api/v1/contests/${ids.contestId}/entry/${ids.entryId}`,
    liveEntries: ({userId}: {userId: string}) =>
      path`/api/v1/entries/user/${userId}/live`,
    entryHistory: ({userId}: {userId: string}) =>
      path`/api/v1/entries/user/${userId}/history`,
    entryHistoryFTP: ({userId}: {userId: string}) =>
      path`/api/v1/entries/user/${userId}/ftp-history`,
  }

  /**
   * Shared by the REST and GraphQL routes and read anew for each request; requests already started
   * keep the URL they were built with.
   */
  baseURL = ''
  private readonly networkingService = networkingService

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
  }

  async getMultiLineContest(options: {
    _id: string
    questionStatus?: QuestionStatus
    renderType?: ContestRenderTypes
  }) {
    // Only renderType has a default; questionStatus stays undefined when not given. The contest is
    // typed one level deeper than in the other REST reads, under data.multiLineContest.
    const {
      _id,
      questionStatus,
      renderType = ContestRenderTypes.multiLine,
    } = options
    return this.read<{data: {multiLineContest: MultiLineContest}}>(
      ClientBackendService.Endpoints.multiLineContest(_id),
      {params: {questionStatus, renderType}},
    )
  }

  async getMultiLineQuestion(options: {
    contestId: string
    questionId: string
    questionStatus?: QuestionStatus
    signal?: AbortSignal
  }) {
    // The filter is named status here, while getMultiLineContest sends it as questionStatus. The
    // signal goes beside params, not inside, so that it reaches the networking client as a request
    // option and not as part of the query.
    return this.read<{question: MinimalQuestion}>(
      ClientBackendService.Endpoints.multiLineQuestion(options),
      {
        params: {status: options.questionStatus},
        signal: options.signal,
      },
    )
  }

  async getMultiLineVerification({_id}: {_id: string}) {
    return this.read<{questions: VerificationQuestion[]}>(
      ClientBackendService.Endpoints.multiLineVerification(_id),
    )
  }

  /**
   * Both the contest id and the advertisement are optional in the answer, so callers must cope
   * with a lobby that has neither.
   */
  async getPickEmLobby({contestStatuses}: {contestStatuses: ContestStatus[]}) {
    return this.read<{
      data: {
        contestId?: string
        contestAdvertisement?: ContestAdvertisement
      }
    }>(ClientBackendService.Endpoints.pickEmLobby, {params: {contestStatuses}})
  }

  async getEntryRest(ids: {contestId: string; entryId: string}) {
    return this.read<{entry: FantasyEntry}>(
      ClientBackendService.Endpoints.entry(ids),
    )
  }

  /**
   * The defaults step in only for undefined. An explicit empty list is passed on as it is and does
   * not fall back to the default statuses or entry types.
   */
  async getLiveEntries({
    userId,
    statuses = liveEntryStatuses,
    entryTypes = defaultEntryTypes,
  }: {
    userId: string
    statuses?: readonly EntryStatus[]
    entryTypes?: readonly EntryTypes[]
  }) {
    return this.read<{entries: FantasyEntry[]}>(
      ClientBackendService.Endpoints.liveEntries({userId}),
      {params: {statuses, entryTypes}},
    )
  }

  async getEntryHistoryRest({
    userId,
    entryTypes,
    page,
    count,
  }: {
    userId: string
    /** Without any the server finds none. */
    entryTypes: readonly EntryTypes[]
    page?: number
    count?: number
  }) {
    return this.read<EntryHistory>(
      ClientBackendService.Endpoints.entryHistory({userId}),
      {params: {entryTypes, page, count}},
    )
  }

  async getFTPEntryHistoryRest({userId}: {userId: string}) {
    return this.read<{entries: FantasyEntry[]}>(
      ClientBackendService.Endpoints.entryHistoryFTP({userId}),
    )
  }

  async getRecentWins() {
    return this.read<{entries?: FantasyEntry[]}>(
      ClientBackendService.Endpoints.recentWins,
    )
  }

  async getRecentSpins() {
    return this.read<{entries?: FantasyEntry[]; contest?: RecentSpinsContest}>(
      ClientBackendService.Endpoints.recentSpins,
    )
  }

  async getLobbyData(variables: {
    contestStatuses: ContestStatus[]
    userId?: string
  }) {
    // imageType comes after the spread so that it wins over any property of the same name in
    // variables.
    return this.query<LobbyData>(lobbyData, {
      ...variables,
      imageType: ContestLobbyImageType.wide,
    })
  }

  /**
   * Unlike the other two lobby reads, this one requires a userId.
   */
  async getSectionedLobbyData(variables: {
    contestStatuses: ContestStatus[]
    userId: string
    groupId?: string
  }) {
    return this.query<SectionedLobbyData>(lobbySections, variables)
  }

  async getSingleContestLobby(variables: {
    contestStatuses: ContestStatus[]
    userId?: string
  }) {
    return this.query<SingleContestLobbyData>(singleContestLobby, variables)
  }

  /**
   * sort is taken out with a default and put back after the spread. An explicit sort: undefined
   * therefore still becomes descending, which a default placed before the spread would not
   * achieve.
   */
  async getTransactionHistory({
    sort = Sorting.DESCENDING,
    ...variables
  }: {
    userId: string
    page?: number
    count?: number
    sort?: Sorting
  }) {
    return this.query<TransactionHistoryData>(transactionHistory, {
      ...variables,
      sort,
    })
  }

  async getDepositDataForUser({userId}: {userId: string}) {
    return this.query<DepositData>(depositFunds, {userId})
  }

  async getWalletAndRestrictions({userId}: {userId: string}) {
    return this.query<WalletAndRestrictionsData>(userWallet, {userId})
  }

  async getUserBalance({userId}: {userId: string}) {
    return this.query<BalanceData>(userBalance, {userId})
  }

  async getResponsibleGamingLimits({userId}: {userId: string}) {
    return this.query<GamingLimitsData>(responsibleGaming, {userId})
  }

  async getEvergreenContest({
    contestId,
    questionStatuses,
    renderType,
  }: {
    contestId: string
    questionStatuses: QuestionStatus[]
    isAdmin?: boolean
    renderType?: ContestRenderTypes
  }) {
    const variables = {id: contestId, questionStatuses}
    // Each edition's document is chosen together with the variables it declares. The global
    // document knows only $id and $questionStatuses, so the section type and renderType go to the
    // default one alone. Keep each pair in step when a variable is added. Both are read as
    // EvergreenContestData, so that type has to suit either answer.
    const request = Product.select({
      global: {document: evergreenContestByStatus, variables},
      default: {
        document: evergreenContest,
        variables: {
          ...variables,
          overUnderSectionType: OverUnderSectionTypes.playerGrouping,
          renderType,
        },
      },
    })
    return this.query<EvergreenContestData>(request.document, request.variables)
  }

  async getLongRunningQuestions({
    contestId,
    questionStatuses,
  }: {
    contestId: string
    questionStatuses: QuestionStatus[]
  }) {
    // The document calls the contest $id, so contestId is renamed on the way; getSquadContest does
    // the same.
    return this.query<LongRunningQuestionsData>(longRunningQuestions, {
      id: contestId,
      questionStatuses,
    })
  }

  /**
   * Takes id directly, under the document's own variable name. The game score read below answers
   * under the same pickEmContest field but selects other question fields.
   */
  async getMultiSportContest(variables: {id: string; groupId?: string}) {
    return this.query<MultiSportContestData>(pickEmContest, variables)
  }

  async getGameScoreContest(variables: {id: string; groupId?: string}) {
    return this.query<GameScoreContestData>(gameScoreContest, variables)
  }

  async getContestLeaderboard(variables: LeaderboardRead) {
    return this.query<LeaderboardData>(leaderboard, variables)
  }

  /**
   * Reads one score group instead of the whole board; score says which, and the remaining
   * variables are those of getContestLeaderboard.
   */
  async getContestLeaderboardScoreGroup(
    variables: LeaderboardRead & {score: number},
  ) {
    return this.query<LeaderboardScoreGroupData>(
      leaderboardScoreGroup,
      variables,
    )
  }

  async getSquadContest({
    contestId,
    questionStatuses,
  }: {
    contestId: string
    questionStatuses: QuestionStatus[]
  }) {
    return this.query<SquadContestData>(squadContest, {
      id: contestId,
      questionStatuses,
    })
  }

  /**
   * Takes a finished request, with operation name, text and variables. The document-based methods
   * above arrive here through query, so a change to the URL or transport affects them all.
   */
  async graphqlQuery<T>(data: GraphQLRequest): Promise<T> {
    return this.networkingService.graphQL<T>({
      url: this.baseURL + ClientBackendService.Endpoints.graphQL,
      data,
    })
  }

  /**
   * T is not derived from the document, so a wrong pairing still compiles. When a selection
   * changes, change the data type beside it too.
   */
  private query<T>(
    document: Document,
    variables: Record<string, unknown>,
  ): Promise<T> {
    return this.graphqlQuery({...document, variables})
  }

  /**
   * The url is set here and the options type has no such field, so callers choose only the
   * endpoint, params and signal. As with query, T is taken on trust.
   */
  private read<T>(
    endpoint: string,
    options: {
      params?: Record<string, unknown>
      signal?: AbortSignal
    } = {},
  ): Promise<T> {
    return this.networkingService.get({
      url: this.baseURL + endpoint,
      ...options,
    })
  }
}
