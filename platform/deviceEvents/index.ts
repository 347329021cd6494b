import {start} from '@platform/async/start'

type Listener = (payload?: unknown) => void

const listeners = new Map<string, Set<Listener>>()

/** News between parts of the app that don't know each other. */
export const deviceEvents = {
  emit(name: string, payload?: unknown): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      start(() => listener(payload))
    }
  },

  on(name: string, listener: Listener): () => void {
    const listening = listeners.get(name) ?? new Set()
    listeners.set(name, listening.add(listener))
    return () => listening.delete(listener)
  },

  removeAll(name: string): void {
    listeners.delete(name)
  },
}
