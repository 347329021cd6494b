/*
 * Runs the group event handlers against the real store, with only the managers behind them mocked.
 * Each test starts from a reset store, sends events straight to the handlers and looks at what was
 * stored and which requests were made. Work that a handler starts without awaiting needs settled
 * before it can be checked.
 */
import {store} from '@app/store'
import {resetAllStateAction} from '@app/store/rootReducer'
import {setLeagueMemberships} from '@app/store/slices/leagueMemberships'
import {setMatchups} from '@app/store/slices/matchups'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {
  groupCreatedSSE,
  groupStatusUpdatedSSE,
  groupUpdatedSSE,
  membershipCreatedSSE,
  membershipDeletedSSE,
  membershipUpdatedSSE,
  processContestClosedSSE,
} from './groupHandlers'

const {dispatch, getState} = store
const graphQL = jest.fn()
const groupManager = {
  getGroup: jest.fn(),
  getGroups: jest.fn(),
  getGroupMemberships: jest.fn(),
  getMembershipForUser: jest.fn(),
  getSeasonLongLeaderboard: jest.fn(),
}
// The handlers look up their managers when they run, so filling the registry once is enough. The
// cast is needed because only three managers are given.
managers.fill({
  configManager: {getCurrentConfig: () => ({})},
  networkingManager: {graphQL, freshAccessToken: async () => undefined},
  groupManager,
} as unknown as ManagerRegistry)

beforeEach(() => {
  // A reset also removes answers left over from an earlier test, which merely clearing the calls
  // would not.
  for (const mock of [graphQL, ...Object.values(groupManager)]) mock.mockReset()
  dispatch(resetAllStateAction())
})

/** Reloads that live events ask for are gathered for up to a second. */
const settled = () => new Promise(resolve => setTimeout(resolve, 1100))

test('the player’s own membership is read only when it is gone', async () => {
  const own = {_id: 'm', groupId: 'g', userId: 'me'}
  dispatch(setLeagueMemberships({leagueMemberships: [own]}))
  const event = {
    data: {groupId: 'g', userId: 'me', memberId: 'm'},
    dispatch,
    currentUserId: 'me',
  }
  // Both return early, since userId equals currentUserId. The deletion below makes no such check
  // and removes the membership.
  await membershipCreatedSSE(event)
  await membershipUpdatedSSE(event)
  expect(getState().leagueMemberships).toEqual({m: own})
  await membershipDeletedSSE(event)
  expect(getState().leagueMemberships).toEqual({})
  expect(groupManager.getGroupMemberships).not.toHaveBeenCalled()
  expect(groupManager.getMembershipForUser).not.toHaveBeenCalled()
})

test('another member’s new team name stands in the schedule too', async () => {
  const member = {_id: 'm', groupId: 'g', userId: 'ben', displayName: 'Bogeys'}
  dispatch(setLeagueMemberships({leagueMemberships: [member]}))
  // The matchup carries its own copy of the member, so updating the membership alone would leave
  // the name Bogeys here.
  dispatch(setMatchups({matchups: [{_id: 'w', details: {awayMember: member}}]}))
  groupManager.getMembershipForUser.mockResolvedValueOnce({
    membership: {...member, displayName: 'Birdies'},
  })
  await membershipUpdatedSSE({
    data: {groupId: 'g', userId: 'ben'},
    dispatch,
    currentUserId: 'me',
  })
  const {matchups} = getState()
  expect(matchups.w?.details?.awayMember?.displayName).toBe('Birdies')
})

test('a changed group that isn’t known yet is added', async () => {
  groupManager.getGroup.mockResolvedValueOnce({group: {_id: 'g'}})
  // The reset store holds no leagues, so updateLeague has to add this one rather than change it.
  await groupUpdatedSSE({data: {groupId: 'g'}, dispatch})
  expect(getState().leagues).toEqual({g: {_id: 'g'}})
})

test('a league that begins while it is first read has begun', async () => {
  // The status event comes while the request is under way. The answer still says registration, but
  // the newer active must win when the league is stored.
  groupManager.getGroup.mockImplementationOnce(async () => {
    const data = {groupId: 'g', newStatus: 'active'}
    groupStatusUpdatedSSE({data, dispatch, leaderboardGroupIds: []})
    return {group: {_id: 'g', status: 'registration'}}
  })
  await groupCreatedSSE({data: {groupId: 'g'}, dispatch})
  expect(getState().leagues.g?.status).toBe('active')
})

test('one leaderboard that fails leaves the others be', async () => {
  groupManager.getSeasonLongLeaderboard.mockImplementation(
    async ({groupId}) => {
      // The id "bad" is asked for and refused, the empty id is never asked for, and "good" is
      // stored: three ids, two requests, one leaderboard.
      if (groupId === 'bad') return {error: {statusCode: 403}}
      return {leaderboard: {details: {standings: []}}}
    },
  )
  groupStatusUpdatedSSE({
    data: {groupId: 'unknown', newStatus: 'active'},
    dispatch,
    leaderboardGroupIds: ['bad', '', 'good'],
  })
  // The handler returns before its reads are done.
  await settled()
  expect(Object.keys(getState().leaderboards.groups)).toEqual(['good'])
  expect(groupManager.getSeasonLongLeaderboard).toHaveBeenCalledTimes(2)
})

test('a closed contest brings every contest up to date, then the rest', async () => {
  // Answers the request for all contests, the first step of the handler.
  graphQL.mockResolvedValueOnce({
    data: {contests: [{_id: 'p', type: 'pickEm'}]},
  })
  groupManager.getSeasonLongLeaderboard.mockResolvedValue({leaderboard: {}})
  await processContestClosedSSE({
    config: {defaults: {urls: {graphql: 'https://graph.test'}}},
    dispatch,
    leaderboardGroupIds: ['g'],
    allGroupIds: ['initialized'],
  })
  await settled()
  expect(Object.keys(getState().contests)).toEqual(['p'])
  // "initialized" is no real group id. Once it is filtered out the list is empty, so no groups are
  // requested.
  expect(groupManager.getGroups).not.toHaveBeenCalled()
  // Even a leaderboard without details gets its entry.
  expect(getState().leaderboards.groups).toHaveProperty('g')
})
