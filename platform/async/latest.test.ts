/*
 * Tests with timed answers that `makeLatest` lets only the newest question's outcome through.
 */
import {makeLatest} from './latest'

const after = <Value>(milliseconds: number, value: Value | Error) =>
  new Promise<Value>((resolve, reject) =>
    setTimeout(
      () => (value instanceof Error ? reject(value) : resolve(value)),
      milliseconds,
    ),
  )

test('only the newest question is answered, whatever becomes of the others', async () => {
  const latest = makeLatest()
  // The answers come after 5, 10 and 20 ms, so one overtaken question fails before the newest is
  // answered and the other is answered after it.
  const late = latest(() => after(20, 'late'))
  const lost = latest(() => after(5, new Error('lost')))
  const newest = latest(() => after(10, 'newest'))
  expect(await Promise.all([late, lost, newest])).toEqual([
    undefined,
    undefined,
    'newest',
  ])
})

test('a failure of the newest reaches its caller; a dropped answer nobody', async () => {
  const latest = makeLatest()
  await expect(latest(() => after(1, new Error('refused')))).rejects.toThrow(
    'refused',
  )
  const dropped = latest(() => after(1, 'dropped'))
  // Comes before the timer fires, so the answer still arrives but no longer counts.
  latest.drop()
  expect(await dropped).toBeUndefined()
})
