/*
 * Puts the local backend together and runs it. makeBackend creates the shared state, buildServer
 * hangs the hooks, error answers and areas on a Fastify app around it, and startBackend listens
 * and opens the stream ports. A request passes the control guard, the log and the faults before
 * its handler, and its answer passes the faults and the lateness on the way out. The hooks and
 * handlers work on one Backend object, whose world can be replaced while requests are under way.
 */
import cors from '@fastify/cors'
import fastify, {type FastifyInstance, type FastifyRequest} from 'fastify'
import {accounts} from './accounts/accounts'
import type {Area, Backend} from './Backend'
import {configuration} from './configuration/configuration'
import {control} from './control/control'
import {Faults} from './control/Faults'
import {Lateness} from './control/Lateness'
import {mayControl} from './control/mayControl'
import {RequestLog} from './control/RequestLog'
import {resetBackend} from './control/reset'
import {elimination} from './elimination/elimination'
import {events} from './events'
import {fantasy} from './fantasy/fantasy'
import {bookWhatIsDue} from './fantasy/fantasyWorld'
import {golf} from './golf/golf'
import {graphql} from './graphql/graphql'
import {makeOperations} from './graphql/operations'
import {gameOfContest} from './http/gameOfContest'
import {Refusal} from './http/Refusal'
import {media} from './media/media'
import {pages} from './pages/pages'
import {Streams} from './streams/Streams'
import {openStreamPorts} from './streams/streamPorts'
import {streamRoutes} from './streams/streamRoutes'
import {makeWorld} from './World'
import {webBuild} from './webBuild'

const AREAS: Area[] = [
  control,
  accounts,
  configuration,
  fantasy,
  golf,
  elimination,
  graphql,
  streamRoutes,
  pages,
  media,
  events,
]

const APP_HEADERS = [
  'x-app-name',
  'x-app-version',
  'x-app-build',
  'x-product-id',
  'x-device-id',
  'x-platform',
  'x-session-id',
]

/**
 * The clock is passed on as a function, so time moves on after the world is made; a caller can
 * give its own to fix the hour.
 */
export function makeBackend(now: () => Date = () => new Date()): Backend {
  return {
    world: makeWorld(now()),
    streams: new Streams(),
    operations: makeOperations(),
    requests: new RequestLog(),
    faults: new Faults(),
    lateness: new Lateness(),
    vendorCalls: [],
    now,
  }
}

export function buildServer(
  backend: Backend,
  {webRoot}: {webRoot?: string} = {},
): FastifyInstance {
  // Fastify's own limits are lower: 1 MiB for a body and 100 characters for a path parameter.
  const app = fastify({
    bodyLimit: 12 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: {maxParamLength: 1000},
  })
  // Has to be known before a route names it as a constraint, hence ahead of the areas.
  app.addConstraintStrategy(gameOfContest(backend))

  // A browser hides response headers from a page of another origin unless they are exposed here,
  // and refuses request headers that are not allowed.
  app.register(cors, {
    origin: true,
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: [
      'authorization',
      'accept',
      'content-type',
      'cache-control',
      'access-control-allow-origin',
      'xpoint',
      ...APP_HEADERS,
    ],
    exposedHeaders: [
      'date',
      'pagination-hasmoreresults',
      'pagination-page',
      'pagination-count',
      'is-graphql',
    ],
    maxAge: 600,
  })

  acceptEmptyBodies(app)
  answerFailures(app)
  guardControl(app)
  watchRequests(app, backend)
  // Each area gets a scope of its own: hooks it adds stay inside, while those set on app above
  // reach all areas.
  for (const area of AREAS) {
    app.register(async scope => area(scope, backend))
  }
  if (webRoot) app.register(async scope => webBuild(scope, webRoot))
  return app
}

/** Some requests name JSON as their type and bring nothing. */
function acceptEmptyBodies(app: FastifyInstance): void {
  // The built-in parser refuses an empty JSON body; this one hands undefined to the handler.
  app.removeContentTypeParser('application/json')
  app.addContentTypeParser(
    'application/json',
    {parseAs: 'string'},
    (_request, text, done) => {
      try {
        done(null, text === '' ? undefined : JSON.parse(String(text)))
      } catch {
        done(new Refusal(400, 'core.6', 'The body is not JSON'))
      }
    },
  )
}

