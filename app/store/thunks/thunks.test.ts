/*
 * Dispatches thunks to the app's real store while the managers behind them are mocks, then checks
 * the state that is left. A test queues answers on a mock, dispatches, and reads getState or the
 * request that was sent. Several tests hold an answer back on purpose, to change the store or the
 * session while a request is under way. The store and the mocks are shared by all tests, so both
 * are reset before each one.
 */
import {session} from '@platform/session'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import type {Membership} from '@services/shared/records'
import {resetAllStateAction} from '../rootReducer'
import {setLeagueMemberships} from '../slices/leagueMemberships'
import {
  setLeagueGroupName,
  setLeagues,
  updateLeagueStatus,
} from '../slices/leagues'
import {setProfilePicture, setUser} from '../slices/user'
import {type GolfThunk, store} from '../store'
import {fetchContests} from './contests'
import {fetchContestEntriesForGroups, fetchEntryCounts} from './entries'
import {
  fetchHomeScreen,
  fetchLeagueCards,
  fetchPeltoRoyaleCards,
  fetchTrifectaEntryCounts,
} from './homeScreen'
import {fetchSeasonLongLeaderboard} from './leaderboards'
import {fetchGroupsForGroupIds, repeatLeague} from './leagues'
import {fetchMatchupsForGroups} from './matchups'
import {
  fetchAllUsersMemberships,
  fetchStandingGroupsMemberships,
} from './memberships'
import {
  fetchQuestionsByLabels,
  fetchQuestionsFromContestIdAndQuestionIds,
} from './questions'
import {fetchSponsorPlacements} from './sponsors'
import {fetchUser} from './user'

const {dispatch, getState} = store
const graphQL = jest.fn()
const getGroups = jest.fn()
const getAllMembershipsForUser = jest.fn()
const repeatGroup = jest.fn()
const getSeasonLongLeaderboard = jest.fn()
const getQuestions = jest.fn()
const getContestEntriesByGroups = jest.fn()
const getEntriesCountsForGroups = jest.fn()
const getUser = jest.fn()

// Filled once while the module loads, with just the managers and methods that these tests reach,
// hence the cast through unknown. Tests change what the mocks answer, not the registry.
managers.fill({
  networkingManager: {graphQL},
  groupManager: {
    getGroups,
    getAllMembershipsForUser,
    repeatGroup,
    getSeasonLongLeaderboard,
  },
  questionManager: {getQuestions},
  entriesManager: {getContestEntriesByGroups},
  contestManager: {getEntriesCountsForGroups},
  userManager: {getUser},
} as unknown as ManagerRegistry)

const graphQlUrl = 'https://graph.test'
/**
 * Serves the next GraphQL request only; a test that sends two has to queue two answers.
 */
const answer = (data: object) => graphQL.mockResolvedValueOnce({data})
/**
 * The argument of the latest GraphQL request, or undefined if there was none.
 */
const sent = () => graphQL.mock.lastCall?.[0]

beforeEach(() => {
  // This also drops queued answers and lasting implementations, such as the mockResolvedValue of
  // getUser, which would otherwise leak into the next test.
  jest.resetAllMocks()
  dispatch(resetAllStateAction())
})

test('wagering contests are stored, all of them handed back', async () => {
  const contests = [
    {_id: 'p', type: 'pickEm'},
    {_id: 'w', type: 'wagering'},
  ]
  answer({contests})
  const loaded = await dispatch(
    fetchContests({graphQlUrl, contestStatuses: ['active'], contestIds: []}),
  )
  expect(loaded).toEqual(contests)
  // The pickEm contest p is handed back to the caller but must not be in the store.
  expect(Object.keys(getState().contests)).toEqual(['w'])
  expect(sent()).toMatchObject({
    url: graphQlUrl,
    data: {operationName: 'GetContests', variables: {statuses: ['active']}},
  })
})

test('nothing is asked for without an address or a real id', async () => {
  // Neither value counts as a group id, so a list of just these two is treated like an empty one.
  const groupIds = ['initialized', '']
  await dispatch(fetchContests({graphQlUrl: undefined}))
  await dispatch(fetchGroupsForGroupIds({groupIds}))
  await dispatch(fetchContestEntriesForGroups({contestId: 'c', groupIds}))
  await dispatch(fetchMatchupsForGroups({graphQlUrl, groupIds}))
  await dispatch(
    fetchQuestionsByLabels({
      graphQLUrl: graphQlUrl,
      contestIds: ['c'],
      labels: [],
    }),
  )
  for (const request of [graphQL, getGroups, getContestEntriesByGroups]) {
    expect(request).not.toHaveBeenCalled()
  }
})

