/*
 * Checks that a valid entry needs both a number of picks within the limits, here two or three, and
 * players of at least two different teams.
 */
import type {FantasyQuestion} from '@dfs/store/records'
import {squadQualifiers} from './squadQualifiers'

test.each([
  ['two teams', ['gulls', 'rams'], true],
  ['one team', ['gulls', 'gulls'], false],
  ['too few players', ['gulls'], false],
  ['too many', ['gulls', 'rams', 'gulls', 'rams'], false],
  ['nobody', [], false],
])('a squad of %s', (_, teams, isValid) => {
  // The index becomes the record's key, so two players of one team stay two picks.
  const picked = teams.map((teamId, index) => [index, {teamId}])
  const selections: Record<string, FantasyQuestion> = Object.fromEntries(picked)
  const limits = {minLegs: 2, maxLegs: 3}
  expect(squadQualifiers(selections, limits).isValidEntry).toBe(isValid)
})
