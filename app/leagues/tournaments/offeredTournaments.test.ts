/*
 * Checks which contests are offered and in what order, then how ids picked from them are split
 * into a schedule. The contests are built small, with just the fields that the rules look at.
 */
import type {GolfContest, GolfGame} from '@services/shared/records'
import {pickedSchedule} from '../settings/pickedSchedule'
import {offeredTournaments} from './offeredTournaments'

/**
 * Included unless the fields say otherwise, as they are spread last. Each contest has one game
 * with an id of its own, so a mix-up of the two ids would show.
 */
const contest = (
  _id: string,
  status: GolfContest['status'],
  fields: GolfGame['extendedFields'],
): GolfContest => ({
  _id,
  status,
  games: [{_id: `${_id}-game`, extendedFields: {isIncluded: true, ...fields}}],
})

test('only what can still be played is offered, earliest first', () => {
  const offered = offeredTournaments(
    [
      contest('later', 'shell', {start_date: '2024-05-02'}),
      contest('undated', 'shell', {}),
      contest('third round', 'active', {
        start_date: '2024-04-01',
        currentRound: 3,
      }),
      contest('last round', 'active', {currentRound: 4}),
      contest('completed', 'active', {isCompleted: true}),
      contest('left out', 'upcoming', {isIncluded: false}),
      contest('closed', 'closed', {}),
      {_id: 'without games', status: 'shell'},
      // The server's word for missing.
      {_id: 'null games', status: 'shell', games: null as never},
      {
        _id: 'null fields',
        status: 'shell',
        games: [{_id: 'game', extendedFields: null as never}],
      },
    ],
    Date.parse('2024-04-20'),
  )
  // The undated one counts as starting on the given day, 20 April, and so falls between 1 April
  // and 2 May. Round 3 still passes, round 4 doesn't.
  expect(offered.map(({contestId}) => contestId)).toEqual([
    'third round',
    'undated',
    'later',
  ])
})

test('a schedule keeps playoffs apart, and only what is still offered', () => {
  const offered = offeredTournaments([
    contest('final', 'upcoming', {isPlayoff: true}),
    contest('spring', 'upcoming', {}),
    contest('summer', 'upcoming', {}),
  ])
  // The schedule follows the order of the picked ids, summer before spring, although the offer has
  // them the other way round. An id that isn't offered is dropped without an error.
  expect(
    pickedSchedule(['summer', 'gone', 'final', 'spring'], offered),
  ).toEqual({
    regularSeasonSchedule: ['summer', 'spring'],
    playoffSchedule: ['final'],
  })
})
