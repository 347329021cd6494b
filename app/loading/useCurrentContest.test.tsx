/*
 * Checks that a useless answer to the first request for contests doesn't leave the player without
 * a current contest.
 */
import {
  configureFor,
  GolfSide,
  signIn,
  signOut,
} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {renderHook, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {useCurrentContest} from './useCurrentContest'

const server = servedBackend()
afterEach(signOut)

test.each([
  ['nothing but errors', '{"data":null,"errors":[{"message":"Busy"}]}'],
  ['no data', '{}'],
])('a tournament goes on after an answer with %s', async (_, body) => {
  server.reset()
  await configureFor(server)
  await signIn(server)
  // Spoils one GetContests answer only. The fault names no status, so the body itself has to be
  // recognised as a failure, and a contest can become current only through another request.
  server.backend.faults.add({
    operationName: 'GetContests',
    times: 1,
    contentType: 'application/json',
    body,
  })
  renderHook(useCurrentContest, {wrapper: GolfSide})
  const current = () => selectCurrentContestId(store.getState())
  await waitFor(() => expect(current()).toBeTruthy())
})
