/*
 * Checks that each table under `GraphQL` has a namesake in the library with the same values, while
 * its keys may differ.
 */
import * as constants from '@dfs/constants'

const {GraphQL} = constants
const library: Record<string, unknown> = {...constants}

test('the schema holds the values of the library under keys of its own', () => {
  for (const [name, twin] of Object.entries(GraphQL)) {
    // Comparing sets ignores the order, and two keys that share a value count once.
    const values = new Set(Object.values(library[name] as object))
    expect(new Set(Object.values(twin))).toEqual(values)
    for (const key of Object.keys(twin)) expect(key).toMatch(/^[A-Z\d_]+$/)
  }
  expect(GraphQL.TrackingStatus.READY_TO_RE_RESOLVE).toBe('readyToReResolve')
  expect(GraphQL.Leagues.ESPORTS_CS_2).toBe('esportsCS2')
  expect(GraphQL.HeroActionType.REFER_A_FRIEND).toBe('referAFriend')
  expect(GraphQL.SportsDataStatistics.PLAYER_180_S).toBe('PLAYER_180S')
  expect(GraphQL.Sorting.DESC).toBe(constants.Sorting.DESCENDING)
})
