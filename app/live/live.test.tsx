import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {useLaunchInit} from '@app/loading/useLaunchInit'
import {store} from '@app/store'
import {act, configure, render, waitFor} from '@testing-library/react-native'
import {type RunningBackend, startBackend} from '../../local-backend/server'
import {SSEListener} from './SSEListener'
import {TrifectSSEListener} from './TrifectSSEListener'
import {
  clearConfiguration,
  configureFor,
  GolfSide,
  signIn,
  signOut,
} from './testing/golfSide'

configure({asyncUtilTimeout: 5000})

let server: RunningBackend
beforeAll(async () => {
  server = await startBackend({port: 0})
})
afterAll(() => server.close())
beforeEach(() => server.reset())
afterEach(signOut)

function Launch() {
  useLaunchInit()
  return null
}

const state = store.getState

const streams = (kind: string) =>
  server.backend.streams
    .listening()
    .filter(listener => listener.kind === kind)
    .map(({interests}) => interests.join(','))

const asked = (operationName: string) =>
  server.backend.requests
    .find({path: '/api/v1/graphql'})
    .filter(
      ({body}) =>
        (body as {operationName: string}).operationName === operationName,
    ).length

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

/** A signed-in player whose streams are open. */
async function play() {
  await configureFor(server)
  await signIn(server)
  render(
    <GolfSide>
      <Launch />
      <SSEListener />
    </GolfSide>,
  )
  await waitFor(() => {
    expect(streams('contest')).toEqual(['golf-6'])
    expect(streams('group')).toEqual([expect.stringContaining('league-winter')])
    expect(asked('SponsorPlacements')).toBe(1)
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
  })
})

test('a live question arrives, is answered and scored', async () => {
  await play()
  const {questionId} = await control<{questionId: string}>('live-question')
  await waitFor(() =>
    expect(state().questions[questionId]?.status).toBe('available'),
  )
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
  league.status = 'registration'
  Object.assign(league.registration, {joinable: true, maxUsers: 50})
  await play()
  const royaleCards = asked('getPeltoRoyaleCards')
  const members = () =>
    Object.values(state().leagueMemberships).filter(
      ({groupId}) => groupId === 'league-green',
    )
  await waitFor(() => expect(members()).not.toHaveLength(0))
  const before = members().length
  const joining = {groupId: 'league-green', email: 'rookie@pelto.test'}
  await control('join', joining)
  await waitFor(() => expect(members()).toHaveLength(before + 1))
  expect(asked('getPeltoRoyaleCards')).toBe(royaleCards + 1)
})

test('a page without tab bar closes the streams; leaving it reloads', async () => {
  await play()
  const {isTabBarHidden} = res.Events
  act(() => Subject.next(isTabBarHidden, {isHidden: true}))
  await waitFor(() => expect(streams('contest')).toEqual([]))

  const contests = asked('GetContests')
  act(() => Subject.next(isTabBarHidden, {isHidden: false}))
  await waitFor(() => {
    expect(streams('contest')).toEqual(['golf-6'])
    expect(asked('GetContests')).toBe(contests + 1)
  })
})

test('after a sign-out nothing is followed', async () => {
  await play()
  await act(signOut)
  await waitFor(() => expect(server.backend.streams.listening()).toEqual([]))
})

test('the trifecta listener waits for a cold start to get through', async () => {
  clearConfiguration()
  render(
    <GolfSide>
      <TrifectSSEListener />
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
