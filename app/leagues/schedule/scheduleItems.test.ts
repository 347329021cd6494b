/*
 * Checks how a tournament's title is broken into lines and in which order the schedule's items
 * stand. The texts are loaded first, because the item for the whole season takes its title from
 * them.
 */
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import type {GolfContest} from '@services/shared/records'
import {scheduleItems, tournamentTitle} from './scheduleItems'

beforeAll(() => texts.load('golf', en))

const days = {start: '2024-03-07', end: '2024-03-10'}

// The names lie on both sides of the limits: 12 characters leave the days on the same line, 13
// push them to the next. At exactly 34 a name stays whole although it has a blank; the longer one
// breaks at its last blank within the first 34, and 35 letters without a blank can't break.
test.each([
  ['A'.repeat(12), `${'A'.repeat(12)} (Mar 07-Mar 10)`],
  ['A'.repeat(13), `${'A'.repeat(13)}\n(Mar 07-Mar 10)`],
  [`Harbour ${'B'.repeat(26)}`, `Harbour ${'B'.repeat(26)}\n(Mar 07-Mar 10)`],
  [
    'Northern Valley Invitational Championship',
    'Northern Valley Invitational\nChampionship\n(Mar 07-Mar 10)',
  ],
  ['A'.repeat(35), `${'A'.repeat(35)}\n(Mar 07-Mar 10)`],
])('the title of %s', (name, expected) => {
  expect(tournamentTitle({name, ...days})).toBe(expected)
})

test('tournaments stand in their order; one that is only planned comes last', () => {
  const contest = (_id: string, start_date?: string): GolfContest => ({
    _id,
    status: 'shell',
    // The server sends null for a name that isn't set.
    games: start_date
      ? [{_id, name: null as never, extendedFields: {start_date}}]
      : undefined,
  })
  // Two contests share a date and are expected in the order given here, which holds because sortBy
  // is stable.
  const items = scheduleItems(
    [
      contest('planned'),
      contest('late', '2024-04-01'),
      contest('one', '2024-03-01'),
      contest('other', '2024-03-01'),
    ],
    texts.golf,
  )
  expect(items.map(({id}) => id)).toEqual([
    'full-schedule-id',
    'one',
    'other',
    'late',
    'planned',
  ])
  expect(items.at(-1)?.title).toBe('')
})
