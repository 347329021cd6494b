import {NamedListeners} from '@platform/listeners/NamedListeners'

const listeners = new NamedListeners<void>()

/** News between parts of the app that don't know each other. */
export const deviceEvents = {
  emit: (name: string): void => listeners.tell(name),

  on(name: string, listener: () => void): () => void {
    listeners.add(name, listener)
    return () => listeners.remove(name, listener)
  },
}
