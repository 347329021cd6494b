import type {FastifyRequest} from 'fastify'
import type {StreamKind, Streams} from '../streams/Streams'

/** The address at which the app reached this server. */
export const originOf = ({protocol, host}: FastifyRequest): string =>
  `${protocol}://${host}`

/** Whether it leads to this computer, at whichever port. */
export function isOwnAddress(address: string, request: FastifyRequest) {
  if (!URL.canParse(address)) return false
  const {protocol, hostname} = new URL(address)
  const own = new URL(originOf(request))
  return protocol === own.protocol && hostname === own.hostname
}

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
