/*
 * Tests setting, reading and saving limits as well as self-exclusion against the local backend,
 * with faults put in its way. What counts is the backend's own state: the tests compare what a
 * hook reports with the wallet or account behind it.
 */
import {useLimits} from '@dfs/responsibleGaming/home/useLimits'
import {analytics} from '@platform/analytics'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useFetchResponsibleGamingLimits} from './useFetchResponsibleGamingLimits'
import {useSelfExcludeUser} from './useSelfExcludeUser'
import {useSetResponsibleGamingLimits} from './useSetResponsibleGamingLimits'

// The pauses between the looks are made for slower servers.
jest.mock('@platform/async/timing', () => {
  // Everything but sleep stays real, and a pause of 1000 ms shrinks to 50 ms.
  const timing = jest.requireActual('@platform/async/timing')
  return {...timing, sleep: (ms: number) => timing.sleep(ms / 20)}
})

const server = withLocalBackend()

test('limits are set one by one and never loosened', async () => {
  await server.signIn()
  // Both hooks are drawn as one, so limits are set and read back within the same component.
  const {result} = renderUseCase(() => ({
    ...useFetchResponsibleGamingLimits(),
    ...useSetResponsibleGamingLimits(),
  }))
  await act(() => result.current.setEntryFeeLimit({limit: 500}))
  await act(() => result.current.setContestEntryLimitForUser({limit: 20}))
  await act(() => result.current.setMonthlyDepositRestrictions({limit: 50_000}))
  // Null would lift the limit of 500. It is refused with an error in the answer instead of a
  // throw, and the reading below still finds 500.
  const looser = await act(() => result.current.setEntryFeeLimit({limit: null}))
  expect(looser).toMatchObject({error: {errorCode: 'contest.111'}})
  expect(
    await act(() => result.current.fetchResponsibleGamingLimits()),
  ).toEqual({
    monthlyDepositRestriction: 50_000,
    entryFeeLimit: 500,
    contestEntryLimit: 20,
    error: null,
  })
})

// In both rows the answer to the request is dropped. With afterWork the wallet holds 500 and the
// hook has to find that out; without it the wallet stays at null, and "unknown" is the honest
// outcome.
test.each([
  ['is booked, and the answer lost, is saved', {afterWork: true}, 'saved', 500],
  ['is lost on its way is not called saved', {}, 'unknown', null],
])('a limit that %s', async (_, fault, outcome, limit) => {
  await server.signIn()
  const {result} = renderUseCase(useLimits)
  const path = '*/global-entry-fee-limit'
  // Strikes once, so requests to this path after the first get through.
  server.backend.faults.add({path, drop: true, times: 1, ...fault})
  expect(await act(() => result.current.save('entryFeeLimit', 500))).toBe(
    outcome,
  )
  const wallet = server.backend.world.fantasy.wallets.get('player-1')
  expect(wallet?.limits.entryFee).toBe(limit)
})

test('marketing pushes end even when the exclusion failed, and no vendor is waited for', async () => {
  await server.signIn()
  // This promise never settles, so the test would hang if the exclusion waited for analytics.
  jest
    .spyOn(analytics, 'setUserProperty')
    .mockReturnValue(new Promise(() => {}))
  const {consent} = server.accounts.accounts.get('player-1')!
  consent.marketingPush = true
  // The exclusion fails with a 500, yet the consent must be withdrawn and the error still
  // returned.
  server.backend.faults.add({path: '*/self-exclude', status: 500, times: 1})
  const {result} = renderUseCase(useSelfExcludeUser)
  const answer = await act(() => result.current.selfExcludeUser({limit: 1}))
  expect(answer.error).toBeTruthy()
  expect(server.accounts.accounts.get('player-1')!.consent.marketingPush).toBe(
    false,
  )
})
