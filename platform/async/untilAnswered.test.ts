/*
 * Drives `untilAnswered` on fake timers. Both `onChange` sources are replaced by mocks that keep
 * the listener handed to them, so a test can set off a change by hand while a pause is running.
 */
import {type AppPhase, appState} from '@platform/appState'
import {type Connection, network} from '@platform/network'
import {untilAnswered} from './untilAnswered'

let changePhase: (phase: AppPhase) => void
let changeConnection: (connection: Connection) => void
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    return () => {}
  })
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    changeConnection = listener
    return () => {}
  })
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant also lets promise callbacks run, so even `pass(0)` carries a failed try on to
 * its next pause, or an ended pause on to its next try.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

test('asks again after growing pauses, and at once when the chances are better', async () => {
  const ask = jest.fn(async () => {
    if (ask.mock.calls.length < 6) throw new Error('offline')
    return 'leagues'
  })
  const answer = untilAnswered(ask, new AbortController().signal)
  await pass(1000)
  expect(ask).toHaveBeenCalledTimes(2)
  // The second pause lasts 2000 ms, so 1999 leaves it one short.
  await pass(1999)
  expect(ask).toHaveBeenCalledTimes(2)
  await pass(1)
  expect(ask).toHaveBeenCalledTimes(3)

  // Left alone, this third pause would take 4000 ms.
  changePhase('active')
  await pass(0)
  expect(ask).toHaveBeenCalledTimes(4)
  changeConnection({isConnected: false})
  await pass(0)
  expect(ask).toHaveBeenCalledTimes(4)
  changeConnection({isConnected: true})
  await pass(0)
  expect(ask).toHaveBeenCalledTimes(5)
  // Five failures have doubled the pause to 16 000 ms, and the sixth try answers.
  await pass(30_000)
  await expect(answer).resolves.toBe('leagues')
})

test('stops when nobody needs the answer any more', async () => {
  const asking = new AbortController()
  const ask = jest.fn().mockRejectedValue(new Error('offline'))
  const answer = untilAnswered(ask, asking.signal)
  // Lets the first try fail, so that the abort falls into a pause.
  await pass(0)
  asking.abort()
  await expect(answer).resolves.toBeUndefined()
  await pass(60_000)
  expect(ask).toHaveBeenCalledTimes(1)
})
