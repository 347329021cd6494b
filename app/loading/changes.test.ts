/*
 * Checks decisions that need neither a store nor a server: what a phase change asks for, what news
 * of a question leads to, and how request arguments follow the configuration.
 */
import {leagueCardsQuery, sponsorsQuery} from './cardQueries'
import {phaseChange} from './phaseChange'
import {questionChange} from './questionUpdated'

// Passing through 'inactive' changes nothing by itself. Updates pause once the app reaches the
// background and resume only when it is active again.
test.each([
  ['active', 'background', 'pause'],
  ['inactive', 'background', 'pause'],
  ['background', 'active', 'resume'],
  ['active', 'inactive', undefined],
  ['inactive', 'active', undefined],
  ['background', 'inactive', undefined],
] as const)('from %s to %s: %s', (from, to, expected) => {
  expect(phaseChange(from, to)).toBe(expected)
})

const HERE = {contestId: 'here'}

// A new status is set directly on a stored question, whatever its contest. Otherwise a question is
// loaded only if it belongs to the current contest. `noClientRefreshNeeded` spares that load only
// when the question is stored; one that isn't has to be loaded anyway.
test.each([
  [{...HERE, newStatus: 'locked'}, true, 'setStatus'],
  [{contestId: 'other', newStatus: 'locked'}, true, 'setStatus'],
  [{...HERE, newStatus: 'available'}, false, 'load'],
  [HERE, true, 'load'],
  [{...HERE, noClientRefreshNeeded: true}, true, undefined],
  [{...HERE, noClientRefreshNeeded: true}, false, 'load'],
  [{contestId: 'other'}, false, undefined],
  [{}, false, undefined],
])(
  'news %j of a question that is stored (%s): %s',
  (news, isStored, change) => {
    const place = {isStored, currentContestId: 'here'}
    expect(questionChange(news, place)).toBe(change)
  },
)

test('the cards are asked for with what the configuration says, or its defaults', () => {
  const settings = {
    minimumRegularSeasonTournaments: 5,
    ads: {royaleCarouselMaxAds: 0},
  }
  expect(leagueCardsQuery({defaults: {settings}}, 'url', 'c')).toMatchObject({
    minGameCount: 5,
    shouldShowRepeatedGroups: false,
  })
  expect(leagueCardsQuery(null, 'url', 'c').minGameCount).toBe(3)
  // The 0 survives as a real setting, while the two limits that aren't configured become 1.
  expect(sponsorsQuery({defaults: {settings}}, 'url')).toEqual({
    graphQlUrl: 'url',
    ondrelCarouselMaxAds: 1,
    royaleCarouselMaxAds: 0,
    leaguesCarouselMaxAds: 1,
  })
})
