/*
 * Turns contest, question, entry and pricing calls into HTTP requests. Each method takes its
 * address from Endpoints, shapes the query or body, and returns the promise of networkingService,
 * so failures are left to the caller. Nothing is remembered between calls. The two limit setters
 * look up the signed-in user themselves, while getMaxEntryFee is told which user to ask for. The
 * pricing methods work on one group at a time and accept an abort signal, so that a caller can
 * drop a quote once the picks have changed.
 */
import type {ContestViews} from '@dfs/enums/contests'
import type {EntryStatus, PickEmPrizeTypes} from '@dfs/enums/entries'
import type {QuestionStatus, TrackingStatus} from '@dfs/enums/questions'
import {networkingService} from '@dfs/networking'
import type {
  FantasyChoice,
  FantasyContest,
  FantasyEntry,
  FantasyQuestion,
} from '@dfs/store/records'
import type {SubmittedWheelsEntry} from '@dfs/wheels/wheelSpin'
import {path} from '@platform/http/path'
import type Decimal from 'decimal.js'
import {centsText} from './centsText'
import {getUserId} from './signedInUser'

/** By question id: what the player picked. */
export type Selections = Record<string, Record<string, unknown>>

export type SquadThreshold = {
  tier: number
  multiplier: number
  start: number
  end?: number
}

export type PayoutRow = {
  correctAnswers: number
  eligibleAnswers: number
  multiplier: number
  exceededMaxMultiplier?: boolean
}

type PayoutRows = Record<string, PayoutRow>

/** By group id: what the picks pay, for each prize type. */
export type PrizesPerGroup = Record<
  string,
  {
    default?: PayoutRows
    flex?: PayoutRows
    /**
     * A list, unlike its two neighbours: each boost carries its own full set of payout rows.
     */
    wheels?: {boost: number; prizes: PayoutRows}[]
  }
>

export type CreatedEntry = FantasyEntry &
  Pick<SubmittedWheelsEntry<unknown, unknown>, 'prizeData'> & {
    audit?: {isFirstEntry?: boolean}
  }

/** As the server tells how far it has come with a new entry. */
export type PendingEntry = CreatedEntry & {entryStatus: EntryStatus}

type QuestionIds = {contestId: string; questionId: string}

/**
 * Meant to carry one of the two; statusChange decides which is sent when both are there.
 */
type StatusChange = {
  newStatus?: QuestionStatus
  newTrackingStatus?: TrackingStatus
}

/**
 * What the pricing calls share. They take a single groupId and wrap it in a list, since the server
 * expects groupIds.
 */
type Quote = {
  contestId: string
  groupId: string
  selections: Selections
  signal?: AbortSignal
}

type PricedQuote = Quote & {prizeType: PickEmPrizeTypes}

/**
 * Sends one field at most. {newStatus: a, newTrackingStatus: b} becomes {newStatus: a} and the
 * tracking status is dropped; it goes out only when newStatus is absent.
 */
const statusChange = ({newStatus, newTrackingStatus}: StatusChange) =>
  newStatus ? {newStatus} : {newTrackingStatus}

/**
 * The base of the two bulk addresses only. Reading questions goes through a different API version,
 * so the two must not be merged.
 */
const pathToQuestions = (contestId: string) =>
  path`/api/v1/contests/${contestId}/questions`
const pathToQuestion = ({contestId, questionId}: QuestionIds) =>
  path`/api/v3/contests/${contestId}/questions/${questionId}`

