import type {FastifyInstance} from 'fastify'
import type {Faults} from './control/Faults'
import type {Lateness} from './control/Lateness'
import type {RequestLog} from './control/RequestLog'
import type {VendorCall} from './control/vendorCalls'
import type {GraphQLOperations} from './graphql/operations'
import type {Streams} from './streams/Streams'
import type {World} from './World'

/** What every area works on. `world` is replaced whole by a reset. */
export type Backend = {
  world: World
  readonly streams: Streams
  readonly operations: GraphQLOperations
  readonly requests: RequestLog
  readonly faults: Faults
  readonly lateness: Lateness
  readonly vendorCalls: VendorCall[]
  now(): Date
}

/** One folder is one area: it adds its routes over the shared world. */
export type Area = (app: FastifyInstance, backend: Backend) => void
