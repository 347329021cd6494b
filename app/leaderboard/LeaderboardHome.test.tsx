/*
 * Checks the leaderboard screens against the real store, with the managers' network methods
 * replaced by prepared answers. Most cases go through open, which fills the store with one contest
 * and one league and draws LeaderboardHome for them. The tests then change the store or release a
 * held answer and look at the texts that appear. They cover waiting, empty and failed boards,
 * prizes, names, one's own row and a change of league.
 */
import {useOpenHome} from '@app/leagues/currentLeague'
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {addEntry} from '@app/store/slices/entries'
import {
  setLeagueDisplayName,
  setLeagueMemberships,
} from '@app/store/slices/leagueMemberships'
import {addLeague, setLeagues} from '@app/store/slices/leagues'
import {setPlayers} from '@app/store/slices/players'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import type {
  GolfContest,
  GolfEntry,
  GolfLeaderboardUser,
  Group,
} from '@services/shared/records'
import {act, render, renderHook, screen} from '@testing-library/react-native'
import {LeaderboardHome} from './LeaderboardHome'
import {PGAScreen} from './pga/PGAScreen'

beforeAll(() => {
  // The tests look for English words such as "See Prize", so the texts must be loaded before
  // anything is drawn.
  texts.load('golf', en)
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
})

// Puts the managers' real methods back, so that one test's answers don't reach the next. The store
// isn't touched here; tests that need it empty reset it themselves.
afterEach(() => jest.restoreAllMocks())

/** The current tournament's board of a royale or a league, both with a prize. */
function open(
  type: Group['type'],
  lastCompletedPass?: number,
  details?: Group['details'],
): void {
  const prize = {options: {rewards: [{path: '/prize.png'}]}}
  // The prize belongs to group g, the id of the league below. Without a lastCompletedPass the
  // contest counts as not yet scored.
  const contest = {
    _id: 'c',
    status: 'active',
    lastCompletedPass,
    prizes: [{groupId: 'g', giveaway: prize}],
  } as unknown as GolfContest
  // The store outlives each test, so it is emptied first; contest and league are stored before
  // they are made current.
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

test('a past tournament’s scoreboard is waited for until the tournament is known', async () => {
  const defaults = {urls: {graphql: 'https://graph.test'}}
  jest
    .spyOn(managers.configManager, 'getCurrentConfig')
    .mockReturnValue({defaults})
  // Holds the promise's resolver, so that the loading state can be seen before the backend answers
  // that it has no such contest.
  let answer = (_: object) => {}
  jest.spyOn(managers.networkingManager, 'graphQL').mockReturnValue(
    new Promise(resolve => {
      answer = resolve
    }),
  )
  store.dispatch(setPlayers({players: {p: {_id: 'p'}}}))
  const route = {params: {contestId: 'past'}}
  render(<PGAScreen route={route} />, {wrapper: GolfSide})
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  // Nobody knows of it.
  await act(async () => answer({data: {contests: []}}))
  expect(screen.getByText(/Check back after/)).toBeTruthy()
})

test('while the tournaments are on their way, no scoreboard is missing', () => {
  // After the reset no contest is stored, and the screen must take that as still loading, not as a
  // missing scoreboard.
  store.dispatch(resetAllStateAction())
  store.dispatch(setPlayers({players: {p: {_id: 'p'}}}))
  const route = {params: {useCurrent: true}}
  render(<PGAScreen route={route} />, {wrapper: GolfSide})
  expect(screen.getByLabelText('Loading')).toBeTruthy()
})

test('a royale without a scoring says that there is nothing to rank', async () => {
  // No pass is completed, so the ranking has nothing to show, yet the tabs are still drawn.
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
  // With no completed pass the screen needs the contests of the schedule. The 400 leaves that read
  // without an answer, so a retry is offered where the tabs would be.
  open('matchup', undefined, {
    contestSchedule: {regularSeasonSchedule: ['last']},
  })
  expect(await screen.findByText('Try again')).toBeTruthy()
})

// The stored prize is the same in both cases, so the type of the group alone decides whether its
// button appears.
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
  // The row must be there first: a count of 0 would also hold on a board that is still empty.
  expect(await screen.findByText('Bob')).toBeTruthy()
  expect(screen.queryAllByText('See Prize')).toHaveLength(count)
})

/**
 * A complete board in one page: hasMoreResults is false, so nothing further has to be fetched.
 */
const answerWith = (...users: GolfLeaderboardUser[]) =>
  ({leaderboard: {users}, _metadata: {hasMoreResults: false}}) as never

