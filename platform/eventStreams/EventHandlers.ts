import {start} from '@platform/async/start'

/** Who listens to which named event. */
export class EventHandlers<Event extends {type: string}> {
  private readonly handlers = new Map<string, Set<(event: Event) => void>>()

  add(name: string, handler: (event: Event) => void): void {
    const listening = this.handlers.get(name) ?? new Set()
    this.handlers.set(name, listening.add(handler))
  }

  remove(name: string, handler: (event: Event) => void): void {
    this.handlers.get(name)?.delete(handler)
  }

  /** A handler that throws ends neither the stream nor the other handlers. */
  tell(event: Event): void {
    for (const handler of [...(this.handlers.get(event.type) ?? [])]) {
      start(() => handler(event))
    }
  }
}
