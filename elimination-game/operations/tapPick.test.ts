/*
 * Checks how long tapPick goes on sending, which of two picks it repeats, and that a tapped pick
 * outlives the opening of another game. The tests share one store and one mocked fetchGraphQL, so
 * each sets anew the replies and the round it needs.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useTappedPick} from '../game/useTappedPick'
import {setTapped} from '../store/slices/answer'
import {setEntry} from '../store/slices/entries'
import {setQuestions} from '../store/slices/question'
import {StoreProvider, store} from '../store/store'
import {fetchGraphQL} from './fetchGraphQL'
import {tapPick} from './tapPick'

jest.mock('./fetchGraphQL', () => ({
  fetchGraphQL: jest.fn(),
  gameConfig: () => ({groupId: 'everyone'}),
}))

const contestId = 'c'
const inSeconds = (seconds: number) =>
  new Date(Date.now() + seconds * 1000).toISOString()

/**
 * Puts the round in as available, the one status in which tapPick sends. Calling it again replaces
 * the round, here to bring a lock time later.
 */
function openRound(lockTime?: string): void {
  const q = {_id: 'q', status: 'available', lockBehavior: {details: {lockTime}}}
  store.dispatch(setQuestions({contestId, questions: {q}}))
}

test('a pick is sent until the round locks, though its lock time came after the tap', async () => {
  jest.useFakeTimers()
  const send = jest.mocked(fetchGraphQL).mockRejectedValue(new Error('offline'))
  openRound()
  // Not awaited yet: the tries go on only as the fake time is moved.
  const sending = tapPick(contestId, 'q', 'heads')
  openRound(inSeconds(30))
  // Without the lock time the tries would end 10 seconds after the tap; with it they may go on
  // until 40.
  await jest.advanceTimersByTimeAsync(20_000)
  const newAnswers = [{_id: 'a', questionId: 'q'}]
  send.mockClear().mockResolvedValue({submitAnswer: {newAnswers}})
  await jest.advanceTimersByTimeAsync(2000)
  await sending
  expect(send).toHaveBeenCalledTimes(1)
})

test('of two picks that didn’t arrive, only the newer one is sent again', async () => {
  jest.useFakeTimers()
  // Unlike mockClear, a reset also drops the replies that the test before has set.
  const send = jest.mocked(fetchGraphQL).mockReset()
  for (const _ of ['heads', 'tails']) {
    send.mockRejectedValueOnce(new Error('offline'))
  }
  const newAnswers = [{_id: 'a', questionId: 'q'}]
  send.mockResolvedValue({submitAnswer: {newAnswers}})
  openRound(inSeconds(30))
  const picks = [
    tapPick(contestId, 'q', 'heads'),
    tapPick(contestId, 'q', 'tails'),
  ]
  await jest.advanceTimersByTimeAsync(5000)
  await Promise.all(picks)
  const sent = send.mock.calls.map(([{variables}]) => variables?.choiceId)
  // Both first tries fail. By then the second tap has replaced the first in the store, so 'heads'
  // ends unsent and only 'tails' goes out again.
  expect(sent).toEqual(['heads', 'tails', 'tails'])
})

test('a pick on its way stays while another game is opened', async () => {
  jest.useRealTimers()
  jest.mocked(fetchGraphQL).mockResolvedValue({getAnswers: []})
  openRound(inSeconds(30))
  store.dispatch(setEntry({contestId: 'other', entry: {_id: 'e'}}))
  const tapped = {questionId: 'q', selection: {choiceId: 'heads'}}
  store.dispatch(setTapped({tapped}))
  renderHook(() => useTappedPick('other'), {wrapper: StoreProvider})
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(store.getState().answer.tapped).toEqual(tapped)
})
