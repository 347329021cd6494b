import type {FastifyServerOptions} from 'fastify'
import type {Backend} from '../Backend'

type Game = 'fantasy' | 'golf'
type Strategy = NonNullable<FastifyServerOptions['constraints']>[string]

/**
 * Both games keep their contests under the same paths. A route says with
 * `{constraints: {game: 'golf'}}` whose contests it answers for; a contest that
 * isn't a fantasy one is golf's.
 */
export function gameOfContest(backend: Backend): Strategy {
  return {
    name: 'game',
    storage() {
      const handlers = new Map()
      return {
        get: game => handlers.get(game) ?? null,
        set: (game, handler) => void handlers.set(game, handler),
      }
    },
    validate() {},
    deriveConstraint(request): Game {
      const path = request.url?.split('?')[0] ?? ''
      const id = path.match(/\/contests\/([^/]+)/)?.[1]
      const isFantasy = !!id && backend.world.fantasy.contests.has(id)
      return isFantasy ? 'fantasy' : 'golf'
    },
  }
}
