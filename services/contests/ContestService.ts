/*
 * Turns questions about contests into GET requests and hands back what the networking service
 * returns. A method takes the caller's apiVersion or else the default for its endpoint, has
 * ENDPOINTS build the path, and passes optional filters as query parameters. The methods for one
 * contest status all go through getContests, and getContestScoreboards goes through
 * getScoreboards, so a change to either reaches its callers. Nothing is cached or remembered here,
 * and failures aren't caught.
 */
import {RestService, type Versioned} from '@services/networking/RestService'
import {filled, lists} from '@services/shared/ParamUtils'
import type {
  GolfChoice,
  GolfContest,
  GolfContestLeaderboard,
  GolfQuestion,
  GolfScoreboard,
  Pass,
} from '@services/shared/records'
import type {Paged} from '@services/shared/results'
import {DEFAULT_VERSIONS, ENDPOINTS} from './endpoints'

type OfContest = Versioned & {contestId: string}
type Board = OfContest & {pass: Pass; type: string}

/**
 * Has no statuses on purpose of type: the methods that take it set the statuses themselves.
 */
type ContestsFilter = Versioned & {
  contestIds?: string[]
  labels?: string[]
  view?: string
}

/** Reads tournaments and what hangs off them. */
export class ContestService extends RestService {
  static readonly ENDPOINTS = ENDPOINTS
  static readonly DEFAULT_VERSIONS = DEFAULT_VERSIONS
  static readonly CONTEST_STATUSES = {
    UPCOMING: 'upcoming',
    ACTIVE: 'active',
    CLOSED: 'closed',
  } as const

  /**
   * The contest is part of the path, while view travels as a query parameter.
   */
  async getContest({contestId, view, apiVersion}: OfContest & {view?: string}) {
    return this.networkingManager.get<{contest: GolfContest}>({
      url: ENDPOINTS.CONTEST({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.CONTEST,
        contestId,
      }),
      params: filled({view}),
    })
  }

  /**
   * Unlike the methods for a fixed status, this one has no default argument, so it needs an
   * object, if only an empty one.
   */
  async getContests({
    statuses,
    contestIds,
    view,
    labels,
    apiVersion,
  }: ContestsFilter & {statuses?: string[]}) {
    return this.networkingManager.get<{contests: GolfContest[]}>({
      url: ENDPOINTS.CONTESTS({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.CONTESTS,
      }),
      params: {...lists({contestIds, statuses, labels}), ...filled({view})},
    })
  }

  getActiveContests(filter: ContestsFilter = {}) {
    const {ACTIVE} = ContestService.CONTEST_STATUSES
    // The status comes after the spread, so a statuses key that slipped in with the filter can't
    // replace it.
    return this.getContests({...filter, statuses: [ACTIVE]})
  }

  getClosedContests(filter: ContestsFilter = {}) {
    const {CLOSED} = ContestService.CONTEST_STATUSES
    return this.getContests({...filter, statuses: [CLOSED]})
  }

  getUpcomingContests(filter: ContestsFilter = {}) {
    const {UPCOMING} = ContestService.CONTEST_STATUSES
    return this.getContests({...filter, statuses: [UPCOMING]})
  }

  getAllContests(filter: ContestsFilter = {}) {
    // Names upcoming, active and closed outright instead of leaving the filter out. A status added
    // to CONTEST_STATUSES is asked for here without further change.
    const statuses = Object.values(ContestService.CONTEST_STATUSES)
    return this.getContests({...filter, statuses})
  }

  /**
   * A groupId of null or undefined asks for the board of the whole contest; an empty string still
   * counts as a group.
   */
  async getLeaderboard({
    groupId,
    apiVersion,
    ...board
  }: Board & {groupId?: string | null}) {
    // Shared by both addresses, so the board with a group and the one without have the same
    // default version, v3.
    const asked = {
      ...board,
      apiVersion: apiVersion ?? DEFAULT_VERSIONS.LEADERBOARD,
    }
    return this.networkingManager.get({
      url:
        groupId == null
          ? ENDPOINTS.LEADERBOARD(asked)
          : ENDPOINTS.LEADERBOARD_OF_GROUP({...asked, groupId}),
    })
  }

  /**
   * Here the group is required, and page and count become path segments, not query parameters.
   */
  async getLeaderboardPaginated({
    apiVersion,
    ...board
  }: Board & {groupId: string; page: number; count: number}) {
    return this.networkingManager.get<
      Paged<{leaderboard: GolfContestLeaderboard}>
    >({
      url: ENDPOINTS.LEADERBOARD_PAGINATED({
        ...board,
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.LEADERBOARD_PAGINATED,
      }),
    })
  }

