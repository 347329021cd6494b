import {createServer} from 'node:http'
import type {AddressInfo} from 'node:net'
import type {FastifyInstance} from 'fastify'
import type {StreamPorts} from './Streams'

const KINDS = ['contest', 'group', 'clientBackend'] as const

/**
 * Serves each kind of stream at a port of its own as well, until the server closes.
 * A browser opens only six connections to one host for all its windows, and a stream
 * never ends: at the main port a third window would wait for ever.
 */
export async function openStreamPorts(
  app: FastifyInstance,
  {port, host}: {port: number; host: string},
): Promise<StreamPorts> {
  const ports: StreamPorts = {}
  for (const [index, kind] of KINDS.entries()) {
    const server = createServer((request, response) =>
      app.routing(request, response),
    )
    app.server.once('close', () => {
      server.close()
      server.closeAllConnections()
    })
    await new Promise<void>((resolve, reject) => {
      server.once('error', reject)
      server.listen(port && port + 1 + index, host, resolve)
    })
    ports[kind] = (server.address() as AddressInfo).port
  }
  return ports
}
