import {createServer, type IncomingMessage, type Server} from 'node:http'
import type {AddressInfo} from 'node:net'
import '@platform/http/testing/realFetch'

export type SeenRequest = {
  method: string
  /** Path and query as they came over the wire. */
  url: string
  headers: IncomingMessage['headers']
  body: unknown
}

export type WireAnswer = {
  status?: number
  /** A record is sent as JSON, a text as it stands. */
  body?: unknown
  headers?: Record<string, string>
  /** Breaks the connection instead of answering. */
  isLost?: boolean
}

/** A server that a test scripts, to see what really leaves the app. */
export class WireServer {
  url = ''
  seen: SeenRequest[] = []
  answer: (request: SeenRequest) => WireAnswer | Promise<WireAnswer> =
    () => ({})
  private server?: Server

  async open(): Promise<void> {
    const server = createServer(async (incoming, outgoing) => {
      const request = await read(incoming)
      this.seen.push(request)
      const {status = 200, body, headers, isLost} = await this.answer(request)
      if (isLost) {
        incoming.socket.destroy()
        return
      }
      const isText = typeof body === 'string'
      outgoing.writeHead(status, {
        'Content-Type': isText ? 'text/html' : 'application/json',
        ...headers,
      })
      outgoing.end(isText || body === undefined ? body : JSON.stringify(body))
    })
    this.server = server
    await new Promise<void>(done => server.listen(0, 'localhost', done))
    this.url = `http://localhost:${(server.address() as AddressInfo).port}`
  }

  reset(): void {
    this.seen = []
    this.answer = () => ({})
  }

  async close(): Promise<void> {
    this.server?.closeAllConnections()
    await new Promise(done => this.server?.close(done))
  }
}

async function read(incoming: IncomingMessage): Promise<SeenRequest> {
  const chunks: Buffer[] = []
  for await (const chunk of incoming) chunks.push(chunk)
  const text = Buffer.concat(chunks).toString()
  return {
    method: incoming.method ?? '',
    url: incoming.url ?? '',
    headers: incoming.headers,
    body: text.startsWith('{') ? JSON.parse(text) : text,
  }
}
