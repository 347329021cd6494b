/*
 * Dispatches actions to the app's real store and checks what the selectors and the state then
 * show. The store is one object for the whole file and is not reset between tests, so each test
 * works under contest ids of its own. The table covers which round counts as live; the tests after
 * it cover partial updates of entries, changes to unknown rounds, and the host's configuration
 * staying writable.
 */
import type {EliminationQuestion} from './records'
import {entriesSelector, selectLiveQuestion} from './selectors'
import {setConfig} from './slices/config'
import {
  setEntry,
  updateEntryChoiceCount,
  updateEntryCounts,
  updateEntryStatus,
} from './slices/entries'
import {setQuestions, updateQuestionStatus} from './slices/question'
import {store} from './store'

let contests = 0

/**
 * A missing date stands for a round whose creation is not known.
 */
type Round = [status: string, createdDate: string | undefined]

// Each row holds a title, the rounds, and the index of the round expected to be live, or undefined
// for none. In the second row index 1 wins over index 2, although that one is newer, because it is
// still only "created".
test.each<[string, Round[], number | undefined]>([
  [
    'the open round, though another came later',
    [
      ['available', '2024-01-01T00:00:00.000Z'],
      ['resolved', '2024-01-01T00:05:00.000Z'],
    ],
    0,
  ],
  [
    'the newest of those that were opened',
    [
      ['resolved', '2024-01-01T00:00:00.000Z'],
      ['resolved', '2024-01-01T00:05:00.000Z'],
      ['created', '2024-01-01T00:10:00.000Z'],
    ],
    1,
  ],
  [
    'none before the first',
    [['created', '2024-01-01T00:00:00.000Z']],
    undefined,
  ],
  [
    'found beside one without its creation',
    [
      ['resolved', undefined],
      ['resolved', '2024-01-01T00:05:00.000Z'],
    ],
    1,
  ],
  ['none without its creation', [['resolved', undefined]], undefined],
  ['none without a round', [], undefined],
])('the live round is %s', (_, rounds, live) => {
  // A fresh id for each row: questions merge into a contest's record, so a shared id would let
  // rounds of earlier rows take part.
  contests += 1
  const contestId = `contest-${contests}`
  const questions = rounds.map(
    ([status, createdDate], i): EliminationQuestion => ({
      _id: `round-${i}`,
      status,
      audit: {createdDate},
    }),
  )
  store.dispatch(
    setQuestions({
      contestId,
      questions: Object.fromEntries(questions.map(it => [it._id, it])),
    }),
  )
  const found = selectLiveQuestion(contestId)(store.getState())
  expect(found?._id).toBe(live === undefined ? undefined : `round-${live}`)
})

test('each event changes its own part of an entry', () => {
  const contestId = 'c1'
  const entry = () => entriesSelector(contestId)(store.getState())
  // Without an entry there is nothing to give a status to, and the update must not leave an empty
  // record behind.
  store.dispatch(updateEntryStatus({contestId, entryStatus: 'open'}))
  expect(store.getState().entries[contestId]).toBeUndefined()

  store.dispatch(updateEntryCounts({contestId, count: 7}))
  store.dispatch(setEntry({contestId, entry: {_id: 'e1'}}))
  store.dispatch(updateEntryStatus({contestId, entryStatus: 'open'}))
  // The counts of the latest question replace those before, so after q1 and q2 only q2 is
  // expected.
  for (const questionId of ['q1', 'q2']) {
    store.dispatch(
      updateEntryChoiceCount({contestId, questionId, choiceCounts: {a: 3}}),
    )
  }
  expect(entry()).toEqual({
    entriesCount: 7,
    entry: {_id: 'e1', entryStatus: 'open'},
    entryChoiceCount: {q2: {a: 3}},
  })
})

test('a round that nobody has asked for stays unknown', () => {
  const change = {contestId: 'new', questionId: 'q', status: 'locked'}
  store.dispatch(updateQuestionStatus(change))
  expect(store.getState().question.new).toBeUndefined()
})

test('the host may go on changing its own configuration', () => {
  const config = {defaults: {progressiveElimination: {groupId: 'a'}}}
  store.dispatch(setConfig({config}))
  // Modules run in strict mode, where writing to a frozen object throws; the assignment thus shows
  // that the store did not freeze what it was given.
  expect(() => {
    config.defaults.progressiveElimination.groupId = 'b'
  }).not.toThrow()
})
