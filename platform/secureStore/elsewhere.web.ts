/*
 * Passes on the browser's storage events for one encrypted text; the window that wrote it gets
 * none.
 */
import {start} from '@platform/async/start'
import {browserKey} from './browserKey'

export function onStoredElsewhere(
  name: string,
  listener: () => unknown,
): () => void {
  const hear = ({key}: StorageEvent) => {
    if (key === browserKey(name)) start(listener)
  }
  window.addEventListener('storage', hear)
  return () => window.removeEventListener('storage', hear)
}