  /** The players who share a score. */
  async getLeaderboardScoreGroup({
    groupId,
    apiVersion,
    ...board
  }: Board & {score: number; groupId?: string | null}) {
    // The version is chosen inside each branch because the defaults differ: v3 without a group, v4
    // with one. A version given by the caller applies to either.
    return this.networkingManager.get({
      url:
        groupId == null
          ? ENDPOINTS.LEADERBOARD_SCORE_GROUP({
              ...board,
              apiVersion:
                apiVersion ?? DEFAULT_VERSIONS.LEADERBOARD_SCORE_GROUP,
            })
          : ENDPOINTS.LEADERBOARD_GROUP_ID({
              ...board,
              groupId,
              apiVersion: apiVersion ?? DEFAULT_VERSIONS.LEADERBOARD_GROUP_ID,
            }),
    })
  }

  async getQuestions({
    contestId,
    questionIds,
    scope,
    labels,
    statuses,
    view,
    apiVersion,
  }: OfContest & {
    questionIds?: string[]
    scope?: string
    labels?: string[]
    statuses?: string[]
    view?: string
  }) {
    // The arrays go through lists and the single values through filled; together they make up one
    // query.
    return this.networkingManager.get<{questions: GolfQuestion[]}>({
      url: ENDPOINTS.QUESTIONS({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.QUESTIONS,
        contestId,
      }),
      params: {
        ...lists({questionIds, labels, statuses}),
        ...filled({scope, view}),
      },
    })
  }

  /**
   * Whatever is left after apiVersion goes straight to the address builder, so scope and view
   * become path segments here, whereas getQuestions sends them in the query. The answer brings the
   * question together with its choices.
   */
  async getQuestionWithJson({
    apiVersion,
    ...question
  }: OfContest & {
    questionId: string
    pass: Pass
    scope?: string
    view?: string
  }) {
    return this.networkingManager.get<{
      question: GolfQuestion
      choices: GolfChoice[]
    }>({
      url: ENDPOINTS.QUESTIONS_JSON({
        ...question,
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.QUESTIONS_JSON,
      }),
    })
  }

  /**
   * Without choiceIds the request isn't narrowed to particular choices of the contest.
   */
  async getChoices({
    contestId,
    choiceIds,
    view,
    apiVersion,
  }: OfContest & {choiceIds?: string[]; view?: string}) {
    return this.networkingManager.get<{choices: GolfChoice[]}>({
      url: ENDPOINTS.CHOICES({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.CHOICES,
        contestId,
      }),
      params: {...lists({choiceIds}), ...filled({view})},
    })
  }

  async getScoreboards({
    contestId,
    pass,
    apiVersion,
  }: OfContest & {pass: Pass}) {
    return this.networkingManager.get<{scoreboards: GolfScoreboard[]}>({
      url: ENDPOINTS.SCOREBOARDS({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.SCOREBOARDS,
        contestId,
        pass,
      }),
    })
  }

  /**
   * Asks the same address as getScoreboards and differs only in its default version. Both are v1
   * now, so the two send the same request until one default changes.
   */
  getContestScoreboards({apiVersion, ...asked}: OfContest & {pass: Pass}) {
    return this.getScoreboards({
      ...asked,
      apiVersion: apiVersion ?? DEFAULT_VERSIONS.CONTEST_SCOREBOARDS,
    })
  }

  /**
   * Goes by game, not by contest, yet borrows the default version of SCOREBOARDS; raising that one
   * moves this request too.
   */
  async getScoreboard({gameId, apiVersion}: Versioned & {gameId: string}) {
    return this.networkingManager.get({
      url: ENDPOINTS.GAME_SCOREBOARDS({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.SCOREBOARDS,
        gameId,
      }),
    })
  }

  async getPrizes({apiVersion}: Versioned = {}) {
    return this.networkingManager.get({
      url: ENDPOINTS.PRIZES({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.PRIZES,
      }),
    })
  }

  async getEntriesCountsForGroups({
    contestId,
    groupIds,
    apiVersion,
  }: OfContest & {groupIds?: string[]}) {
    // The counts come as a record keyed by group, not as a list in the order of groupIds.
    return this.networkingManager.get<{
      entriesCountByGroup: Record<string, number>
    }>({
      url: ENDPOINTS.ENTRIES_COUNTS({
        apiVersion: apiVersion ?? DEFAULT_VERSIONS.ENTRIES_COUNTS,
        contestId,
      }),
      params: lists({groupIds}),
    })
  }
}
