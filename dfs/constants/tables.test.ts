import * as constants from '@dfs/constants'
import {COLORS} from '@dfs/styles/colors'
import {Typography} from '@dfs/styles/typography'

const {GraphQL, NAVIGATION_SCREENS} = constants
const library: Record<string, unknown> = {...constants}
const size = (table: object) => Object.keys(table).length

test('every table is complete', () => {
  const screens = Object.values(NAVIGATION_SCREENS).flatMap(group =>
    typeof group === 'string' ? [group] : Object.values(group),
  )
  expect(new Set(screens).size).toBe(105)
  expect({
    screens: screens.length,
    colours: size(COLORS),
    textStyles: size(Typography),
    states: constants.US_STATES.length,
    leagues: size(constants.Leagues),
    statistics: size(constants.SportsDataStatistics),
    contentTypes: size(constants.ContentTypes),
    services: size(constants.Services),
    operations: size(constants.GraphQLOperations),
    events: size(constants.GAEvents),
    schema: size(GraphQL),
  }).toEqual({
    screens: 105,
    colours: 71,
    textStyles: 35,
    states: 52,
    leagues: 51,
    statistics: 174,
    contentTypes: 25,
    services: 15,
    operations: 24,
    events: 36,
    schema: 42,
  })
})

test('the schema holds the values of the library under keys of its own', () => {
  for (const [name, twin] of Object.entries(GraphQL)) {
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