test('a failed request rejects and leaves the store alone', async () => {
  // A request can fail in two ways: the call itself rejects, or it resolves with an error, whose
  // statusCode then shows up in the message.
  getGroups.mockRejectedValueOnce(new Error('offline'))
  const before = getState()
  await expect(
    dispatch(fetchGroupsForGroupIds({groupIds: ['g']})),
  ).rejects.toThrow('offline')
  getGroups.mockResolvedValueOnce({error: {statusCode: 500}})
  await expect(
    dispatch(fetchGroupsForGroupIds({groupIds: ['g']})),
  ).rejects.toThrow('500')
  // toBe compares references, so this also fails if a reducer builds a new state with equal
  // contents.
  expect(getState()).toBe(before)
})

// Each row gives the field that the answer should carry, the mock that answers, and the thunk,
// which is dispatched three times.
test.each<[string, jest.Mock, GolfThunk<unknown>]>([
  ['groups', getGroups, fetchGroupsForGroupIds({groupIds: ['g']})],
  [
    'memberships',
    getAllMembershipsForUser,
    fetchAllUsersMemberships({userId: 'u'}),
  ],
])(
  'refused %s or none end the wait for leagues, an answer without them doesn’t',
  async (name, request, load) => {
    const hasEnded = () => getState().ui.hasLoadedAllLeagues
    // With neither an error nor the expected field, the thunk rejects but the wait goes on; a
    // refusal with 403 rejects too and ends it.
    request.mockResolvedValueOnce({})
    await expect(dispatch(load)).rejects.toThrow('lacks')
    expect(hasEnded()).toBe(false)

    request.mockResolvedValueOnce({error: {statusCode: 403}})
    await expect(dispatch(load)).rejects.toThrow('403')
    expect(hasEnded()).toBe(true)

    // The refusal has already set the flag, so without this reset the last expectation would pass
    // whatever the thunk did.
    dispatch(resetAllStateAction())
    request.mockResolvedValueOnce({[name]: []})
    await dispatch(load)
    expect(hasEnded()).toBe(true)
  },
)

test.each(['first', 'last'])(
  'the wait for leagues ends when the player is only in a royale, which comes %s',
  async order => {
    dispatch(setUser({user: {_id: 'me'}}))
    const groups = [{_id: 'r', type: 'subContest'}]
    getGroups.mockResolvedValueOnce({groups})
    const memberships = [{_id: 'm', groupId: 'r', userId: 'me'}]
    getAllMembershipsForUser.mockResolvedValueOnce({memberships})
    const loads: GolfThunk<unknown>[] = [
      fetchGroupsForGroupIds({groupIds: ['r']}),
      fetchAllUsersMemberships({userId: 'me'}),
    ]
    // Reverses in place, which is harmless to the other row because the array is built anew in
    // each run.
    if (order === 'last') loads.reverse()
    const hasEnded = []
    for (const load of loads) {
      await dispatch(load)
      hasEnded.push(getState().ui.hasLoadedAllLeagues)
    }
    // One answer alone isn't enough in either order: the flag is still false after the first load
    // and true after the second.
    expect(hasEnded).toEqual([false, true])
  },
)

test('what has changed since the question holds against a late answer', async () => {
  dispatch(setLeagues({leagues: {g: {_id: 'g', status: 'registration'}}}))
  // Answers after 20 ms with the league as it was before the changes below, so that these land
  // while the request is under way.
  const late = (groupName: string) =>
    getGroups.mockImplementationOnce(async () => {
      await new Promise(resolve => setTimeout(resolve, 20))
      return {groups: [{_id: 'g', status: 'registration', groupName}]}
    })
  late('Old')
  // Not awaited yet: both updates have to come after the request has started and before its
  // answer.
  const old = dispatch(fetchGroupsForGroupIds({groupIds: ['g']}))
  dispatch(updateLeagueStatus({leagueId: 'g', newStatus: 'active'}))
  dispatch(setLeagueGroupName({id: 'g', field: 'New'}))
  await old
  // The late answer says registration and Old, yet the newer active and New stay.
  expect(getState().leagues.g).toEqual({
    _id: 'g',
    status: 'active',
    groupName: 'New',
  })

  // The protection ends with the read that it was for. Nothing changes during this second one, so
  // its name replaces New.
  late('Newest')
  await dispatch(fetchGroupsForGroupIds({groupIds: ['g']}))
  expect(getState().leagues.g?.groupName).toBe('Newest')
})

