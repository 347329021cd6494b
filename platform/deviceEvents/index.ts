import {start} from '@platform/async/start'

type Listener = () => void

const listeners = new Map<string, Set<Listener>>()

/** News between parts of the app that don't know each other. */
export const deviceEvents = {
  emit(name: string): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      start(listener)
    }
  },

  on(name: string, listener: Listener): () => void {
    const listening = listeners.get(name) ?? new Set()
    listeners.set(name, listening.add(listener))
    return () => listening.delete(listener)
  },
}
