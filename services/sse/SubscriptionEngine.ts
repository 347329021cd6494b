import {start} from '@platform/async/start'

export type Callback = (value: unknown) => void

/** Who wants to hear of which event. */
export class SubscriptionEngine {
  private readonly callbacks = new Map<string, Set<Callback>>()

  subscribe(event: string, callback: Callback): void {
    const known = this.callbacks.get(event) ?? new Set()
    this.callbacks.set(event, known.add(callback))
  }

  unsubscribe(event: string, callback: Callback): void {
    const known = this.callbacks.get(event)
    known?.delete(callback)
    if (known?.size === 0) this.callbacks.delete(event)
  }

  unsubscribeAll(event: string): void {
    this.callbacks.delete(event)
  }

  /** The events that somebody wants to hear of. */
  events(): string[] {
    return [...this.callbacks.keys()]
  }

  /** One that throws leaves the others be. */
  publish(event: string, value: unknown): void {
    for (const callback of [...(this.callbacks.get(event) ?? [])]) {
      start(() => callback(value))
    }
  }
}
