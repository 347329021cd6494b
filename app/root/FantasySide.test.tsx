import {resetAllStateAction, store} from '@app/store'
import {services} from '@dfs/services'
import {store as fantasyStore, StoreProvider} from '@dfs/store'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {createManagers} from '@services/registry/createManagers'
import {act, render, waitFor} from '@testing-library/react-native'
import {FantasySide} from './FantasySide'

jest.mock('@dfs/useCases/startUp/useBootstrap', () => ({
  useBootstrap: () => ({hasConfiguration: true}),
}))
jest.mock('@dfs/useCases/startUp/useLoadAppData', () => ({
  useLoadAppData: () => {},
}))
jest.mock('@dfs/useCases/referral/useShareFriendReferral', () => ({
  useShareFriendReferral: () => ({shareFriendReferral: jest.fn()}),
}))

test('a first launch, which signs out, leaves the fantasy side a token to ask with', async () => {
  const managers = createManagers()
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
  for (const times of [1, 2]) {
    act(() => {
      session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
    })
    await waitFor(() => expect(send).toHaveBeenCalledTimes(times))
    await act(() => session.end())
  }
})
