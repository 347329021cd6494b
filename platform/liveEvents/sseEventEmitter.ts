import {start} from '@platform/async/start'
import type {
  LiveEventPayloads,
  RealtimeEventPayload,
  StreamKind,
} from './events'
import type {ListenerProps} from './ServerSentEventListener'

type Bodies = {[Name in keyof LiveEventPayloads]: [LiveEventPayloads[Name]]}

/** What each event hands to its listeners. */
export type BusEvents = Bodies & {
  contestDeleted: [RealtimeEventPayload]
  transactionCompleted: [unknown]
  transactionFailed: [unknown]
  heartbeat: []
  /** The stream and its age in milliseconds. */
  reconnect: [kind: StreamKind, age: number]
  /** Holds the listener's tokens: what travels here must never be logged. */
  disconnect: Parameters<NonNullable<ListenerProps['onConnectionFailed']>>
  /** After a break or a slow start, whose events nobody has heard. */
  reopened: []
}
export type BusEvent = keyof BusEvents
type Listener<Event extends BusEvent> = (...values: BusEvents[Event]) => unknown

/** Carries live events through the app. It keeps none: who isn't listening misses it. */
class EventBus {
  private readonly listeners = new Map<BusEvent, Listener<never>[]>()

  addListener<Event extends BusEvent>(
    event: Event,
    listener: Listener<Event>,
  ): void {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener])
  }

  removeListener<Event extends BusEvent>(
    event: Event,
    listener: Listener<Event>,
  ): void {
    const listening = this.listeners.get(event) ?? []
    const index = listening.indexOf(listener)
    if (index < 0) return
    this.listeners.set(
      event,
      listening.filter((_, at) => at !== index),
    )
  }

  /** At once, in the order in which the listeners came; each is called. */
  emit<Event extends BusEvent>(event: Event, ...values: BusEvents[Event]) {
    for (const listener of this.listeners.get(event) ?? []) {
      start(() => (listener as Listener<Event>)(...values))
    }
  }
}

export const sseEventEmitter = new EventBus()