export class ContestService {
  /**
   * The API version belongs to each operation: creating an entry is v5, editing it v4 and reading
   * a pending one v1. Changing one address does not call for changing its neighbours.
   */
  static readonly Endpoints = {
    globalWeeklyEntryLimit: (userId: string | null | undefined) =>
      path`/api/v1/contests/users/${userId}/global-weekly-entry-limit`,
    globalEntryFeeLimit: (userId: string | null | undefined) =>
      path`/api/v1/contests/users/${userId}/global-entry-fee-limit`,
    question: pathToQuestion,
    // The suffix is added outside the path tag because it is fixed text; the ids have already gone
    // through the tag in pathToQuestion.
    questionStatus: (ids: QuestionIds) => `${pathToQuestion(ids)}/status`,
    bulkPatch: (contestId: string) =>
      `${pathToQuestions(contestId)}/bulk-patch`,
    bulkStatusChange: (contestId: string) =>
      `${pathToQuestions(contestId)}/bulk-status-change`,
    createEntry: (contestId: string) =>
      path`/api/v5/contests/${contestId}/entries`,
    editEntry: (contestId: string, entryId: string) =>
      path`/api/v4/contests/${contestId}/entries/${entryId}`,
    pendingEntry: (contestId: string, entryId: string) =>
      path`/api/v1/contests/${contestId}/entries/${entryId}`,
    questions: (contestId: string) =>
      path`/api/v2/contests/${contestId}/questions`,
    choices: (contestId: string) => path`/api/v2/contests/${contestId}/choices`,
    contest: (contestId: string) => path`/api/v2/contests/${contestId}`,
    refresh: '/api/v1/sportdata/refresh/data',
    deleteQuestion: ({contestId, questionId}: QuestionIds) =>
      path`/api/v2/contests/${contestId}/questions/${questionId}`,
    maxEntryFee: (contestId: string, userId: string) =>
      path`/api/v1/contests/${contestId}/restrictions/users/${userId}/max-entry-fee`,
    thresholds: (contestId: string) =>
      path`/api/v1/contests/${contestId}/entries/thresholds`,
    paytables: (contestId: string, prizeType: string) =>
      path`/api/v1/contests/${contestId}/prizeTypes/${prizeType}/entries/paytables`,
    prizes: (contestId: string) =>
      path`/api/v1/contests/${contestId}/entries/prizes`,
  }

  private readonly networkingService = networkingService

  async setGlobalWeeklyEntryLimit({limit}: {limit: number | null}) {
    // The user id is read at the moment of the call, so the limit lands on whoever is signed in
    // then. A null limit is still sent as a field of the body.
    return this.networkingService.post<unknown>({
      url: ContestService.Endpoints.globalWeeklyEntryLimit(getUserId()),
      data: {limit},
    })
  }

  /** Whole cents; null lifts the limit. */
  async setEntryFeeLimitForUser({limit}: {limit: number | null}) {
    return this.networkingService.post<unknown>({
      url: ContestService.Endpoints.globalEntryFeeLimit(getUserId()),
      data: {limit},
    })
  }

  async setQuestionStatus({
    contestId,
    questionId,
    ...change
  }: QuestionIds & StatusChange) {
    // The rest pattern has split the ids from the status fields, so the ids appear in the address
    // and not in the body.
    return this.networkingService.patch<unknown>({
      url: ContestService.Endpoints.questionStatus({contestId, questionId}),
      data: statusChange(change),
    })
  }

  async updateQuestion({
    contestId,
    questionId,
    questionUpdate,
  }: QuestionIds & {questionUpdate: Record<string, unknown>}) {
    // The update is passed on as given: the caller decides which fields the patch touches.
    return this.networkingService.patch<unknown>({
      url: ContestService.Endpoints.question({contestId, questionId}),
      data: questionUpdate,
    })
  }

  async bulkUpdateQuestions({
    contestId,
    groupIdentifier,
    lockBehavior,
  }: {
    contestId: string
    groupIdentifier: string
    lockBehavior: Record<string, unknown>
  }) {
    // The group is picked by a query parameter, not by the address or the body, so the contest id
    // alone does not say which questions change.
    return this.networkingService.patch<unknown>({
      url: ContestService.Endpoints.bulkPatch(contestId),
      params: {questionGroupIdentifier: groupIdentifier},
      data: {lockBehavior},
    })
  }

