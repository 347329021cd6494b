/*
 * Keeps a masked record of requests in memory and finds them again by method, path and number. A
 * record grows in steps: add creates it, then addBody and addStatus look it up by its request
 * object and fill in the rest. Both do nothing for a request that was never added.
 */
import type {FastifyRequest} from 'fastify'
import {senderOf} from '../http/bearer'

export type LoggedRequest = {
  number: number
  at: string
  method: string
  /** With its query, secrets masked. */
  url: string
  path: string
  /** "access player-1", "anonymous", "nobody": never the token. */
  sender: string
  headers: Record<string, unknown>
  body?: unknown
  status?: number
}

/**
 * Matches anywhere in a name, so accessToken is caught, but `code` has to be the whole name.
 */
const SECRET =
  /token|referer|password|authorization|cookie|cvv|ssn|xpoint|^code$/i
const KEPT = 2000

/** The app's requests, for tests to read. Secrets are shown as "***". */
export function masked(value: unknown, name = ''): unknown {
  if (value === null || value === undefined || value === '') return value
  if (typeof value === 'object') {
    // Items take the name of their array, so {tokens: ['a']} becomes {tokens: ['***']}.
    if (Array.isArray(value)) return value.map(item => masked(item, name))
    return Object.fromEntries(
      Object.entries(value).map(([key, item]) => [key, masked(item, key)]),
    )
  }
  return SECRET.test(name) ? '***' : value
}

function maskedUrl(url: string): string {
  return url
    .replace(/([?&][^=&]*token[^=&]*=)[^&]*/gi, '$1***')
    .replace(/(passwordReset\/|\/verification\/)[^/?]+/, '$1***')
}

export class RequestLog {
  private requests: LoggedRequest[] = []
  private readonly byRequest = new WeakMap<FastifyRequest, LoggedRequest>()
  /**
   * Goes on counting after clear, so a number remembered for `since` stays usable.
   */
  private count = 0

  add(request: FastifyRequest): void {
    const url = maskedUrl(request.url)
    this.count += 1
    const logged: LoggedRequest = {
      number: this.count,
      at: new Date().toISOString(),
      method: request.method,
      url,
      path: url.split('?')[0] ?? url,
      sender: senderOf(request),
      headers: masked(request.headers) as Record<string, unknown>,
    }
    this.byRequest.set(request, logged)
    this.requests.push(logged)
    if (this.requests.length > KEPT) this.requests.shift()
  }

  addBody(request: FastifyRequest): void {
    const logged = this.byRequest.get(request)
    // Multipart bodies are left out of the record.
    if (logged && !request.isMultipart?.()) logged.body = masked(request.body)
  }

  addStatus(request: FastifyRequest, status: number): void {
    const logged = this.byRequest.get(request)
    if (logged) logged.status = status
  }

  find({method, path, since}: RequestQuery = {}): LoggedRequest[] {
    const wanted = path && pathPattern(path)
    // A `since` of 0 filters nothing, as numbers begin at 1.
    return this.requests.filter(
      request =>
        (!method || request.method === method.toUpperCase()) &&
        (!wanted || wanted.test(request.path)) &&
        (!since || request.number > since),
    )
  }

  clear(): void {
    this.requests = []
  }
}

export type RequestQuery = {
  method?: string
  /** A path, where `*` stands for anything. */
  path?: string
  /** Only requests after this number. */
  since?: number
}

export function pathPattern(path: string): RegExp {
  const parts = path
    .split('*')
    .map(part => part.replace(/[.?+^$()[\]{}|\\]/g, '\\$&'))
  return new RegExp(`^${parts.join('.*')}$`)
}
