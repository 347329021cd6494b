/*
 * Leaves the browser's question unanswered under fake timers and checks that the limit of 12
 * seconds turns it into "denied".
 */
import {notificationPermission} from './index.web'

test('a question that the player leaves standing ends after a while', async () => {
  jest.useFakeTimers()
  const requestPermission = () => new Promise(() => {})
  Object.assign(globalThis, {Notification: {requestPermission}})
  const asking = notificationPermission.request()
  await jest.advanceTimersByTimeAsync(12_000)
  expect(await asking).toBe('denied')
  jest.useRealTimers()
})
