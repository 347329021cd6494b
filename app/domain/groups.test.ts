/*
 * Checks member counts, id lists and how a league's tournaments are picked and sorted into
 * schedules. The league in the picking test is frozen, so a function that changed its argument
 * would throw.
 */
import type {Group} from '@services/shared/records'
import {GroupUtil} from './groups'
import {isGameInFuture, TournamentUtil} from './tournaments'

// More players than needed give 0 and not -2, and a group without a minimum lacks nobody.
test.each([
  [6, 8, 0],
  [6, 4, 2],
  [undefined, 4, 0],
])('of at least %s players %s are there', (minUsers, present, missing) => {
  const group: Group = {_id: 'g', registrationSettings: {minUsers}}
  expect(
    GroupUtil.getMissingMembersCount(group, new Array(present).fill({})),
  ).toBe(missing)
})

test('ids that can’t be asked for are dropped', () => {
  expect(
    GroupUtil.removeInitializedFromIdArray(['initialized', '', 'g1', null]),
  ).toEqual(['g1'])
  expect(GroupUtil.removeInitializedFromIdArray(undefined)).toEqual([])
})

/**
 * The first game is both playoff and featured, and the cases expect it in the playoff schedule
 * alone.
 */
const games = [
  {contestId: 'p', isPlayoff: true, isFeatured: true},
  {contestId: 'f', isFeatured: true},
  {contestId: 't'},
]

// A tournament schedule takes in the featured game too, and an unknown kind leaves both lists
// empty.
test.each([
  ['playoff', [], ['p']],
  ['featured', ['f'], ['p']],
  ['tournament', ['f', 't'], ['p']],
  ['other', [], []],
])('a %s schedule', (kind, regularSeasonSchedule, playoffSchedule) => {
  expect(TournamentUtil.pullContestIds(games, kind)).toEqual({
    regularSeasonSchedule,
    playoffSchedule,
  })
})

test('picking tournaments leaves the given league as it was, and playoffs stay', () => {
  const league = Object.freeze({
    name: 'Us',
    selectedTournaments: Object.freeze({
      regularSeasonSchedule: Object.freeze(['a']) as string[],
      playoffSchedule: ['p'],
    }),
  })
  const more = TournamentUtil.selectId('b')(league)
  expect(more).toEqual({
    name: 'Us',
    selectedTournaments: {
      regularSeasonSchedule: ['a', 'b'],
      playoffSchedule: ['p'],
    },
  })
  // 'a' leaves the regular season, while 'p' stays although it is deselected, because it belongs
  // to the playoffs.
  const fewer = TournamentUtil.deselectId('p')(
    TournamentUtil.deselectId('a')(more),
  )
  expect(fewer.selectedTournaments).toEqual({
    regularSeasonSchedule: ['b'],
    playoffSchedule: ['p'],
  })
})

test.each([
  ['2024-04-11', false],
  ['2024-04-12', true],
  [undefined, false],
])(
  'on the evening of April 11 a tournament of %s is still to come: %s',
  (start_date, isFuture) => {
    const game = {extendedFields: {start_date}}
    // Months count from 0, so 3 is April, and the time is 22:00 local. Whole days are compared:
    // the 12th is to come though two hours away, the 11th is not.
    const now = new Date(2024, 3, 11, 22)
    expect(isGameInFuture({game, now})).toBe(isFuture)
  },
)
