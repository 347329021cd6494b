import type {FastifyRequest} from 'fastify'
import type {StreamKind, Streams} from '../streams/Streams'

/** The address at which the app reached this server. */
export const originOf = ({protocol, host}: FastifyRequest): string =>
  `${protocol}://${host}`

/** Whether it leads to this server, under the name by which it was asked or as a browser calls it. */
export function isOwnAddress(address: string, request: FastifyRequest) {
  if (!URL.canParse(address)) return false
  const {origin, hostname, port} = new URL(address)
  const isHere = ['localhost', '127.0.0.1'].includes(hostname)
  return (
    origin === originOf(request) ||
    (isHere && port === new URL(originOf(request)).port)
  )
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
