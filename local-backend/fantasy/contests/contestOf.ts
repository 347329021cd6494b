/*
 * Finds a fantasy contest by its id, given directly or in a request's path, and throws a not-found
 * refusal if there is none, so callers need not check the result.
 */
import type {FastifyRequest} from 'fastify'
import type {Backend} from '../../Backend'
import {notFound} from '../../http/Refusal'
import type {Contest} from './contests'

/** The contest that the path of a request names. */
export function contestOf(backend: Backend, request: FastifyRequest): Contest {
  // The cast checks nothing, so the route has to declare a contestId parameter.
  const {contestId} = request.params as {contestId: string}
  return contestWith(backend, contestId)
}

export function contestWith(backend: Backend, id: unknown): Contest {
  // An absent id is looked up as the text 'undefined'.
  const contest = backend.world.fantasy.contests.get(String(id))
  if (!contest) throw notFound('Contest', 'contest.19')
  return contest
}
