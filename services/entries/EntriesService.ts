/*
 * Builds the requests for a player's entries and sends them through the networking service. Reads
 * put their filters in the query, except the search by groups, which posts its ids. Writing has
 * three ways: submitPicks creates an entry, while editEntry and submitWagers need the id of an
 * existing one. All three send the selections along with event info made from the client session
 * id. No entry is kept here, so a caller has to hold on to what comes back.
 */
import {path} from '@platform/http/path'
import {RestService, type Versioned} from '@services/networking/RestService'
import {eventInfo} from '@services/shared/eventInfo'
import {lists, nonEmpty} from '@services/shared/ParamUtils'
import type {GolfEntry, Odds, Pass} from '@services/shared/records'
import isNil from 'lodash/isNil'

type OfContest = Versioned & {contestId: string}

/** One wager to place; the stake is in cents. */
export type Selection = {
  choiceId: string
  questionId: string
  /**
   * A whole number of cents: 250 stakes 2.50.
   */
  amountRisked: number
  odds?: Odds
}

type Submission = OfContest & {
  selections: Selection[]
  clientSessionId?: string | null
}

/**
 * The builders take plain strings by position, so the compiler won't notice a contestId and an
 * entryId that were swapped.
 */
const ENDPOINTS = {
  ENTRIES: (version: string, contestId: string) =>
    path`/api/${version}/contests/${contestId}/entries`,
  ENTRY: (version: string, contestId: string, entryId: string) =>
    path`/api/${version}/contests/${contestId}/entries/${entryId}`,
  CONTEST_USER_ENTRIES: (version: string, contestId: string, userId: string) =>
    path`/api/${version}/contests/${contestId}/entries/users/${userId}`,
  CONTEST_GROUP_ENTRIES: (version: string, contestId: string) =>
    path`/api/${version}/contests/${contestId}/groups/entries/bulk_search`,
  // The only address here without a contest: it spans a user's entries across contests.
  USER_ENTRIES: (version: string, userId: string) =>
    path`/api/${version}/contests/entries/users/${userId}`,
  WAGERS: (version: string, contestId: string, entryId: string) =>
    path`/api/${version}/contests/${contestId}/entries/${entryId}/wagers`,
}

/**
 * Named by operation rather than by address: ENTRY and EDIT_PICKS go to the same path, but reading
 * uses v1 and editing v4.
 */
const DEFAULT_VERSIONS = {
  ENTRY: 'v1',
  CONTEST_USER_ENTRIES: 'v2',
  CONTEST_GROUP_ENTRIES: 'v1',
  USER_ENTRIES: 'v1',
  SUBMIT_PICKS: 'v4',
  EDIT_PICKS: 'v4',
  SUBMIT_WAGERS: 'v1',
} as const

/** Reads entries, and places wagers with or without one. */
export class EntriesService extends RestService {
  static readonly ENDPOINTS = ENDPOINTS
  static readonly DEFAULT_VERSIONS = DEFAULT_VERSIONS

  async getEntry({
    entryId,
    contestId,
    pass,
    view,
    apiVersion,
  }: OfContest & {entryId: string; pass?: Pass; view?: string}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.ENTRY
    return this.networkingManager.get<{entry: GolfEntry}>({
      url: ENDPOINTS.ENTRY(version, contestId, entryId),
      params: nonEmpty({pass, view}),
    })
  }

  /**
   * Limited to one contest and one status; getUserEntries looks across contests and takes several
   * statuses.
   */
  async getContestUserEntries({
    userId,
    contestId,
    status,
    pass,
    view,
    apiVersion,
  }: OfContest & {
    userId: string
    status?: string
    pass?: Pass
    view?: string
  }) {
    const version = apiVersion ?? DEFAULT_VERSIONS.CONTEST_USER_ENTRIES
    return this.networkingManager.get<{entries: GolfEntry[]}>({
      url: ENDPOINTS.CONTEST_USER_ENTRIES(version, contestId, userId),
      params: nonEmpty({status, pass, view}),
    })
  }

