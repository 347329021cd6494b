/*
 * Turns the path of a request into the stored group itself, not a copy, so what a handler changes
 * on it is kept. An unknown id is refused before managedGroupOf looks at who is asking, so
 * handlers never meet an absent group.
 */
import type {FastifyRequest} from 'fastify'
import type {Backend} from '../../Backend'
import {playerOf} from '../../http/bearer'
import {notFound, Refusal} from '../../http/Refusal'
import type {Group} from './group'

/** The group that the path of a request names. */
export function groupOf(backend: Backend, request: FastifyRequest): Group {
  const {groupId = ''} = request.params as {groupId?: string}
  const group = backend.world.golf.groups.get(groupId)
  if (!group) throw notFound('League', 'usr.39')
  return group
}

/** Only its manager changes a league. */
export function managedGroupOf(
  backend: Backend,
  request: FastifyRequest,
): Group {
  const group = groupOf(backend, request)
  if (group.managerId !== playerOf(backend, request).id) {
    throw new Refusal(403, 'core.4', 'Only the manager may do that')
  }
  return group
}
