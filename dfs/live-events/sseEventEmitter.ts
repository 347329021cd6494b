type Listener = (...values: never[]) => void

/** Carries live events through the library. It keeps none: who isn't listening misses it. */
class EventBus {
  private readonly listeners = new Map<string, Listener[]>()

  addListener(event: string, listener: Listener): void {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener])
  }

  removeListener(event: string, listener: Listener): void {
    const listening = this.listeners.get(event) ?? []
    const index = listening.indexOf(listener)
    if (index < 0) return
    this.listeners.set(event, listening.toSpliced(index, 1))
  }

  /** At once, in the order in which the listeners came. */
  emit(event: string, ...values: unknown[]): void {
    for (const listener of this.listeners.get(event) ?? []) {
      listener(...(values as never[]))
    }
  }
}

export const sseEventEmitter = new EventBus()