  async bulkSetQuestionStatus({
    contestId,
    groupIdentifier,
    ...change
  }: {contestId: string; groupIdentifier: string} & StatusChange) {
    return this.networkingService.patch<unknown>({
      url: ContestService.Endpoints.bulkStatusChange(contestId),
      params: {questionGroupIdentifier: groupIdentifier},
      data: statusChange(change),
    })
  }

  /** A paid entry. The server books the fee before it answers. */
  async createContestEntry({
    contestId,
    selections,
    groupIds,
    entryFee,
    xpointToken,
    prizeType,
    prizesPerGroup,
    thresholds,
    rewardId,
  }: {
    contestId: string
    selections: Selections
    groupIds: string[]
    /** Cents. */
    entryFee: Decimal.Value
    /**
     * Travels as the xpoint header and stays out of the body.
     */
    xpointToken: string
    prizeType: PickEmPrizeTypes
    prizesPerGroup?: PrizesPerGroup
    thresholds?: SquadThreshold[]
    rewardId?: string
  }) {
    // Optional parts are spread in only when present, so an absent one leaves no key behind.
    // Thresholds are filed under the first group alone: groupIds ['g1'] with thresholds T gives
    // thresholdsPerGroup {g1: T}. The list must therefore have a first id whenever thresholds are
    // passed, and further groups get none. A single rewardId is wrapped as walletDetails
    // {rewardIds: [rewardId]}.
    return this.networkingService.post<{createdEntry: CreatedEntry}>({
      url: ContestService.Endpoints.createEntry(contestId),
      headers: {xpoint: xpointToken},
      data: {
        groupIds,
        selections,
        entryFee: centsText(entryFee),
        prizeType,
        ...(prizesPerGroup && {prizesPerGroup}),
        ...(thresholds && {
          thresholdsPerGroup: {[String(groupIds[0])]: thresholds},
        }),
        ...(rewardId && {walletDetails: {rewardIds: [rewardId]}}),
      },
    })
  }

  async createPickEmContestEntry({
    contestId,
    selections,
    groupIds,
  }: {
    contestId: string
    selections: Selections
    groupIds: string[]
  }) {
    // Posts to the same address as a paid entry. What sets it apart is the body, which has no fee,
    // prize type or reward, and the missing xpoint header.
    return this.networkingService.post<{createdEntry: CreatedEntry}>({
      url: ContestService.Endpoints.createEntry(contestId),
      data: {groupIds, selections},
    })
  }

  async editPickEmContestEntry({
    contestId,
    entryId,
    selections,
  }: {
    contestId: string
    entryId: string
    selections: Selections
  }) {
    // Only the picks can be changed this way; the groups are not part of the request.
    return this.networkingService.patch<unknown>({
      url: ContestService.Endpoints.editEntry(contestId, entryId),
      data: {selections},
    })
  }

  async getPendingEntry({
    contestId,
    entryId,
  }: {
    contestId: string
    entryId: string
  }) {
    // Asks once and does not wait for the entry to settle, so repeating the call is up to the
    // caller. The entry comes under the key entry here, but under createdEntry when it is created.
    return this.networkingService.get<{entry: PendingEntry}>({
      url: ContestService.Endpoints.pendingEntry(contestId, entryId),
    })
  }

  async getQuestions({
    contestId,
    questionIds,
    view,
  }: {
    contestId: string
    questionIds: string[]
    view?: ContestViews
  }) {
    // The ids go as one comma-separated parameter: ['q1', 'q2'] is sent as 'q1,q2'. An empty list
    // still sends the request, with an empty text.
    return this.networkingService.get<{questions: FantasyQuestion[]}>({
      url: ContestService.Endpoints.questions(contestId),
      params: {questionIds: questionIds.join(','), view},
    })
  }

  async getChoices({
    contestId,
    choiceIds,
    view,
  }: {
    contestId: string
    choiceIds: string[]
    view?: ContestViews
  }) {
    // Joins the ids with commas as getQuestions does, so an id must not contain a comma itself.
    return this.networkingService.get<{choices: FantasyChoice[]}>({
      url: ContestService.Endpoints.choices(contestId),
      params: {choiceIds: choiceIds.join(','), view},
    })
  }

