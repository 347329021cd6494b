/*
 * Runs the browser's store against a fake database that first never answers an opening and then
 * works, and checks that the second write gets through.
 */
import {start} from '@platform/async/start'
import {secureStore} from './index.web'

/** A browser's database with one store, whose answers come a moment later. */
function browserDatabase() {
  const kept = new Map<string, unknown>()
  const answer = (result: unknown) => {
    const request = {result, onsuccess: () => {}}
    // Answers only after the caller has had time to set its own `onsuccess`.
    queueMicrotask(() => request.onsuccess())
    return request
  }
  const objectStore = () => ({
    get: (name: string) => answer(kept.get(name)),
    add: (value: unknown, name: string) => answer(kept.set(name, value)),
  })
  return {open: () => answer({transaction: () => ({objectStore})})}
}

afterEach(() => jest.useRealTimers())

test('a database that hangs once is asked anew by the next try', async () => {
  // The fake database answers in microtasks, so these must stay real.
  jest.useFakeTimers({
    doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'],
  })
  const indexedDB = browserDatabase()
  Object.assign(globalThis, {indexedDB: {open: () => ({})}})
  const hanging = jest.fn()
  start(secureStore.setItem('session', 'lost').finally(hanging))
  await jest.advanceTimersByTimeAsync(3000)
  Object.assign(globalThis, {indexedDB})
  await secureStore.setItem('session', 'Ann')
  expect(await secureStore.getItem('session')).toBe('Ann')
  // `finally` runs on success and failure alike, so the first write must still be pending.
  expect(hanging).not.toHaveBeenCalled()
})