test('refused royale cards end the wait for them', async () => {
  graphQL.mockResolvedValueOnce({error: {statusCode: 400}})
  const loading = dispatch(fetchPeltoRoyaleCards(graphQlUrl, 'c'))
  await expect(loading).rejects.toThrow('400')
  expect(getState().homeScreen.royaleInitialized).toBe(true)
})

test('no groups at all still ends the wait for them', async () => {
  getGroups.mockResolvedValueOnce({groups: []})
  await dispatch(fetchGroupsForGroupIds({groupIds: ['initialized', 'g']}))
  // In a mixed list only the placeholder is dropped; the real id is still asked for.
  expect(getGroups).toHaveBeenCalledWith({groupIds: ['g']})
  expect(getState().leagues).toEqual({})
  expect(getState().ui.hasLoadedAllLeagues).toBe(true)
})

test('standings that were asked for first don’t replace newer ones', async () => {
  // Collects the resolve function of each request, so that the test decides the order of the
  // answers: index 0 belongs to the first request, index 1 to the second.
  const answers: ((answer: object) => void)[] = []
  getSeasonLongLeaderboard.mockImplementation(
    () => new Promise(resolve => answers.push(resolve)),
  )
  const loads = [1, 2].map(() =>
    dispatch(fetchSeasonLongLeaderboard({groupId: 'g'})),
  )
  const withScore = (score: number) => ({
    leaderboard: {details: {standings: [{memberId: 'm', score}]}},
  })
  // The second request is answered first, with 200. The 100 for the first one arrives afterwards
  // and has to be ignored.
  answers[1]?.(withScore(200))
  await loads[1]
  answers[0]?.(withScore(100))
  await loads[0]
  expect(getState().leaderboards.groups.g?.details?.standings).toEqual([
    expect.objectContaining({score: 200}),
  ])
})

test('the server’s refusal to renew a league reaches the caller', async () => {
  const error = {errorCode: 'grp.7'}
  repeatGroup.mockResolvedValueOnce({error})
  // unwrap turns a refused renewal into a rejected promise. The caller gets an object equal to the
  // server's error, with its errorCode, rather than a message made from it.
  await expect(dispatch(repeatLeague('g')).unwrap()).rejects.toEqual(error)
  repeatGroup.mockResolvedValueOnce({newGroup: {_id: 'g2'}})
  await dispatch(repeatLeague('g')).unwrap()
  expect(getState().leagues).toEqual({g2: {_id: 'g2'}})
})

test('a league that is renewed for a player who has left is not the next one’s', async () => {
  const tokens = {accessToken: 'a', refreshToken: 'r'}
  session.begin({...tokens, userId: 'ann'})
  // The session passes from ann to ben between the request and its answer, so the new league g2
  // arrives when ann is no longer the player.
  repeatGroup.mockImplementationOnce(async () => {
    session.begin({...tokens, userId: 'ben'})
    return {newGroup: {_id: 'g2'}}
  })
  const before = getState().leagues
  // Without unwrap, since only the store matters here and not how the renewal is reported.
  await dispatch(repeatLeague('g'))
  expect(getState().leagues).toBe(before)
  // beforeEach doesn't end sessions, so this test has to end the one it began.
  await session.end()
})

test('memberships for the standings carry the players’ pictures', async () => {
  const raw = {_id: 'm', groupId: 'g', userId: 'u'}
  // The group without memberships is passed over. For m the avatarURL moves from the user onto the
  // raw membership, while n has no user and is stored without a picture.
  answer({
    groups: [
      {},
      {memberships: [{raw, user: {avatarURL: '/u'}}, {raw: {_id: 'n'}}]},
    ],
  })
  await dispatch(fetchStandingGroupsMemberships({graphQlUrl, groupIds: ['g']}))
  expect(getState().leagueMemberships).toEqual({
    m: {...raw, avatarURL: '/u'},
    n: {_id: 'n'},
  })
})

