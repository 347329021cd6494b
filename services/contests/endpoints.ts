/*
 * Builds the paths that the contest service requests, and names the version each falls back to.
 * The builders are pure: they take one object and return a path without a host. They don't consult
 * DEFAULT_VERSIONS, so the caller has to settle apiVersion first. The path tag escapes the
 * inserted values, so an id can't add segments of its own.
 */
import {path} from '@platform/http/path'
import type {Pass} from '@services/shared/records'

type Version = {apiVersion: string}
type OfContest = Version & {contestId: string}
type Board = OfContest & {type: string; pass: Pass}
type GroupBoard = Board & {groupId: string}

/** The order of pass and type differs between boards with and without group. */
export const ENDPOINTS = {
  CONTEST: ({apiVersion, contestId}: OfContest) =>
    path`/api/${apiVersion}/contests/${contestId}`,
  CONTESTS: ({apiVersion}: Version) => path`/api/${apiVersion}/contests`,
  CHOICES: ({apiVersion, contestId}: OfContest) =>
    path`/api/${apiVersion}/contests/${contestId}/choices`,
  QUESTIONS: ({apiVersion, contestId}: OfContest) =>
    path`/api/${apiVersion}/contests/${contestId}/questions`,
  // Scope and view each add a pair of segments, and only when not empty. With scope s and view x
  // the end reads /p/scope/s/view/x/question.json; with neither it is /p/question.json.
  QUESTIONS_JSON: ({
    apiVersion,
    contestId,
    questionId,
    pass,
    scope,
    view,
  }: OfContest & {
    questionId: string
    pass: Pass
    scope?: string
    view?: string
  }) =>
    path`/api/${apiVersion}/contests/${contestId}/questions/${questionId}/${pass}/p` +
    (scope ? path`/scope/${scope}` : '') +
    (view ? path`/view/${view}` : '') +
    '/question.json',
  LEADERBOARD: ({apiVersion, contestId, type, pass}: Board) =>
    path`/api/${apiVersion}/contests/${contestId}/leaderboards/${pass}/${type}/p/trackingData/0/leaderboard.json`,
  // Has no trackingData segment, unlike the other boards.
  LEADERBOARD_OF_GROUP: ({
    apiVersion,
    contestId,
    type,
    groupId,
    pass,
  }: GroupBoard) =>
    path`/api/${apiVersion}/contests/${contestId}/leaderboards/${type}/${groupId}/${pass}/p/leaderboard.json`,
  // Page 2 with a count of 50 ends in /p/page/2/count/50/trackingData/0/leaderboard.json.
  LEADERBOARD_PAGINATED: ({
    apiVersion,
    contestId,
    type,
    groupId,
    pass,
    page,
    count,
  }: GroupBoard & {page: number; count: number}) =>
    path`/api/${apiVersion}/contests/${contestId}/leaderboards/${type}/${groupId}/${pass}/p/page/${page}/count/${count}/trackingData/0/leaderboard.json`,
  LEADERBOARD_SCORE_GROUP: ({
    apiVersion,
    contestId,
    type,
    pass,
    score,
  }: Board & {score: number}) =>
    path`/api/${apiVersion}/contests/${contestId}/leaderboards/${pass}/${type}/p/score/${score}/trackingData/0/leaderboard.json`,
  // The counterpart of LEADERBOARD_SCORE_GROUP for one group: it needs a score as well as the
  // groupId.
  LEADERBOARD_GROUP_ID: ({
    apiVersion,
    contestId,
    type,
    groupId,
    pass,
    score,
  }: GroupBoard & {score: number}) =>
    path`/api/${apiVersion}/contests/${contestId}/leaderboards/${type}/${groupId}/${pass}/p/score/${score}/trackingData/0/leaderboard.json`,
  SCOREBOARDS: ({apiVersion, contestId, pass}: OfContest & {pass: Pass}) =>
    path`/api/${apiVersion}/contests/${contestId}/passes/${pass}/scoreboards.json`,
  GAME_SCOREBOARDS: ({apiVersion, gameId}: Version & {gameId: string}) =>
    path`/api/${apiVersion}/games/${gameId}/scoreboards`,
  PRIZES: ({apiVersion}: Version) => path`/api/${apiVersion}/prizes`,
  ENTRIES_COUNTS: ({apiVersion, contestId}: OfContest) =>
    path`/api/${apiVersion}/contests/${contestId}/entriesCounts`,
}

/**
 * Keys don't match ENDPOINTS one to one. LEADERBOARD also serves LEADERBOARD_OF_GROUP, SCOREBOARDS
 * also serves GAME_SCOREBOARDS, and CONTEST_SCOREBOARDS is a second default for the SCOREBOARDS
 * address.
 */
export const DEFAULT_VERSIONS = {
  CONTEST: 'v2',
  CONTESTS: 'v4',
  CHOICES: 'v2',
  QUESTIONS: 'v2',
  QUESTIONS_JSON: 'v2',
  LEADERBOARD: 'v3',
  LEADERBOARD_SCORE_GROUP: 'v3',
  LEADERBOARD_GROUP_ID: 'v4',
  LEADERBOARD_PAGINATED: 'v4',
  CONTEST_SCOREBOARDS: 'v1',
  SCOREBOARDS: 'v1',
  PRIZES: 'v1',
  ENTRIES_COUNTS: 'v1',
} as const
