/*
 * Signs a player in on the real store, lets the first request for the balance fail, and checks
 * that it is repeated until the store has the value.
 */
import {services} from '@dfs/services'
import {setTokens, setUserId, store} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {setIsLoadingGlobal} from '@dfs/store/slices/ui'
import {setUsername} from '@dfs/store/slices/user'
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {act, waitFor} from '@testing-library/react-native'
import {useMissingPlayer} from './useMissingPlayer'

test('a balance that the start didn’t get is asked for until it comes', async () => {
  store.dispatch(setTokens({accessToken: 'access', refreshToken: 'refresh'}))
  store.dispatch(setUserId({userId: 'player-1'}))
  // With the name already there, only the balance is missing.
  store.dispatch(setUsername({username: 'BirdieHunter'}))
  const balance = {currentBalance: 25_000}
  const ask = jest
    .spyOn(services.clientBackendService, 'getUserBalance')
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue({balance} as never)

  renderUseCase(useMissingPlayer)
  // Nothing may be asked while the start is still loading.
  expect(ask).not.toHaveBeenCalled()
  act(() => void store.dispatch(setIsLoadingGlobal({isLoading: false})))
  // The longer timeout leaves room for the pause before the second attempt.
  await waitFor(
    () =>
      expect(
        selectUserBalance(store.getState())?.currentBalance.toNumber(),
      ).toBe(25_000),
    {timeout: 5000},
  )
  // One failure and one answer; after that the asking has stopped.
  expect(ask).toHaveBeenCalledTimes(2)
})
