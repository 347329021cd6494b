import {settings} from '@platform/settings'

/**
 * Stands in for vendors whose kits need an account. It keeps what the app told
 * them, passes it to the local back-end, and lets a journey set their answers
 * and fire their events through `globalThis.vendorDesk`.
 */
type RecordedCall = {
  vendor: string
  operation: string
  details?: unknown
}

type Handler = (payload: never) => void

const KEPT_CALLS = 500

const calls: RecordedCall[] = []
const handlers = new Map<string, Set<Handler>>()
/** Events fired before anybody listened, such as the push that opened the app. */
const waiting = new Map<string, unknown[]>()

type Desk = {
  /** By name, such as "push.permission"; set before the app asks. */
  answers: Record<string, unknown>
  calls: RecordedCall[]
  fire: (event: string, payload: unknown) => void
}

const world = globalThis as {vendorDesk?: Partial<Desk>}

export const desk: Desk = {
  answers: settings.isStoreBuild ? {} : (world.vendorDesk?.answers ?? {}),
  calls,
  fire,
}
if (!settings.isStoreBuild) world.vendorDesk = desk

export function record(
  vendor: string,
  operation: string,
  details?: unknown,
): void {
  if (settings.isStoreBuild) return
  const call = {vendor, operation, details}
  calls.push(call)
  if (calls.length > KEPT_CALLS) calls.shift()
  if (settings.canPretend) post(call)
}

/** Calls go together: each request of its own would slow the app down. */
const PAUSE = 500
const unsent: RecordedCall[] = []

function post(call: RecordedCall): void {
  // Unit tests read `desk.calls` and count the requests of others.
  if (process.env.NODE_ENV === 'test' || !settings.backendUrl) return
  unsent.push(call)
  if (unsent.length === 1) setTimeout(() => send().catch(() => {}), PAUSE)
}

const send = async () =>
  fetch(`${settings.backendUrl}/control/vendor-calls`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(unsent.splice(0)),
  })

/** What the vendor would answer: the journey's value, else the given one. */
export function answerOf<T>(name: string, fallback: T): T {
  return name in desk.answers ? (desk.answers[name] as T) : fallback
}

export function fire(event: string, payload: unknown): void {
  const listening = handlers.get(event)
  if (!listening?.size) {
    waiting.set(event, [...(waiting.get(event) ?? []), payload])
    return
  }
  for (const handler of [...listening]) handler(payload as never)
}

/**
 * What was fired before anybody listened goes to those who come first, once their caller has
 * finished subscribing.
 */
export function onFired<T>(
  event: string,
  handler: (payload: T) => void,
): () => void {
  const listening = handlers.get(event) ?? new Set()
  handlers.set(event, listening.add(handler))
  queueMicrotask(() => {
    if (listening.size === 0) return
    const missed = waiting.get(event) ?? []
    waiting.delete(event)
    for (const payload of missed) fire(event, payload)
  })
  return () => listening.delete(handler)
}
