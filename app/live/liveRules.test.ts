/*
 * Checks the rules that decide what is followed, what is reloaded and which callback hears of an
 * event, largely with tables of input and result. The two tests of the groups go through the real
 * store, which nothing resets here, so each sets what it needs and its steps build on one another.
 */
import {store} from '@app/store'
import {setHomeRoyaleCards} from '@app/store/slices/homeScreen'
import {setLeagues} from '@app/store/slices/leagues'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {callbacksFor} from './contestCallbacks'
import {changesOnlyStatus} from './contestEvents'
import {
  selectLeagueInterests,
  selectRoyaleCardGroupIds,
  withGroups,
} from './groupInterests'
import {scoringReloads} from './leaderboardCreated'
import {isWorrying} from './useSilenceWatchdog'

// Of these, just 'upcoming' together with a contest counts; another status, none at all or a
// missing contest doesn't.
test.each([
  [{contestId: 'c', newStatus: 'upcoming'}, true],
  [{contestId: 'c', newStatus: 'active'}, false],
  [{contestId: 'c', newStatus: 'closed'}, false],
  [{contestId: 'c'}, false],
  [{newStatus: 'upcoming'}, false],
])('the status alone changes with %j: %s', (event, expected) => {
  expect(changesOnlyStatus(event)).toBe(expected)
})

test.each([
  [{contestId: 'c'}, 'u', 'contest entries'],
  [{contestId: 'c'}, null, 'contest'],
  [
    {contestId: 'c', scoreboardUpdated: true, changedQuestionIds: ['q']},
    'u',
    'contest entries scoreboards questions',
  ],
  [
    {scoreboardUpdated: true, changedQuestionIds: ['q']},
    'u',
    'scoreboards questions',
  ],
  [{scoreboardUpdated: false, changedQuestionIds: []}, 'u', ''],
])('a new leaderboard %j for %s reloads: %s', (event, userId, expected) => {
  // The names come in the order in which scoringReloads lists them, so the joined text is stable.
  expect(scoringReloads(event, userId).join(' ')).toBe(expected)
})

// Both ends are left out: a silence worries when it is longer than two minutes and shorter than
// six.
test.each([
  [120_000, false],
  [120_001, true],
  [359_999, true],
  [360_000, false],
])('a silence of %i ms is worrying: %s', (silence, expected) => {
  expect(isWorrying(silence)).toBe(expected)
})

test('groups are followed once there are leagues and a current one', () => {
  const interests = () => selectLeagueInterests(store.getState())
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'b'}))
  // A current league alone isn't enough. This holds only while no earlier test has put leagues
  // into the shared store.
  expect(interests()).toBeUndefined()

  store.dispatch(setLeagues({leagues: {b: {_id: 'b'}, a: {_id: 'a'}}}))
  expect(interests()).toEqual(['general', 'b', 'a'])
  store.dispatch(setCurrentLeagueId({currentLeagueId: ''}))
  expect(interests()).toBeUndefined()
})

test('royale cards add the groups that are missing', () => {
  const homeRoyaleCards = ['r1', 'a', 'r1'].map(groupId => ({groupId}))
  store.dispatch(setHomeRoyaleCards({HomeRoyaleControl: {homeRoyaleCards}}))
  const groupIds = selectRoyaleCardGroupIds(store.getState())
  const interests = withGroups(['general', 'a'], groupIds)
  expect(interests).toEqual(['general', 'a', 'r1'])
  // The very same array, not just an equal one, so whoever compares by reference sees no change.
  expect(withGroups(interests, groupIds)).toBe(interests)
})

test('an event reaches only the callbacks of its contest', () => {
  const [trifecta, current, scored] = [jest.fn(), jest.fn(), jest.fn()]
  // 't' belongs to the first set of callbacks, which has none for leaderboards, so its scoring
  // must not fall through to the second.
  const callbacks = callbacksFor(
    ['t'],
    {onContestUpdated: trifecta},
    {onContestUpdated: current, onLeaderboardCreated: scored},
  )
  for (const contestId of ['t', 'c']) {
    callbacks.onContestUpdated?.({contestId})
    callbacks.onLeaderboardCreated?.({contestId})
  }
  expect(trifecta.mock.calls).toEqual([[{contestId: 't'}]])
  expect(current.mock.calls).toEqual([[{contestId: 'c'}]])
  expect(scored.mock.calls).toEqual([[{contestId: 'c'}]])
})
