import type {FastifyRequest} from 'fastify'
import type {StreamKind, Streams} from '../streams/Streams'

/** The address at which the app reached this server. */
export const originOf = ({protocol, host}: FastifyRequest): string =>
  `${protocol}://${host}`

/** On the same host, at the stream's own port. */
export function streamUrlOf(
  request: FastifyRequest,
  {ports}: Streams,
  kind: StreamKind,
): string {
  const url = new URL(`/streams/${kind}`, originOf(request))
  if (ports[kind]) url.port = String(ports[kind])
  return url.href
}