  async getUserEntries({
    userId,
    view,
    pass,
    statuses,
    contestIds,
    scope,
    entryTypes,
    apiVersion,
  }: Versioned & {
    userId: string
    view?: string
    pass?: Pass
    statuses?: string[]
    contestIds?: string[]
    scope?: string
    entryTypes?: string[]
  }) {
    const version = apiVersion ?? DEFAULT_VERSIONS.USER_ENTRIES
    // Single values and arrays go through different helpers before they're merged into one query.
    return this.networkingManager.get({
      url: ENDPOINTS.USER_ENTRIES(version, userId),
      params: {
        ...nonEmpty({view, pass, scope}),
        ...lists({statuses, contestIds, entryTypes}),
      },
    })
  }

  /** A read, though it posts: the ids may be many. */
  getContestEntriesByGroups({
    apiVersion,
    contestId,
    groupIds,
    view,
  }: OfContest & {groupIds: string[]; view?: string | null}) {
    // This method isn't async, so both checks throw at once instead of returning a rejected
    // promise; a caller that only chains a catch won't see them.
    if (isNil(contestId)) {
      throw new Error(
        'EntryService.getContestEntriesByGroups: A contestId must be provided.',
      )
    }
    if (isNil(groupIds)) {
      throw new Error(
        'EntryService.getContestEntriesByGroups: An array of groupIds must be provided.',
      )
    }
    const version = apiVersion ?? DEFAULT_VERSIONS.CONTEST_GROUP_ENTRIES
    const url = ENDPOINTS.CONTEST_GROUP_ENTRIES(version, contestId)
    // The body holds the ids, so view is added to the address by hand and escaped: 'a b' becomes
    // ?view=a%20b. Null or undefined adds nothing, while an empty string gives ?view= with no
    // value. An empty groupIds array is still sent as such.
    return this.networkingManager.post<{entries: GolfEntry[]}>({
      url: isNil(view) ? url : `${url}?view=${encodeURIComponent(view)}`,
      data: Array.isArray(groupIds) ? {groupIds} : {},
    })
  }

  /** Opens an entry with its first wagers. */
  async submitPicks({
    contestId,
    selections,
    groupIds,
    clientSessionId,
    apiVersion,
  }: Submission & {groupIds: string[]}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.SUBMIT_PICKS
    // Posts to the contest's list of entries, as there is no entry id yet. The answer holds the
    // created entry, which later edits and wagers have to name.
    return this.networkingManager.post<{createdEntry: GolfEntry}>({
      url: ENDPOINTS.ENTRIES(version, contestId),
      data: {selections, eventInfo: eventInfo(clientSessionId), groupIds},
    })
  }

  async editEntry({
    contestId,
    selections,
    entryId,
    clientSessionId,
    seatData,
    apiVersion,
  }: Submission & {entryId: string; seatData?: unknown}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.EDIT_PICKS
    // Patches the address that getEntry reads. Seat data is nested as extendedFields.seatData;
    // without it the extendedFields key is left out altogether, since spreading undefined adds
    // nothing.
    return this.networkingManager.patch({
      url: ENDPOINTS.ENTRY(version, contestId, entryId),
      data: {
        selections,
        eventInfo: eventInfo(clientSessionId),
        ...(seatData ? {extendedFields: {seatData}} : undefined),
      },
    })
  }

  /** Adds wagers to an entry. */
  async submitWagers({
    entryId,
    contestId,
    selections,
    clientSessionId,
    apiVersion,
  }: Submission & {entryId: string}) {
    const version = apiVersion ?? DEFAULT_VERSIONS.SUBMIT_WAGERS
    // Posts to the wagers below the entry, such as /api/v1/contests/c1/entries/e1/wagers, and gets
    // the updated entry back. Unlike submitPicks it sends no groupIds.
    return this.networkingManager.post<{updatedEntry: GolfEntry}>({
      url: ENDPOINTS.WAGERS(version, contestId, entryId),
      data: {selections, eventInfo: eventInfo(clientSessionId)},
    })
  }
}
