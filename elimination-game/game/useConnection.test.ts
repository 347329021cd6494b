/*
 * Runs the hook against the real store, with a mocked game read and fake timers, so that each test
 * decides how long a read takes or whether it fails. Time moves only through pass, and the
 * connection is taken from the hook's result afterwards.
 */
import {act, renderHook} from '@testing-library/react-native'
import {readGame} from '../operations/readGame'
import {updateEntryChoiceCount} from '../store/slices/entries'
import {setQuestions} from '../store/slices/question'
import {store} from '../store/store'
import {useConnection} from './useConnection'

// Only the read itself is replaced, since the hook also takes LONGEST_PAUSE from this module.
jest.mock('../operations/readGame', () => ({
  ...jest.requireActual('../operations/readGame'),
  readGame: jest.fn(),
}))
const read = jest.mocked(readGame)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises settle between timers, and act applies the state they set before
 * a test looks at it.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const takes = (ms: number) => () =>
  new Promise<void>(resolve => setTimeout(resolve, ms))

test('the game is live while all is heard, however long it is read again', async () => {
  read.mockImplementation(takes(100))
  const {result} = renderHook(() => useConnection('c', 'ann'))
  const states = [result.current.connection]
  const then = async (ms: number, happen = () => {}) => {
    act(happen)
    await pass(ms)
    states.push(result.current.connection)
  }
  // The first read takes 100 ms, so after 150 it has answered, and without a hearing that means
  // "lost".
  await then(150)
  // A new read now outlasts the 5 seconds waited below, so "live" has to rest on the earlier
  // answer.
  read.mockImplementation(takes(10_000))
  await then(5000, () => result.current.onHearing())
  await then(10, () => result.current.onBreak())
  await then(5000, () => result.current.onHearing())
  expect(states.join(' ')).toBe('opening lost live lost live')
})

test('a server that was overrun is asked every few seconds', async () => {
  read.mockRejectedValue(new Error('overrun'))
  const {result} = renderHook(() => useConnection('c', 'ben'))
  await pass(60_000)
  // After a minute of failures, an answer must get through within 3 seconds; "lost" instead of
  // "opening" proves that it did.
  read.mockResolvedValue()
  await pass(3000)
  expect(result.current.connection).toBe('lost')
})

test.each([
  ['available', undefined],
  ['locked', 3],
])(
  'back in a round that was %s, the player reads %s for heads',
  async (status, count) => {
    // Round and counts are stored before the hook mounts, as if left from an earlier visit.
    const questions = {flip: {_id: 'flip', status}}
    store.dispatch(setQuestions({contestId: 'c', questions}))
    const counts = {questionId: 'flip', choiceCounts: {heads: 3}}
    store.dispatch(updateEntryChoiceCount({contestId: 'c', ...counts}))
    renderHook(() => useConnection('c', 'ann'))
    await pass(0)
    const known = store.getState().entries.c?.entryChoiceCount?.flip
    expect(known?.heads).toBe(count)
  },
)
