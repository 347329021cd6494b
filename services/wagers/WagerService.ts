/*
 * Builds the addresses under which wagers of a contest are read and fetches them through the
 * inherited networkingManager. What is asked for, paging included, goes into the path and not into
 * query parameters. The helpers group, paged and members write the pieces that addresses share,
 * and ENDPOINTS joins them. Each request method hands its whole argument to its endpoint;
 * getPendingWagersForUser and getCompletedWagers check it with required first.
 */
import {path} from '@platform/http/path'
import {RestService} from '@services/networking/RestService'
import type {Pass, Wager} from '@services/shared/records'
import type {Paged} from '@services/shared/results'
import isNil from 'lodash/isNil'

/** Pages count from 1. */
export type Page = {page: number; count: number}

export type OfEntry = {contestId: string; entryId: string}
export type OfGroup = {contestId: string; groupId: string}
export type OfPlayer = OfGroup & {userId: string}
/** Without user ids the wagers of every member are asked for. */
export type OfMembers = OfGroup & {pass: Pass; userIds?: string[] | null}

export type WagerGrouping = {
  questionId: string
  topWagers: Wager[]
  hasMoreWagers?: boolean
}

/**
 * Start of the addresses within one group: contest 'c1' and group 'g2' give
 * /api/v1/wagers/contests/c1/groups/g2.
 */
const group = ({contestId, groupId}: OfGroup) =>
  path`/api/v1/wagers/contests/${contestId}/groups/${groupId}`

/**
 * Page 2 with a count of 10 gives /p/page/2/count/10.
 */
const paged = ({page, count}: Page) => path`/p/page/${page}/count/${count}`

/**
 * Brings its own slash, so it can be left out without a trace: null, undefined and an empty list
 * all give an empty text.
 */
const members = (userIds: string[] | null | undefined) =>
  Array.isArray(userIds) && userIds.length > 0 ? path`/${userIds}` : ''

/** Reads placed wagers; they are placed with the entries. */
export class WagerService extends RestService {
  static readonly ENDPOINTS = {
    ENTRY: ({contestId, entryId, ...page}: OfEntry & Page) =>
      path`/api/v1/wagers/contests/${contestId}/entries/${entryId}` +
      paged(page),
    // The userIds part stays even without ids, and the address then ends in
    // /userIds/groupings.json. QUESTION differs here.
    GROUPED: ({pass, userIds, ...asked}: OfMembers & Page) =>
      group(asked) +
      path`/passes/${pass}` +
      `${paged(asked)}/userIds${members(userIds)}/groupings.json`,
    QUESTION: ({
      questionId,
      pass,
      userIds,
      ...asked
    }: OfMembers & Page & {questionId: string}) => {
      // Without ids this is empty, and the && below then drops the word userIds as well: page 1 of
      // 10 ends in /p/page/1/count/10/wagers.json.
      const ids = members(userIds)
      return (
        group(asked) +
        path`/questions/${questionId}/passes/${pass}` +
        `${paged(asked)}${ids && `/userIds${ids}`}/wagers.json`
      )
    },
    SINCE_PASS: ({userId, pass, ...asked}: OfPlayer & {pass: Pass}) =>
      group(asked) + path`/users/${userId}/createdSincePass/${pass}`,
    PENDING: ({userId, ...asked}: OfPlayer) =>
      group(asked) + path`/users/${userId}/pending`,
    // The pass comes before the page, and completed.json closes the address.
    COMPLETED: ({userId, pass, ...asked}: OfPlayer & Page & {pass: Pass}) =>
      group(asked) +
      path`/users/${userId}/passes/${pass}` +
      `${paged(asked)}/completed.json`,
  }

  async getWagersForEntry(asked: OfEntry & Page) {
    return this.networkingManager.get<Paged<{wagers: Wager[]}>>({
      url: WagerService.ENDPOINTS.ENTRY(asked),
    })
  }

  async getGroupedWagers(asked: OfMembers & Page) {
    return this.networkingManager.get<Paged<{wagerGroupings: WagerGrouping[]}>>(
      {url: WagerService.ENDPOINTS.GROUPED(asked)},
    )
  }

  async getWagersForQuestion(asked: OfMembers & Page & {questionId: string}) {
    return this.networkingManager.get<Paged<{wagers: Wager[]}>>({
      url: WagerService.ENDPOINTS.QUESTION(asked),
    })
  }

  /** The pass is "none" while the contest has completed none. */
  async getWagersSincePass(asked: OfPlayer & {pass: Pass}) {
    return this.networkingManager.get<{wagers: Wager[]}>({
      url: WagerService.ENDPOINTS.SINCE_PASS(asked),
    })
  }

  async getPendingWagersForUser(asked: OfPlayer) {
    const {contestId, groupId, userId} = asked
    // The values are passed by name so that the error can say which one is missing. The promise
    // rejects before an address with a gap in it is built.
    required('getPendingWagersForUser', {contestId, groupId, userId})
    return this.networkingManager.get<{wagers: Wager[]}>({
      url: WagerService.ENDPOINTS.PENDING(asked),
    })
  }

  async getCompletedWagers(asked: OfPlayer & Page & {pass: Pass}) {
    const {contestId, groupId, userId, pass, page, count} = asked
    // Page and count are checked as well, since a caller that skips WagerManager gets no defaults.
    required('getCompletedWagers', {
      contestId,
      groupId,
      userId,
      pass,
      page,
      count,
    })
    return this.networkingManager.get<Paged<{wagers: Wager[]}>>({
      url: WagerService.ENDPOINTS.COMPLETED(asked),
    })
  }
}

/**
 * Throws for the first value, in the order given, that is null, undefined or an empty text; 0
 * passes. A missing groupId gives 'WagerService.getCompletedWagers: A groupId parameter is
 * required'.
 */
function required(operation: string, values: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(values)) {
    if (isNil(value) || value === '') {
      throw new Error(
        `WagerService.${operation}: A ${name} parameter is required`,
      )
    }
  }
}
