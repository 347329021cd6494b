/*
 * Serves the ranking of a contest, for one group or for the contest as a whole. `rankingFor` reads
 * contest, group and pass from the path, and `row` turns each ranked entry into JSON. The v4 page
 * route cuts the ranking before it makes rows; the other four paths share `whole`, which makes
 * rows of the full ranking and may then filter them by score.
 */
import type {FastifyRequest} from 'fastify'
import {publicProfile} from '../../accounts/userRecord'
import type {Area} from '../../Backend'
import {pageWithHeaders} from '../../http/paging'
import {pageOf} from '../../http/read'
import {contestOf, GOLF} from '../contests/contestRoutes'
import {type Ranked, rankingOf} from './entries'

type Params = Record<string, string>

export const leaderboardRoutes: Area = (app, backend) => {
  const row = ({entry, scoring, place}: Ranked) => {
    // An entry without an account keeps its row and place; its undefined `profile` drops out of
    // the JSON.
    const account = backend.world.accounts.accounts.get(entry.userId)
    const {questionScores: _, ...amounts} = scoring
    return {
      userId: entry.userId,
      entryId: entry.id,
      place,
      score: scoring.score,
      scoring: amounts,
      profile: account && publicProfile(account).profile,
    }
  }

  const rankingFor = (request: FastifyRequest) => {
    const {groupId, pass} = request.params as Params
    const contest = contestOf(backend, request)
    // Paths from `ofAll` have no `:groupId`, so it is undefined there. A pass that isn't a number
    // counts as 0.
    return rankingOf(backend.world.golf, contest, groupId, Number(pass) || 0)
  }

  const base = '/contests/:contestId/leaderboards'
  const ofGroup = `${base}/:type/:groupId/:pass/p`
  const ofAll = `${base}/:pass/:type/p`

  app.get(
    `/api/v4${ofGroup}/page/:page/count/:count/trackingData/0/leaderboard.json`,
    GOLF,
    async (request, reply) => {
      const wanted = pageOf(request.params, 25)
      const {items} = pageWithHeaders(reply, rankingFor(request), wanted)
      return {leaderboard: {users: items.map(row)}}
    },
  )

  const whole = async (request: FastifyRequest) => {
    const {score} = request.params as Params
    const rows = rankingFor(request).map(row)
    // `score` is text here, so '0' is truthy and does filter for a score of zero. Text that isn't
    // a number becomes NaN and matches no row.
    const users = score
      ? rows.filter(user => user.score === Number(score))
      : rows
    return {leaderboard: {users}}
  }
  for (const path of [
    `/api/v3${ofAll}/trackingData/0/leaderboard.json`,
    `/api/v3${ofGroup}/leaderboard.json`,
    `/api/v3${ofAll}/score/:score/trackingData/0/leaderboard.json`,
    `/api/v4${ofGroup}/score/:score/trackingData/0/leaderboard.json`,
  ]) {
    app.get(path, GOLF, whole)
  }
}
