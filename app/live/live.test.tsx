/*
 * Runs the live part of the app against a local back-end, from the launch to the end of a
 * tournament. play configures the app, signs in, renders the loads, the listener and a scoreboard,
 * and returns once the streams are open. The tests then change the server with control or
 * directly, or publish an event, and wait until the store, the streams or the requests show the
 * effect. settle gives counts of requests a firm start and end. The back-end is reset before each
 * test and the player signed out after it, as both it and the store are shared.
 */
import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {usePGAScoreboard} from '@app/leaderboard/pga/usePGAScoreboard'
import {Subject} from '@app/lib/Subject'
import {LaunchLoads} from '@app/loading/LaunchLoads'
import {store, useRedux} from '@app/store'
import {addLeague} from '@app/store/slices/leagues'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {act, render, waitFor} from '@testing-library/react-native'
import countBy from 'lodash/countBy'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {SSEListener} from './SSEListener'
import {
  clearConfiguration,
  configureFor,
  GolfSide,
  signIn,
  signOut,
} from './testing/golfSide'

/** What waits its turn to be read. */
const mockWaiting = new Set<Promise<void>>()
// Jest lifts this call above the imports and lets its factory use an outer variable only if the
// name begins with mock, hence mockWaiting. The set is touched when sleep is called, not when the
// mock is made.
jest.mock('@platform/async/timing', () => {
  const timing = jest.requireActual('@platform/async/timing')
  return {
    ...timing,
    sleep(ms: number) {
      const sleeping = timing.sleep(ms)
      mockWaiting.add(sleeping)
      // The caller gets the promise that follows the removal, so it goes on only after its sleep
      // has left the set, whether that ended well or not.
      return sleeping.finally(() => mockWaiting.delete(sleeping))
    },
  }
})

const server = servedBackend()
beforeEach(() => server.reset())
afterEach(signOut)

const state = store.getState
/**
 * One string stands for one open stream, so a second stream for the same contests would fail the
 * comparison too.
 */
const FOLLOWED = ['golf-6,trifecta-2,trifecta-3']

const streams = (kind: string) =>
  server.backend.streams
    .listening()
    .filter(listener => listener.kind === kind)
    .map(({interests}) => interests.join(','))

/**
 * The count runs on through a test, so whoever looks for one more request has to remember the
 * count before.
 */
const asked = (operationName: string) =>
  server.backend.requests
    .find({path: '/api/v1/graphql'})
    .filter(
      ({body}) =>
        (body as {operationName: string}).operationName === operationName,
    ).length

/**
 * Plays a step on the server itself, such as 'finish-round'; the app learns of it only through its
 * streams or by asking.
 */