  async getContest({contestId}: {contestId: string}) {
    return this.networkingService.get<FantasyContest>({
      url: ContestService.Endpoints.contest(contestId),
    })
  }

  async executeRefreshTask({
    league,
    forceRefresh,
  }: {
    league: string
    forceRefresh?: boolean
  }) {
    // The source and the data flow are fixed; a caller chooses just the league and whether to
    // force the refresh. Everything goes in the query and there is no body.
    return this.networkingService.post<unknown>({
      url: ContestService.Endpoints.refresh,
      params: {
        dataSource: 'sportradar',
        league,
        dataFlow: 'tracking',
        forceRefresh,
      },
    })
  }

  async deleteQuestion(ids: QuestionIds) {
    // Deleting uses the v2 address of a question, whereas updateQuestion and setQuestionStatus use
    // v3.
    return this.networkingService.delete<unknown>({
      url: ContestService.Endpoints.deleteQuestion(ids),
    })
  }

  async getMaxEntryFee({
    contestId,
    userId,
    groupId,
    prizeType,
    selections,
    prizesPerGroup,
    signal,
  }: PricedQuote & {userId: string; prizesPerGroup?: PrizesPerGroup}) {
    // A post although it only asks a question, because the picks travel in the body. If the caller
    // has prizesPerGroup at hand, they go along to be taken into account.
    return this.networkingService.post<{maxEntryFee: number}>({
      url: ContestService.Endpoints.maxEntryFee(contestId, userId),
      data: {
        groupIds: [groupId],
        prizeType,
        selections,
        ...(prizesPerGroup && {prizesPerGroup}),
      },
      signal,
    })
  }

  async getSquadEntryThresholds({
    contestId,
    groupId,
    prizeType,
    selections,
    signal,
  }: PricedQuote) {
    // The answer is a record keyed by group id, so the caller has to look up the group it asked
    // for.
    return this.networkingService.post<{
      thresholdsPerGroup: Record<string, SquadThreshold[]>
    }>({
      url: ContestService.Endpoints.thresholds(contestId),
      data: {groupIds: [groupId], prizeType, selections},
      signal,
    })
  }

  async getEvergreenEntryPaytables({
    contestId,
    groupId,
    prizeType,
    selections,
    signal,
  }: PricedQuote) {
    // The prize type is part of the address here and is left out of the body, unlike in
    // getSquadEntryThresholds.
    return this.networkingService.post<unknown>({
      url: ContestService.Endpoints.paytables(contestId, prizeType),
      data: {groupIds: [groupId], selections},
      signal,
    })
  }

  async getMultiLineMultipliers({
    contestId,
    groupId,
    selections,
    signal,
    prizeType,
    getApplicableWallets,
    rewardId,
  }: Quote & {
    prizeType?: PickEmPrizeTypes
    getApplicableWallets?: boolean
    rewardId?: string
  }) {
    // Three cases: a rewardId names the one reward to use and wins over the flag; without it,
    // getApplicableWallets true asks for the wallets that apply; with neither, wallet is falsy and
    // adds nothing below.
    const wallet = rewardId
      ? {walletDetails: {rewardIds: [rewardId]}}
      : getApplicableWallets && {getApplicableWallets}
    // Asking with a wallet also asks for the highest fee per prize type: rewardId 'r1' adds
    // getMaxEntryFeePerPrizeType true and walletDetails {rewardIds: ['r1']}. Without prizeType the
    // body names none, and the correlation factors in the answer may lack some types.
    return this.networkingService.post<{
      prizesPerGroup: PrizesPerGroup
      correlationFactorPerPrizeType: {[PrizeType in PickEmPrizeTypes]?: number}
    }>({
      url: ContestService.Endpoints.prizes(contestId),
      data: {
        groupIds: [groupId],
        selections,
        ...(prizeType && {prizeType}),
        ...(wallet && {getMaxEntryFeePerPrizeType: true, ...wallet}),
      },
      signal,
    })
  }
}
