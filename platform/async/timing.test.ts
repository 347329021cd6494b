/*
 * Checks that `sleep` turns a negative wait into a timer of zero.
 */
import {sleep} from './timing'

test('a moment long past isn’t waited for, whatever a browser makes of it', async () => {
  const timer = jest.spyOn(globalThis, 'setTimeout')
  await sleep(-Date.now())
  expect(timer.mock.lastCall?.[1]).toBe(0)
})