async function control<Answer>(
  step: string,
  body: object = {},
): Promise<Answer> {
  const answer = await fetch(`${server.url}/control/golf/${step}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  })
  return answer.json()
}

const sent = () => server.backend.requests.find({path: '/api/*'})

/**
 * Until all is answered and nothing waits its turn, also of the test before. One look isn't
 * enough: from an answer to what the app asks for next there are several steps.
 */
async function settle() {
  // known is the number of requests at the look before. A sleep, a request without a status or a
  // new request sets quietLooks back to 0, and ten quiet looks in a row end the wait: if 12
  // requests become 13 at the ninth look, the counting starts over.
  let known = 0
  let quietLooks = 0
  await waitFor(() => {
    const all = sent()
    const isQuiet =
      mockWaiting.size === 0 &&
      all.length === known &&
      all.every(({status}) => status)
    // Also set after a look that wasn't quiet; otherwise the next looks would compare with an old
    // number and never be quiet again.
    known = all.length
    quietLooks = isQuiet ? quietLooks + 1 : 0
    expect(quietLooks).toBe(10)
  })
}

/** As the leaderboard's screen follows it. */
function Scoreboard(): null {
  // Undefined until the contest is loaded. A scoring that changes it renders this again, which
  // hands the hook the new pass.
  const pass = useRedux(({contests}) => contests['golf-6']?.lastScoreboardPass)
  usePGAScoreboard({contestId: 'golf-6', pass, gameId: 'golf-6-game'})
  return null
}

/** A signed-in player whose streams are open. */
async function play() {
  // Configuration and session are there before the render, so the loads find both. signIn also
  // empties the store, which would wipe what they had already put there.
  await configureFor(server)
  await signIn(server)
  render(
    <GolfSide>
      <LaunchLoads />
      <SSEListener />
      <Scoreboard />
    </GolfSide>,
  )
  // A test that went on earlier could change the server before the app listens, and would then see
  // the reload at the opening of the streams instead of the event at work.
  await waitFor(() => {
    expect(streams('contest')).toEqual(FOLLOWED)
    expect(streams('group')).toEqual([expect.stringContaining('league-winter')])
    expect(asked('SponsorPlacements')).toBeGreaterThan(0)
  })
}

test('the launch loads what the first screens show', async () => {
  await play()
  await waitFor(() => {
    const {ui, user, homeScreen, leaderboards, component} = state()
    expect(user.userId).toBe('player-1')
    expect(ui).toMatchObject({
      currentContestId: 'golf-6',
      currentLeagueId: 'league-fairway',
      hasLoadedAllLeagues: true,
    })
    expect(homeScreen).toMatchObject({
      trifectaInitialized: true,
      royaleInitialized: true,
      leaguesInitialized: true,
    })
    expect(Object.keys(leaderboards.groups)).toContain('league-winter')
    expect(Object.keys(state().entries)).toHaveLength(2)
    expect(component.profileButtons).not.toHaveLength(0)
    expect(asked('GetUpdatedContest')).toBeGreaterThan(0)
  })
  // One request means something only now; before, a second could still be waiting its turn.
  await settle()
  expect(asked('GetUpdatedContest')).toBe(1)
})

test('a launch does without the settings that it may do without', async () => {
  await configureFor(server)
  const config = configNow()
  // Keeps the addresses that the requests need and drops all other defaults.
  const defaults = {urls: config?.defaults?.urls}
  // Answers the next request for the configuration, once, with the reduced settings, so that the
  // second configureFor puts these in force.
  server.backend.faults.add({
    path: '/api/v3/configuration/*',
    times: 1,
    contentType: 'application/json',
    body: JSON.stringify({...config, defaults}),
  })
  await configureFor(server)
  await signIn(server)
  render(<LaunchLoads />, {wrapper: GolfSide})
  await waitFor(() => expect(state().leagues).toHaveProperty('league-green'))
})

test('a live question that was open before the launch is asked for until it comes', async () => {
  const {questionId} = await control<{questionId: string}>('live-question')
  // The question came up before the app listened, so no event announces it, and the first attempt
  // to ask for it fails. It can arrive only if the app asks again.
  server.backend.faults.add({
    operationName: 'GetQuestions',
    status: 503,
    times: 1,
  })
  await play()
  await waitFor(() =>
    expect(state().questions[questionId]?.status).toBe('available'),
  )
})

test('a live question arrives, is answered and scored, whatever the server’s trouble', async () => {
  await play()
  // All phones ask for it at once.
  const trouble = {status: 503, operationName: 'GetQuestions'}
  server.backend.faults.add({...trouble, times: 1})
  const {questionId} = await control<{questionId: string}>('live-question')
  await waitFor(() =>
    expect(state().questions[questionId]?.status).toBe('available'),
  )
  // The failures hit whichever four requests under this path come first, so the new pass and the
  // resolved question show that the failed reloads were repeated.
  server.backend.faults.add({path: '/api/v*/contests/*', status: 503, times: 4})
  const {pass} = await control<{pass: number}>('answer-question', {questionId})
  await waitFor(() => {
    expect(state().questions[questionId]?.status).toBe('resolved')
    expect(state().contests['golf-6']).toMatchObject({
      lastCompletedPass: pass,
      lastScoreboardPass: pass,
    })
  })
})

test('somebody who joins a league appears in it', async () => {
  const league = server.backend.world.golf.groups.get('league-green')!
  // Opened on the server before the launch, with room for 50, so that the rookie can join later.
  league.status = 'registration'
  Object.assign(league.registration, {joinable: true, maxUsers: 50})
  await play()
  await settle()
  const royaleCards = asked('getPeltoRoyaleCards')
  const members = () =>
    Object.values(state().leagueMemberships).filter(
      ({groupId}) => groupId === 'league-green',
    )
  // Without this wait, before could be 0 merely because the members hadn't come yet, and their
  // arrival would be taken for the join.
  await waitFor(() => expect(members()).not.toHaveLength(0))
  const before = members().length
  const joining = {groupId: 'league-green', email: 'rookie@pelto.test'}
  await control('join', joining)
  await waitFor(() => expect(members()).toHaveLength(before + 1))
  await waitFor(() =>
    expect(asked('getPeltoRoyaleCards')).toBe(royaleCards + 1),
  )
})

test('a page without tab bar closes the streams; leaving it reloads', async () => {
  await play()
  await settle()
  const {isTabBarHidden} = res.Events
  act(() => Subject.next(isTabBarHidden, {isHidden: true}))
  await waitFor(() => expect(streams('contest')).toEqual([]))

  // Taken while the streams are closed, so that what is added afterwards belongs to the way back.
  // The exact + 1 also rules out a double reload.
  const contests = asked('GetContests')
  const placements = asked('SponsorPlacements')
  act(() => Subject.next(isTabBarHidden, {isHidden: false}))
  await waitFor(() => {
    expect(streams('contest')).toEqual(FOLLOWED)
    expect(asked('GetContests')).toBe(contests + 1)
    expect(asked('SponsorPlacements')).toBe(placements + 1)
  })
})

test('after a sign-out nothing is followed', async () => {
  await play()
  // The clean-up after the test signs out once more, so signOut has to bear being called twice.
  await act(signOut)
  await waitFor(() => expect(server.backend.streams.listening()).toEqual([]))
})

test('the trifecta contests are followed once a cold start is through', async () => {
  clearConfiguration()
  // Rendered before there is a configuration or a session, so the listener has to start following
  // when they come. LaunchLoads is left out, and golf-6 is therefore not among the contests
  // followed.
  render(
    <GolfSide>
      <SSEListener />
    </GolfSide>,
  )
  await act(async () => {
    await configureFor(server)
    await signIn(server)
  })
  await waitFor(() =>
    expect(streams('contest')).toEqual(['trifecta-2,trifecta-3']),
  )

  server.backend.streams.publish({
    kind: 'contest',
    event: 'contestUpdated',
    data: {contestId: 'trifecta-2'},
  })
  await waitFor(() => expect(state().homeScreen.trifectaInitialized).toBe(true))
  expect(server.backend.requests.find({path: '/api/v4/contests'})).toHaveLength(
    1,
  )
})

test('between the tournaments the leagues are still followed', async () => {
  server.backend.world.golf.trifectas.clear()
  await configureFor(server)
  await signIn(server)
  render(
    <GolfSide>
      <SSEListener />
    </GolfSide>,
  )
  // Both are needed: selectLeagueInterests gives nothing until there are leagues and a current
  // one.
  act(() => {
    const league = {_id: 'league-winter', type: 'matchup'} as const
    store.dispatch(addLeague({league}))
    store.dispatch(setCurrentLeagueId({currentLeagueId: league._id}))
  })
  await waitFor(() =>
    expect(streams('group')).toEqual(['general,league-winter']),
  )
  expect(streams('contest')).toEqual([])
})

test('what happened while the streams were broken is asked for', async () => {
  await play()
  await waitFor(() =>
    expect(state().contests['golf-6']?.lastCompletedPass).toBe(1),
  )
  // This is the back-end's own object and hides the helper of the same name in this test.
  const {streams} = server.backend
  // While publish is muted the round ends on the server and no event goes out. Dropping the
  // streams then makes the app connect again, and it can get from pass 1 to 2 only by asking.
  const publish = jest.spyOn(streams, 'publish').mockReturnValue(0)
  await control('finish-round')
  publish.mockRestore()
  streams.dropAll()
  await waitFor(() => {
    expect(state().contests['golf-6']?.lastCompletedPass).toBe(2)
    expect(state().pgaLeaderboards['golf-6-game']?.lastCompletedPass).toBe(2)
  })
})

test('what happened before the streams were open for the first time is asked for', async () => {
  const path = '/streams/contest'
  // Holds back the opening of the contest stream, so that the launch loads finish first. play
  // isn't awaited below, since it returns only when that stream is open.
  server.backend.faults.add({path, delay: 800, times: 0})
  const launch = play()
  await waitFor(() => expect(state().contests).toHaveProperty('golf-6'))
  // The launch has to have asked for its questions before the new one exists, or it would simply
  // find it there.
  await waitFor(() => expect(asked('GetQuestions')).toBeGreaterThan(0))
  // Were the stream open already, the question could come by its event and the test would prove
  // nothing about the time before.
  expect(streams('contest')).toEqual([])
  const {questionId} = await control<{questionId: string}>('live-question')
  server.backend.faults.add({
    operationName: 'GetQuestions',
    status: 503,
    times: 1,
  })
  await launch
  await waitFor(() =>
    expect(state().questions[questionId]?.status).toBe('available'),
  )
})

test('the next tournament follows the last one', async () => {
  await play()
  await control('close-contest')
  await waitFor(() => {
    expect(state().ui.currentContestId).toBe('golf-7')
    expect(state().contests['golf-7']?.status).toBe('upcoming')
    expect(Object.keys(state().leagues)).toContain('royale-7-1')
    expect(streams('contest')).toEqual(['golf-7,trifecta-2,trifecta-3'])
  })
})

test('a royale that opens can be played', async () => {
  await play()
  const {groups} = server.backend.world.golf
  // Put straight into the server's data, which announces nothing; the status event published next
  // is what has to make the app look for new leagues.
  groups.set('royale-new', {...groups.get('royale-6-2')!, id: 'royale-new'})
  server.backend.streams.publish({
    kind: 'contest',
    event: 'contestStatusUpdated',
    data: {contestId: 'golf-6', newStatus: 'upcoming'},
  })
  await waitFor(() => expect(state().leagues).toHaveProperty('royale-new'))
})

test('a new league costs three requests, however many there are', async () => {
  await play()
  await settle()
  // Forgets what the launch asked, so that the three requests counted below all come after the new
  // league.
  server.backend.requests.clear()
  const newcomer = {_id: 'league-new', type: 'matchup'} as const
  act(() => {
    store.dispatch(addLeague({league: newcomer}))
  })
  await settle()
  expect(sent()).toHaveLength(3)
  for (const {url, body} of sent()) {
    // The number alone isn't enough: a request that has nothing to do with the new league fails
    // here.
    expect(`${url} ${JSON.stringify(body)}`).toContain(newcomer._id)
  }
})

// The numbers are upper limits, not exact counts, because how many reads are joined varies from
// run to run.
test.each([
  ['a round', 'finish-round', 8],
  // The next one is among what is asked for.
  ['a tournament', 'close-contest', 35],
])('what ends %s makes a phone send few requests', async (_, step, most) => {
  await play()
  await settle()
  server.backend.requests.clear()
  await control(step)
  await settle()
  // Address and body together make up a question, so two different queries to the same address
  // aren't taken for a repetition.
  const questions = sent().map(
    ({url, body}) => `${url} ${JSON.stringify(body)}`,
  )
  expect(questions.length).toBeLessThanOrEqual(most)
  // How many reads join depends on chance.
  expect(Math.max(...Object.values(countBy(questions)))).toBeLessThanOrEqual(2)
})