test('who has left a league unheard is no member any more, who joins meanwhile is one', async () => {
  const member = (_id: string, groupId: string) => ({_id, groupId, userId: _id})
  // Hides the imported store within this test; the dispatch it calls was taken from that store at
  // the top.
  const store = (...leagueMemberships: Membership[]) =>
    dispatch(setLeagueMemberships({leagueMemberships}))
  store(member('stays', 'g'), member('leaves', 'g'), member('other', 'h'))
  // The answer names only one member of g. The one who leaves was stored before the request and is
  // missing from it, so they go; other belongs to h, which wasn't asked about, and joins was added
  // after the request had started, so both stay.
  answer({groups: [{memberships: [{raw: member('stays', 'g')}]}]})
  const load = fetchStandingGroupsMemberships({graphQlUrl, groupIds: ['g']})
  const loading = dispatch(load)
  store(member('joins', 'g'))
  await loading
  expect(Object.keys(getState().leagueMemberships)).toEqual([
    'stays',
    'other',
    'joins',
  ])
})

test('questions that aren’t published yet stay out', async () => {
  getQuestions.mockResolvedValueOnce({
    questions: [
      {_id: 'a', status: 'created'},
      {_id: 'b', status: 'locked'},
    ],
  })
  await dispatch(
    fetchQuestionsFromContestIdAndQuestionIds({
      contestId: 'c',
      questionIds: ['a', 'b'],
    }),
  )
  expect(Object.keys(getState().questions)).toEqual(['b'])
})

test('half a home screen is none', async () => {
  const cardsFor = {
    graphQlUrl,
    currentContestId: 'c',
    minGameCount: 3,
    avatarBaseUrl: '',
    shouldShowRepeatedGroups: false,
  }
  const before = getState().homeScreen
  // Both answers carry some of the parts that are needed but not all. The thunks must reject, and
  // the parts that did come must not be stored either.
  answer({
    HomeGroupCardControl: {},
    HomeGroupControl: {},
    HomeRoyaleControl: {},
  })
  await expect(dispatch(fetchHomeScreen(cardsFor))).rejects.toThrow('lacks')
  answer({HomeGroupCardControl: {}})
  await expect(dispatch(fetchLeagueCards(cardsFor))).rejects.toThrow('lacks')
  expect(getState().homeScreen).toBe(before)
})

// The columns are the spot, the operation name, a pattern that the query has to match and one that
// it must not. [\s\S]* also spans line breaks, so the second row checks that appHeader comes
// somewhere before postPick.
test.each([
  ['quorinPostPick', 'getPostPickSponsorPlacement', /postPick/, /appHeader/],
  [undefined, 'SponsorPlacements', /appHeader[\s\S]*postPick/, /Rewards/],
] as const)(
  'the spot %s asks with %s',
  async (sponsorPlacement, operationName, selected, left) => {
    answer({SponsorPlacements: {postPick: {advertisementKind: 'video'}}})
    await dispatch(
      fetchSponsorPlacements({
        graphQlUrl,
        sponsorPlacement,
        ondrelCarouselMaxAds: 1,
        leaguesCarouselMaxAds: 1,
        royaleCarouselMaxAds: 2,
      }),
    )
    const {data} = sent()
    expect(data.operationName).toBe(operationName)
    expect(data.query).toMatch(selected)
    expect(data.query).not.toMatch(left)
    expect(data.variables.royaleCarouselMaxAds).toBe(2)
    expect(getState().sponsor.postPick?.advertisementKind).toBe('video')
  },
)

test('a game that the counts leave out has no players yet', async () => {
  getEntriesCountsForGroups.mockResolvedValue({entriesCountByGroup: {r1: 3}})
  answer({TrifectaEntryCounts: {counts: {t1: 4}}})
  await dispatch(fetchEntryCounts({contestId: 'c', groupIds: ['r1', 'r2']}))
  await dispatch(
    fetchTrifectaEntryCounts({
      graphQlUrl,
      contestIdArr: ['t1', 't2'],
      groupId: 'g',
    }),
  )
  // r2 and t2 were asked for but are absent from the answers, so they are stored as 0 instead of
  // being left out.
  expect(getState().counts).toEqual({
    entryCounts: {r1: 3, r2: 0},
    trifectaEntryCounts: {t1: 4, t2: 0},
  })
})

test('a slow answer about the player leaves the picture that they have just chosen', async () => {
  const user = {_id: 'ann', profile: {image: {path: '/old.jpg'}}}
  getUser.mockResolvedValue({user})
  await dispatch(fetchUser())
  // Started but not awaited, so that the new picture is chosen before the answer is handled.
  const reading = dispatch(fetchUser())
  dispatch(setProfilePicture({path: '/new.jpg'}))
  await reading
  expect(getState().user.profile?.image?.path).toBe('/new.jpg')
  // This read starts after the choice, so its answer counts again, and the mock still gives the
  // old path.
  await dispatch(fetchUser())
  expect(getState().user.profile?.image?.path).toBe('/old.jpg')
})
