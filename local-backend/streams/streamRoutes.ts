/*
 * Serves the live event streams over HTTP. Each route takes the raw response out of Fastify's
 * hands, writes the event-stream head itself and gives the response to the backend's streams with
 * the interests asked for. Three kinds ask for a bearer first; the golf updates don't.
 */
import type {FastifyReply, FastifyRequest} from 'fastify'
import type {Area} from '../Backend'
import {bearerOf} from '../http/bearer'
import {listOf} from '../http/read'
import type {StreamKind} from './Streams'

export const streamRoutes: Area = (app, backend) => {
  function open(
    kind: StreamKind,
    request: FastifyRequest,
    reply: FastifyReply,
  ): void {
    // Otherwise Fastify would send a reply of its own once the async handler resolves. Headers set
    // on `reply` now go out only because they are copied below.
    reply.hijack()
    const response = reply.raw
    response.writeHead(200, {
      ...(reply.getHeaders() as Record<string, string>),
      'content-type': 'text/event-stream',
      'cache-control': 'no-cache, no-transform',
      connection: 'keep-alive',
    })
    // The first bytes tell the app that the stream is open.
    response.write(': open\n\n')
    const interests = listOf(request.query, 'interests')
    backend.streams.open({kind, interests, response})
  }

  for (const kind of ['contest', 'group', 'clientBackend'] as const) {
    app.get(`/streams/${kind}`, async (request, reply) => {
      // Comes before the hijack, so that a failure can still be answered as an ordinary error,
      // such as a 401.
      bearerOf(backend, request)
      open(kind, request, reply)
    })
  }

  // The golf game's own stream carries no token.
  app.get('/api/v1/contests/updates/:tenantId', async (request, reply) =>
    open('updates', request, reply),
  )
}
