/*
 * Runs the standings against a local backend to check which live events cause a new request and
 * how far a failure reaches. Events are emitted directly on the shared emitter, and requests are
 * counted from what the backend recorded. Both tests sign in before they render.
 */
import {services} from '@dfs/services'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {act, render, screen, waitFor} from '@testing-library/react-native'
import {LeaderboardStandings} from './LeaderboardStandings'

const server = withLocalBackend()
const contestId = 'contest-score-six'

/**
 * The path alone doesn't tell queries apart, so the body is searched. The quotes are part of the
 * search: a longer name that starts with Leaderboard doesn't count.
 */
const standingsAsked = () =>
  server.backend.requests
    .find({path: '*/graphql'})
    .filter(({body}) => JSON.stringify(body).includes('"Leaderboard"')).length

/**
 * The wait is inside act, so the state updates that follow the event are applied before the test
 * goes on.
 */
const tell = (event: {contestId: string; pass: string}) =>
  act(async () => {
    sseEventEmitter.emit('leaderboardCreatedEvent', event)
    // Each phone waits up to half a second.
    await new Promise(resolve => setTimeout(resolve, 600))
  })

test('standings follow their contest’s live events and outlive a failed refresh', async () => {
  await loadTexts()
  await server.signIn()
  render(
    <Library>
      <LeaderboardStandings contestId={contestId} entryPass={1} />
    </Library>,
  )
  expect(await screen.findByText('Standings')).toBeOnTheScreen()
  expect(standingsAsked()).toBe(1)

  // Neither event may cause a request: the first names another contest, and "none" parses to NaN,
  // which is not greater than any pass.
  await tell({contestId: 'another', pass: '2'})
  await tell({contestId, pass: 'none'})
  expect(standingsAsked()).toBe(1)

  // The next GraphQL request gets a 500. The count must still reach 2, and the heading from the
  // first answer must stay.
  server.backend.faults.add({path: '*/graphql', status: 500, times: 1})
  await tell({contestId, pass: '2'})
  await waitFor(() => expect(standingsAsked()).toBe(2))
  expect(await screen.findByText('Standings')).toBeOnTheScreen()
})

test('a row that can’t be drawn costs only itself', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const {clientBackendService} = services
  // Taken before the spy replaces it, so the fake can still fetch real standings.
  const read = clientBackendService.getContestLeaderboard
  jest
    .spyOn(clientBackendService, 'getContestLeaderboard')
    .mockImplementationOnce(async (...asked) => {
      const {leaderboard} = await read.apply(clientBackendService, asked)
      const [first, ...others] = leaderboard!.scoreGroups
      // Without users the row throws at users.slice. The score of -1 gives it a key different from
      // that of the copy below, which keeps the first group's score.
      const broken = {...first!, score: -1, users: undefined as never}
      const scoreGroups = [
        broken,
        {...first!, title: {i18nKey: 'Ann'}},
        ...others,
      ]
      return {leaderboard: {...leaderboard!, scoreGroups}}
    })
  await server.signIn()
  render(
    <Library>
      <LeaderboardStandings contestId={contestId} entryPass={1} />
    </Library>,
  )
  expect(await screen.findByText('Ann')).toBeOnTheScreen()
})
