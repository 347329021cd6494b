/*
 * Hands events straight to the handlers and checks what they leave in the real store and which
 * questions they ask the server for. The table looks at both for each case, because a handler may
 * work from the stored round, ask for it anew, or do neither.
 */
import {getQuestions} from '../operations/getQuestions'
import {entriesSelector} from '../store/selectors'
import {setConfig} from '../store/slices/config'
import {setActiveContestId, setLockTime} from '../store/slices/game'
import {setQuestions} from '../store/slices/question'
import {store} from '../store/store'
import {handlers} from './handlers'

// The read resolves to a function that does nothing, so a request is recorded but changes no
// state.
jest.mock('../operations/getQuestions', () => ({
  getQuestions: jest.fn(async () => () => {}),
}))
const asked = jest.mocked(getQuestions)

const contestId = 'open'
const lockTime = '2024-01-01T00:00:20.000Z'
const round = (id: string, details: object) => ({
  _id: id,
  status: 'created',
  questionGrouping: {identifier: id},
  lockBehavior: {details},
})
/**
 * Only "timed" knows when it locks; "loose" makes the handler look elsewhere for its end.
 */
const questions = {timed: round('timed', {lockTime}), loose: round('loose', {})}

beforeEach(() => {
  // This forgets the calls of the case before but keeps the mocked implementation.
  asked.mockClear()
  store.dispatch(setActiveContestId({contestId}))
  // "before" is a marker: where it is still found, no handler has set the lock time.
  store.dispatch(setLockTime({lockTime: 'before'}))
  // The other contest gets the same rounds, so its case finds a stored round and fails to move the
  // clock only because that contest is not the open one.
  for (const id of [contestId, 'other']) {
    store.dispatch(setQuestions({contestId: id, questions}))
  }
})

const {onQuestionUpdated, onBulkQuestionStatusUpdated} = handlers
const opened = {newStatus: 'available'}
const quiet = {...opened, noClientRefreshNeeded: true}

test.each<[string, () => void, string, object[]]>([
  [
    'a round that says it is unchanged otherwise',
    () => onQuestionUpdated({contestId, questionId: 'timed', ...quiet}),
    lockTime,
    [],
  ],
  [
    'a round that may have changed',
    () => onQuestionUpdated({contestId, questionId: 'timed', ...opened}),
    'before',
    [{contestId, questionId: 'timed'}],
  ],
  [
    'a known group',
    () =>
      onBulkQuestionStatusUpdated({
        contestId,
        questionGroupIdentifier: 'timed',
        ...opened,
      }),
    lockTime,
    [],
  ],
  [
    'a known group without its end',
    () =>
      onBulkQuestionStatusUpdated({
        contestId,
        questionGroupIdentifier: 'loose',
        ...opened,
      }),
    'before',
    [{contestId, questionGroupIdentifier: 'loose'}],
  ],
  [
    'an unknown group',
    () =>
      onBulkQuestionStatusUpdated({
        contestId,
        questionGroupIdentifier: 'new',
        ...opened,
      }),
    'before',
    [{contestId, questionGroupIdentifier: 'new'}],
  ],
  [
    'a round of another contest',
    () =>
      onQuestionUpdated({contestId: 'other', questionId: 'timed', ...quiet}),
    'before',
    [],
  ],
])('%s opens', (_, happen, end, requests) => {
  happen()
  expect(store.getState().game.lockTime).toBe(end)
  // The handlers ask before they return, so the calls can be checked without waiting.
  expect(asked.mock.calls.map(([request]) => request)).toEqual(requests)
})

test('of all players only those of the game’s own group are counted', () => {
  const config = {defaults: {progressiveElimination: {groupId: 'ours'}}}
  store.dispatch(setConfig({config}))
  // The foreign group comes first and is larger, so neither a sum nor the first entry would give
  // 7.
  const entriesCountByGroup = {theirs: 900, ours: 7}
  handlers.onEntriesCountUpdated({contestId, entriesCountByGroup})
  expect(entriesSelector(contestId)(store.getState()).entriesCount).toBe(7)
})
