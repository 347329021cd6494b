import {start} from '@platform/async/start'

type Listener<Event> = (event: Event) => unknown

/** Who listens to which named event. One that fails leaves the others be. */
export class NamedListeners<Event> {
  private readonly listeners = new Map<string, Set<Listener<Event>>>()

  add(name: string, listener: Listener<Event>): void {
    const listening = this.listeners.get(name) ?? new Set()
    this.listeners.set(name, listening.add(listener))
  }

  remove(name: string, listener: Listener<Event>): void {
    const listening = this.listeners.get(name)
    listening?.delete(listener)
    if (listening?.size === 0) this.listeners.delete(name)
  }

  removeAll(name: string): void {
    this.listeners.delete(name)
  }

  /** The events that somebody listens to. */
  names(): string[] {
    return [...this.listeners.keys()]
  }

  tell(name: string, event: Event): void {
    for (const listener of [...(this.listeners.get(name) ?? [])]) {
      start(() => listener(event))
    }
  }
}
