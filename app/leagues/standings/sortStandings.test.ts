/*
 * Checks the order that each kind of key gives in both directions, on three rows whose ids are
 * joined into a short word.
 */
import type {LeagueStanding} from '@app/domain/standings'
import {sortStandings} from './sortStandings'

const row = (
  memberId: string,
  totalPoints: number,
  [wins, ties]: [number, number],
  displayName?: string,
): LeagueStanding => ({
  memberId,
  totalPoints,
  record: {wins, losses: 0, ties},
  membership: displayName
    ? {_id: memberId, groupId: 'g', userId: memberId, displayName}
    : undefined,
})

/**
 * Two share their five wins, so only ties part them, and the last has no membership, hence no name
 * to sort by.
 */
const rows = [
  row('a', 10, [5, 2], 'birdie'),
  row('b', 30, [5, 0], 'Albatross'),
  row('c', 20, [7, 1]),
]

test.each([
  ['totalPoints', 'number', 'asc', 'bca'],
  ['totalPoints', 'number', 'desc', 'acb'],
  ['record', 'number', 'asc', 'cba'],
  ['membership.displayName', 'string', 'asc', 'bac'],
  ['membership.displayName', 'string', 'desc', 'cab'],
] as const)('by %s as a %s, %s', (key, type, direction, expected) => {
  // All cases sort the same array, which works because sorting leaves it as it was.
  const sorted = sortStandings(rows, {key, type, direction})
  expect(sorted.map(({memberId}) => memberId).join('')).toBe(expected)
})
