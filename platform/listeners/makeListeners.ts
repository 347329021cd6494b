import {start} from '@platform/async/start'

type Listener<Values extends unknown[]> = (...values: Values) => unknown

/** Those who want to hear of one thing. One that fails leaves the others be. */
export function makeListeners<Values extends unknown[] = []>() {
  const listeners = new Set<Listener<Values>>()
  return {
    /** The returned function ends it. */
    add(listener: Listener<Values>): () => void {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    tell(...values: Values): void {
      for (const listener of [...listeners]) start(() => listener(...values))
    },
  }
}
