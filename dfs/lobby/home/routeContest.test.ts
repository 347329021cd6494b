/*
 * Checks a table of type and render type pairs against the route each should give, including pairs
 * where the two point to different routes.
 */
import {type ContestRoute, routeContest} from './routeContest'

test.each<[string, string, ContestRoute]>([
  ['squad', 'multiLine', 'squad'],
  ['pickEm', 'gameScore', 'gameScore'],
  ['multiLine', 'multiSport', 'multiSport'],
  ['multiLine', 'wheels', 'wheels'],
  ['multiLine', 'multiLine', 'pickEmTab'],
  ['evergreen', 'evergreen', 'invalid'],
  ['progressiveElimination', 'progressiveElimination', 'invalid'],
])('%s drawn as %s opens %s', (type, renderType, route) => {
  expect(routeContest({_id: 'c', type, renderType})).toBe(route)
})