function answerFailures(app: FastifyInstance): void {
  app.setErrorHandler((error, _request, reply) => {
    if (error instanceof Refusal) {
      return reply.status(error.status).send(error.body())
    }
    // Failures that are no Refusal are reduced to two statuses: a body over the limit comes with
    // 413 and leaves as 400, while 503 or no status at all becomes 500 and is logged.
    const given = (error as {statusCode?: number}).statusCode
    const status = given && given < 500 ? 400 : 500
    if (status === 500) console.error(error)
    const message = error instanceof Error ? error.message : 'Failed'
    const code = status === 400 ? 'core.6' : 'core.14'
    return reply.status(status).send({code, message, status})
  })
  app.setNotFoundHandler((request, reply) => {
    const message = `Nothing at ${request.method} ${request.url.split('?')[0]}`
    return reply.status(404).send({code: 'core.7', message, status: 404})
  })
}

/**
 * Goes by the matched route, not the raw address. A request that matches no route has no url here
 * and counts as an ordinary one.
 */
const isControl = ({routeOptions}: FastifyRequest) =>
  !!routeOptions.url?.startsWith('/control/')

function guardControl(app: FastifyInstance): void {
  app.addHook('onRequest', async request => {
    if (!isControl(request) || mayControl(request.headers)) return
    throw new Refusal(403, 'core.4', 'Other pages may not use these routes')
  })
}

function watchRequests(app: FastifyInstance, backend: Backend): void {
  // These three objects are held for the server's whole life, whereas the world is read from
  // backend each time, since a reset puts another in its place.
  const {requests, faults, lateness} = backend
  app.addHook('onRequest', async () =>
    bookWhatIsDue(backend.world.fantasy, backend.now()),
  )
  const isWatched = (request: FastifyRequest) =>
    request.method !== 'OPTIONS' && !isControl(request)
  app.addHook('onRequest', async request => {
    if (isWatched(request)) requests.add(request)
  })
  // The body is parsed after onRequest, so the log can take it here at the earliest. A body that
  // fails to parse never gets this far.
  app.addHook('preHandler', async (request, reply) => {
    if (!isWatched(request)) return
    requests.addBody(request)
    const {world} = backend
    await faults.beforeWork(request, reply)
    // What waited when the world was reset must not change the new one.
    if (reply.sent || backend.world === world) return
    throw new Refusal(500, 'core.14', 'The world was reset meanwhile')
  })
  app.addHook('onSend', async (request, reply, payload) => {
    // Comes before the status is logged, so that a status changed by a fault is the one recorded.
    const answer = faults.instead(request, reply, payload)
    if (isWatched(request)) await lateness.wait(request.url)
    requests.addStatus(request, reply.statusCode)
    return answer
  })
}

export type RunningBackend = {
  url: string
  /** What the server works on, for tests in the same process. */
  backend: Backend
  reset(): void
  close(): Promise<void>
}

/** Unless told otherwise, only this machine reaches it. Port 0 takes any free one. */
export async function startBackend({
  port,
  webRoot,
  host = 'localhost',
}: {
  port: number
  webRoot?: string
  host?: string
}): Promise<RunningBackend> {
  const backend = makeBackend()
  const app = buildServer(backend, {webRoot})
  // With port 0 the real number is known only after this.
  await app.listen({port, host})
  const address = app.server.address()
  const used = typeof address === 'object' ? address?.port : port
  try {
    // Port 3000 puts the streams at 3001, 3002 and 3003; port 0 lets the system choose these too.
    // If one is taken, closing the app also closes those already open.
    backend.streams.ports = await openStreamPorts(app, {port, host})
  } catch (failure) {
    await app.close()
    throw failure
  }
  return {
    url: `http://localhost:${used}`,
    backend,
    reset: () => resetBackend(backend),
    close: async () => {
      // Event streams don't end by themselves, so they are broken off and the heartbeat stopped
      // before the server closes.
      backend.streams.close()
      await app.close()
    },
  }
}