// The first answer fails in both cases. After a 503 the names are read again and the team's name
// appears; after a 403 the board makes do with the username.
test.each([
  ['asked for again', 503, 'The Eagles'],
  ['done without after a refusal', 403, 'Bob'],
])('a league’s own names are %s', async (_, statusCode, name) => {
  const user = {userId: 'bob', profile: {username: 'Bob'}}
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockResolvedValue(answerWith(user))
  const memberships = [
    {_id: 'm', groupId: 'g', userId: 'bob', displayName: 'The Eagles'},
  ]
  // Only the first call fails. The good answer behind it is what a second try would get.
  jest
    .spyOn(managers.groupManager, 'getGroupMemberships')
    .mockResolvedValueOnce({error: {statusCode}})
    .mockResolvedValue({memberships})
  open('matchup', 1)
  expect(await screen.findByText(name)).toBeTruthy()
})

test('a team that is renamed has its new name on an open board', async () => {
  const member = {_id: 'm', groupId: 'g', userId: 'bob', displayName: 'Eagles'}
  // Bob comes without a profile here, so "Eagles" can only stem from his membership.
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockResolvedValue(answerWith({userId: 'bob'}))
  jest
    .spyOn(managers.groupManager, 'getGroupMemberships')
    .mockResolvedValue({memberships: [member]})
  open('matchup', 1)
  await screen.findByText('Eagles')
  act(() => {
    // The rename finds its membership by the id m, so the record is stored just before it.
    store.dispatch(setLeagueMemberships({leagueMemberships: [member]}))
    store.dispatch(setLeagueDisplayName({id: 'm', field: 'Hawks'}))
  })
  expect(screen.getByText('Hawks')).toBeTruthy()
})

test('one’s own row tells balance and pending picks of the same moment', async () => {
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockResolvedValue(
      answerWith({
        userId: 'ann',
        score: 700,
        scoring: {balance: 9000, maxFutureGain: 500, maxFutureLoss: 400},
      }),
    )
  open('subContest', 1)
  // The entry and the board disagree about the same player. The row must take all three amounts
  // from the entry: 2000, 8000 and 7000 become $20, +$80 and -$70, not the board's 9000, 500 and
  // 400. The score still comes from the board, where 700 becomes +$7; the entry has 0.
  const entry: GolfEntry = {
    _id: 'e',
    userId: 'ann',
    contestId: 'c',
    groupIds: ['g'],
    scoring: {
      balance: 2000,
      score: 0,
      maxFutureGain: 8000,
      maxFutureLoss: 7000,
    },
  }
  act(() => {
    // The row of ann becomes one's own only when the store knows her as the user.
    store.dispatch(setUser({user: {_id: 'ann'}}))
    store.dispatch(addEntry({entry}))
  })
  expect(await screen.findByText('Balance: $20')).toBeTruthy()
  expect(screen.getByText('Pending: +$80 / -$70')).toBeTruthy()
  expect(screen.getByText('+$7')).toBeTruthy()
})

test('the rows stay until another league’s are there, and open nothing', async () => {
  // Keeps the second league's answer open, which leaves a moment in which the old rows can be
  // examined.
  let answerOther = (_answer: never) => {}
  const other = new Promise<never>(resolve => {
    answerOther = resolve
  })
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockImplementation(({groupId}) =>
      groupId === 'g'
        ? Promise.resolve(
            answerWith({userId: 'bob', profile: {username: 'Bob'}}),
          )
        : other,
    )
  open('subContest', 1)
  await screen.findByText('Bob')
  act(() => {
    const league: Group = {_id: 'other', type: 'subContest'}
    store.dispatch(addLeague({league}))
    store.dispatch(setCurrentLeagueId({currentLeagueId: 'other'}))
  })
  // Bob's row belongs to the league that was left, so it stays in view but can't be pressed.
  expect(screen.getByRole('button', {name: /Bob/})).toBeDisabled()
  answerOther(answerWith({userId: 'cal', profile: {username: 'Cal'}}))
  expect(await screen.findByText('Cal')).toBeTruthy()
  // The old rows are replaced, not added to, once the new ones have come.
  expect(screen.queryByText('Bob')).toBeNull()
})

test('whoever has looked at a league that is over finds the board that they came from', async () => {
  // This board never gets its rows; the test needs only the id of the current league.
  jest
    .spyOn(managers.contestManager, 'getLeaderboardPaginated')
    .mockReturnValue(new Promise(() => {}))
  open('matchup', 1)
  const league: Group = {_id: 'over', type: 'matchup', status: 'closed'}
  act(() => void store.dispatch(addLeague({league})))
  // Mounting and unmounting the hook plays a visit to the closed league's home. Afterwards g must
  // be current again, the league whose board is open.
  const home = renderHook(() => useOpenHome('over'), {wrapper: GolfSide})
  await act(async () => home.unmount())
  expect(store.getState().ui.currentLeagueId).toBe('g')
})
