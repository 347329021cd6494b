import type {FastifyReply, FastifyRequest} from 'fastify'
import * as v from 'valibot'
import {pathPattern} from './RequestLog'

/**
 * What goes wrong with the next requests of a kind. Times of delay are in
 * milliseconds.
 */
export const Fault = v.object({
  method: v.optional(v.string()),
  /** A path, where `*` stands for anything. */
  path: v.optional(v.string()),
  /** For GraphQL requests. */
  operationName: v.optional(v.string()),
  /** How many requests it hits; all until a reset when 0. */
  times: v.optional(v.number(), 1),
  delay: v.optional(v.number()),
  /** Answer with this status and code instead of doing the work. */
  status: v.optional(v.number()),
  code: v.optional(v.string()),
  message: v.optional(v.string()),
  /** Answer with this text as it stands, such as an HTML page with 200. */
  body: v.optional(v.string()),
  contentType: v.optional(v.string()),
  /** The connection breaks and no answer arrives. */
  drop: v.optional(v.boolean()),
  /** Do the work first: the app can't know that it was done. */
  afterWork: v.optional(v.boolean()),
  /** The connection breaks at once, and the work is done so many milliseconds later. */
  workLater: v.optional(v.number()),
})
export type Fault = v.InferOutput<typeof Fault>

/** Only a fault says so. */
export const MADE_TO_FAIL = 'Made to fail'

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

type Held = Fault & {isDue?: Promise<void>}

export class Faults {
  private waiting: Held[] = []
  private releases: (() => void)[] = []
  private readonly afterWork = new WeakMap<FastifyRequest, Fault>()

  add(fault: Fault): void {
    this.waiting.push({...fault})
  }

  /** The next request of the kind waits until the returned function is called. */
  hold(fault: Omit<Fault, 'times'>): () => void {
    let release = () => {}
    const isDue = new Promise<void>(resolve => {
      release = resolve
    })
    this.waiting.push({...fault, times: 1, isDue})
    this.releases.push(release)
    return release
  }

  clear(): void {
    this.waiting = []
    for (const release of this.releases.splice(0)) release()
  }

  list(): Fault[] {
    return this.waiting
  }

  private take(request: FastifyRequest): Held | undefined {
    const path = request.url.split('?')[0] ?? ''
    const {operationName} = (request.body ?? {}) as {operationName?: string}
    const fault = this.waiting.find(
      known =>
        (!known.method || known.method.toUpperCase() === request.method) &&
        (!known.path || pathPattern(known.path).test(path)) &&
        (!known.operationName || known.operationName === operationName),
    )
    if (fault && fault.times > 0) {
      fault.times -= 1
      if (fault.times === 0) {
        this.waiting = this.waiting.filter(known => known !== fault)
      }
    }
    return fault
  }

  async beforeWork(request: FastifyRequest, reply: FastifyReply) {
    const fault = this.take(request)
    if (!fault) return
    await fault.isDue
    if (fault.delay) await wait(fault.delay)
    if (fault.workLater) {
      request.raw.socket.destroy()
      await wait(fault.workLater)
      return
    }
    if (fault.afterWork) {
      this.afterWork.set(request, fault)
      return
    }
    if (fault.drop) {
      reply.hijack()
      request.raw.socket.destroy()
      return
    }
    const answer = answerOf(fault)
    if (!answer) return
    return reply
      .status(answer.status)
      .type(answer.contentType)
      .send(answer.body)
  }

  /** Replaces the answer of work that was done. */
  instead(
    request: FastifyRequest,
    reply: FastifyReply,
    payload: unknown,
  ): unknown {
    const fault = this.afterWork.get(request)
    if (!fault) return payload
    if (fault.drop) request.raw.socket.destroy()
    const answer = answerOf(fault)
    if (!answer) return payload
    reply.status(answer.status).type(answer.contentType)
    reply.removeHeader('content-length')
    return answer.body
  }
}

function answerOf(fault: Fault) {
  if (fault.body !== undefined) {
    return {
      status: fault.status ?? 200,
      contentType: fault.contentType ?? 'text/html',
      body: fault.body,
    }
  }
  if (!fault.status) return
  const {status, code = 'core.14', message = MADE_TO_FAIL} = fault
  return {
    status,
    contentType: 'application/json',
    body: JSON.stringify({code, message, status}),
  }
}
