import {GolfSide, managers} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {setLeagues} from '@app/store/slices/leagues'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import type {GolfContest, Group} from '@services/shared/records'
import {render, screen} from '@testing-library/react-native'
import {LeaderboardHome} from './LeaderboardHome'

beforeAll(() => {
  texts.load('golf', en)
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
})

afterEach(() => jest.restoreAllMocks())

/** The current tournament's board of a royale or a league, both with a prize. */
function open(
  type: Group['type'],
  lastCompletedPass?: number,
  details?: Group['details'],
): void {
  const prize = {options: {rewards: [{path: '/prize.png'}]}}
  const contest = {
    _id: 'c',
    status: 'active',
    lastCompletedPass,
    prizes: [{groupId: 'g', giveaway: prize}],
  } as unknown as GolfContest
  const {dispatch} = store
  dispatch(resetAllStateAction())
  dispatch(setContests({contests: [contest]}))
  const league: Group = {_id: 'g', type, status: 'active', details}
  dispatch(setLeagues({leagues: {g: league}}))
  dispatch(setCurrentContestId({currentContestId: 'c'}))
  dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
  const route = {params: {useCurrent: true}}
  render(
    <GolfSide>
      <NavigationContainer>
        <LeaderboardHome route={route} />
      </NavigationContainer>
    </GolfSide>,
  )
}

test('a royale without a scoring says that there is nothing to rank', async () => {
  open('subContest')
  expect(await screen.findByText(/Check back after/)).toBeTruthy()
  expect(screen.getByText('PGA')).toBeTruthy()
})

test('who can’t be told the last tournament’s standings may ask again', async () => {
  const defaults = {urls: {graphql: 'https://graph.test'}}
  jest
    .spyOn(managers.configManager, 'getCurrentConfig')
    .mockReturnValue({defaults})
  jest
    .spyOn(managers.networkingManager, 'graphQL')
    .mockResolvedValue({error: {statusCode: 400}})
  open('matchup', undefined, {
    contestSchedule: {regularSeasonSchedule: ['last']},
  })
  expect(await screen.findByText('Try again')).toBeTruthy()
})

test.each([
  ['subContest', 1],
  ['matchup', 0],
] as const)('a %s has %d prizes to see', async (type, count) => {
  const users = [{userId: 'bob', profile: {username: 'Bob'}}]
  const answer = {leaderboard: {users}, _metadata: {hasMoreResults: false}}
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockResolvedValue(answer as never)
  jest
    .spyOn(managers.groupManager, 'getGroupMemberships')
    .mockResolvedValue({memberships: []})
  open(type, 1)
  expect(await screen.findByText('Bob')).toBeTruthy()
  expect(screen.queryAllByText('See Prize')).toHaveLength(count)
})
