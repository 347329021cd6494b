/*
 * Feeds lists of actions straight to the reducers of the contest slices, without a store, and
 * compares the resulting state. The helpers fold the actions in order from a starting state, so a
 * case reads as the history of what the player did. Picks and amounts are expected under keys such
 * as `c:multiLine`, squads under the bare contest id.
 */
import type {UnknownAction} from '@reduxjs/toolkit'
import {entriesSlice, setEntries} from './entries'
import {entryFeesSlice, setEntryFee} from './entryFees'
import {
  addPrizeData,
  addSelection,
  clearPicks,
  editPrizeType,
  pickEmSlice,
  removeSelection,
} from './pickEm'
import {
  clearSelections,
  setActiveLeague,
  setActiveLeagueStatistic,
  addSelection as squadPick,
  squadSlice,
} from './squad'

const multiLine = {contestId: 'c', contestRenderType: 'multiLine'} as const
const wheels = {contestId: 'c', contestRenderType: 'wheels'} as const

const picksAfter = (...actions: UnknownAction[]) =>
  actions.reduce(pickEmSlice.reducer, pickEmSlice.getInitialState())
const squadsAfter = (...actions: UnknownAction[]) =>
  actions.reduce(squadSlice.reducer, squadSlice.getInitialState())

/**
 * Keys are optional: `pick('q')` passes an empty list and holds no player.
 */
const pick = (questionId: string, ...sportdataKeys: string[]) =>
  addSelection({...multiLine, questionId, choiceId: 'yes', sportdataKeys})

test('a player of a game is held by the latest pick', () => {
  // Both questions keep their choice, and only the holder of `g:p` moves from q1 to q2.
  const both = [pick('q1', 'g:p'), pick('q2', 'g:p')]
  expect(picksAfter(...both)['c:multiLine']).toMatchObject({
    selections: {q1: 'yes', q2: 'yes'},
    sportDataSelections: {'g:p': 'q2'},
  })

  // The key is freed although q2 holds it by now, because the removal names it in `sportdataKeys`.
  const withKey = {...multiLine, questionId: 'q1', sportdataKeys: ['g:p']}
  expect(
    picksAfter(...both, removeSelection(withKey))['c:multiLine'],
  ).toMatchObject({selections: {q2: 'yes'}, sportDataSelections: {}})

  // Without keys the holder decides: q2 holds `g:p`, so the key goes with it, while the choice of
  // q1 stays.
  const withoutKey = {...multiLine, questionId: 'q2'}
  expect(
    picksAfter(...both, removeSelection(withoutKey))['c:multiLine'],
  ).toMatchObject({selections: {q1: 'yes'}, sportDataSelections: {}})
})

test('removing a pick of an unknown contest leaves three empty maps', () => {
  expect(picksAfter(removeSelection({...multiLine, questionId: 'q'}))).toEqual({
    'c:multiLine': {
      selections: {},
      selectionsData: {},
      sportDataSelections: {},
    },
  })
})

test('one contest has its own picks and prize type for each way to play it', () => {
  const spin = addSelection({...wheels, questionId: 'q', choiceId: 'x'})
  // Clearing without `preserveCurrentTab` deletes the whole multi-line record; the wheels record
  // of the same contest has to stay.
  const both = picksAfter(spin, pick('q'), clearPicks(multiLine))
  // No action set this prize type, so it is the default that the first pick brings.
  expect(both).toMatchObject({'c:wheels': {prizeType: 'wheels'}})
  expect(both).not.toHaveProperty('c:multiLine')
})

test('the next entry starts with the prize type that the player chose', () => {
  // The order matters: `flex` replaces the default that came with the first pick, the clearing
  // keeps it, and the second pick must not put the default back.
  const state = picksAfter(
    pick('q1'),
    editPrizeType({...multiLine, prizeType: 'flex'}),
    addPrizeData({...multiLine, prizeData: {flex: null}, rawMultipliers: {}}),
    clearPicks({...multiLine, preserveCurrentTab: true}),
    pick('q2', 'g:p'),
  )
  // Compared in full rather than with `toMatchObject`, so that prize data left over from before
  // the clearing would fail the test.
  expect(state['c:multiLine']).toEqual({
    prizeType: 'flex',
    selections: {q2: 'yes'},
    selectionsData: {q2: undefined},
    sportDataSelections: {'g:p': 'q2'},
  })
})

// Each row has a history and the complete record expected under `c`. In the last one the statistic
// names no league, so it lands on the active league 1, while league 0 keeps its 0 and the pick
// survives the change of league.
test.each([
  [
    'a league tab',
    [setActiveLeague({contestId: 'c', leagueIndex: 2})],
    {activeLeague: 2, activeStatistic: {2: 0}, selections: {}},
  ],
  [
    'a link to a statistic',
    [
      setActiveLeagueStatistic({
        contestId: 'c',
        statisticIndex: 3,
        leagueIndex: 2,
      }),
    ],
    {activeLeague: 2, activeStatistic: {2: 3}, selections: {}},
  ],
  [
    'another league after a pick',
    [
      setActiveLeague({contestId: 'c', leagueIndex: 0}),
      squadPick({contestId: 'c', question: {_id: 'q'}}),
      setActiveLeague({contestId: 'c', leagueIndex: 1}),
      setActiveLeagueStatistic({contestId: 'c', statisticIndex: 4}),
    ],
    {
      activeLeague: 1,
      activeStatistic: {0: 0, 1: 4},
      selections: {q: {_id: 'q'}},
    },
  ],
])('a squad after %s', (_, actions, record) => {
  expect(squadsAfter(...actions)).toEqual({c: record})
})

test('an amount stays while picks change, and goes with them', () => {
  // One contest in two ways to play it, each with its own amount, so that clearing one shows
  // whether the other is left alone.
  const chosen = [
    multiLine,
    {...multiLine, contestRenderType: 'squad'},
  ] as const
  // The actions of the pick and squad slices go to the entry fee reducer directly, just as a store
  // hands each action to all of its slices.
  const feesAfter = (...actions: UnknownAction[]) =>
    [
      ...chosen.map(contest => setEntryFee({...contest, entryFee: 500})),
      ...actions,
    ].reduce(entryFeesSlice.reducer, {})
  const both = {'c:multiLine': 500, 'c:squad': 500}
  expect(feesAfter(pick('q1'))).toEqual(both)
  // Even a clearing that keeps the tab and the prize type drops the amount.
  expect(
    feesAfter(clearPicks({...multiLine, preserveCurrentTab: true})),
  ).toEqual({'c:squad': 500})
  // This action names no render type, yet it has to hit the squad amount and leave the 500 of
  // `multiLine`.
  expect(feesAfter(clearSelections({contestId: 'c'}))).toEqual({
    'c:multiLine': 500,
  })
})

test('entries are merged unless the list is to be replaced', () => {
  const a = {_id: 'a', contestId: 'c'}
  const b = {_id: 'b', contestId: 'c'}
  const old = {a, b}
  // Shares `b` with the old map but adds a `userId`, so a merge has to prefer the incoming entry
  // and still keep `a`.
  const entriesMap = {b: {...b, userId: 'u'}}
  const after = (overwrite?: boolean) =>
    entriesSlice.reducer(old, setEntries({entriesMap, overwrite}))
  expect(after()).toEqual({...old, ...entriesMap})
  expect(after(true)).toEqual(entriesMap)
})
