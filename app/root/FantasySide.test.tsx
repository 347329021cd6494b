/*
 * Mounts the real FantasySide with the library's own start replaced, and watches what it does from
 * outside: how often it starts, which token reaches the fantasy store and how often the device's
 * token is sent. The managers and both stores are shared by the tests, so what one leaves in them
 * is there for the next.
 */
import {resetAllStateAction, store} from '@app/store'
import {onConfiguration, onConfigurationFailure} from '@dfs/navigation/section'
import {services} from '@dfs/services'
import {store as fantasyStore, StoreProvider} from '@dfs/store'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {createManagers} from '@services/registry/createManagers'
import {act, render, waitFor} from '@testing-library/react-native'
import {useEffect} from 'react'
import {FantasySide} from './FantasySide'

/**
 * Read through the arrow at the time of the effect, so a test may put its own function here before
 * it renders. Jest lifts the mocks above the imports and lets their factories name only such outer
 * variables as begin with "mock".
 */
let mockStart = jest.fn()
const mockEffect = useEffect
jest.mock('@dfs/useCases/startUp/useBootstrap', () => ({
  useBootstrap: () => mockEffect(() => mockStart(), []),
}))
jest.mock('@dfs/useCases/startUp/useLoadAppData', () => ({
  useLoadAppData: () => {},
}))
jest.mock('@dfs/useCases/referral/useShareFriendReferral', () => ({
  useShareFriendReferral: () => ({shareFriendReferral: jest.fn()}),
}))

const managers = createManagers()

test('the library starts anew until it has its configuration', async () => {
  // The mocked effect runs once per mount, so a second call proves that LibraryStart was mounted
  // anew under the next key.
  mockStart = jest
    .fn()
    .mockImplementationOnce(onConfigurationFailure)
    .mockImplementationOnce(onConfiguration)
  render(<FantasySide />, {wrapper: StoreProvider})
  await waitFor(() => expect(mockStart).toHaveBeenCalledTimes(2), {
    timeout: 3000,
  })
})

test('a first launch, which signs out, leaves the fantasy side a token to ask with', async () => {
  // The token is kept by the manager, not by the golf store that is reset next.
  await managers.tokenManager.setAnonToken({token: 'anonymous'})
  store.dispatch(resetAllStateAction())
  render(<FantasySide />, {wrapper: StoreProvider})
  await waitFor(() =>
    expect(fantasyStore.getState().authentication.anonToken).toBe('anonymous'),
  )
})

test('each sign-in registers the device for messages, whoever left it before', async () => {
  desk.answers['push.token'] = 't1'
  const send = jest
    .spyOn(services.userService, 'updateFCMToken')
    .mockResolvedValue({})
  render(<FantasySide />, {wrapper: StoreProvider})
  // The spy is not cleared in between, so the count adds up: 1 after the first sign-in, 2 after
  // the second. It is the same player both times; the key of FirstLoad still changes, from "ann"
  // to undefined and back.
  for (const times of [1, 2]) {
    act(() => {
      session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
    })
    await waitFor(() => expect(send).toHaveBeenCalledTimes(times))
    await act(() => session.end())
  }
})
