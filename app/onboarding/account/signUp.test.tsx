import {store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {I18nManager} from '@services/i18n/I18nManager'
import {I18nService} from '@services/i18n/I18nService'
import {
  OnboardingProvider,
  useOnboardingContext,
} from '@services/onboarding/OnboardingProvider'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {act, renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useSignUp} from './useSignUp'

texts.load('golf', en)

const session = {userId: 'u1', refreshToken: 'r1', accessToken: 'a1'}
const refusal = (errorCode: string) => ({
  error: {statusCode: 400, errorCode},
})

function setUp() {
  const place = {latitude: 40.4, longitude: -80}
  const server = {
    signUp: jest.fn(async (): Promise<object> => ({})),
    signIn: jest.fn(async (): Promise<object> => session),
  }
  const getCurrentPosition = jest.fn(async () => place)
  const nothing = async () => {}
  managers.fill({
    analyticsManager: {getClientSessionId: () => 's1'},
    authenticationManager: server,
    deviceInfoManager: {getDeviceInfo: async () => ({})},
    i18nManager: new I18nManager({
      i18nService: new I18nService({i18nEngine: texts} as never),
    }),
    locationManager: {getCurrentPosition},
    pushNotificationManager: {getPushToken: async () => 'push'},
    tokenManager: {setRefreshToken: nothing, setAccessToken: nothing},
    userManager: {setUserId: nothing},
  } as unknown as ManagerRegistry)
  const client = new QueryClient()
  const onSuccess = jest.fn()
  const {result} = renderHook(
    () => ({
      ...useSignUp({onError: jest.fn(), onSuccess}),
      form: useOnboardingContext(),
      popup: usePopupState(),
    }),
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <QueryClientProvider client={client}>
          <PopupProvider>
            <OnboardingProvider>{children}</OnboardingProvider>
          </PopupProvider>
        </QueryClientProvider>
      ),
    },
  )
  const press = (signal = new AbortController().signal) =>
    act(async () => {
      const given = {form: result.current.form.state, signal}
      if (await result.current.resume(given)) return
      await result.current.signUp(given).catch(() => {})
    })
  const type = (emailAddress: string) =>
    act(async () =>
      result.current.form.upsertField('emailAddress', emailAddress),
    )
  return {server, getCurrentPosition, onSuccess, press, type}
}

test('a sign-up asks for the place once, and uses up its invite', async () => {
  store.dispatch(setInvite({inviteId: 'i1', groupName: 'Swingers'}))
  const {press, server, getCurrentPosition, onSuccess} = setUp()
  await press()
  expect(server.signIn).toHaveBeenCalledTimes(1)
  expect(getCurrentPosition).toHaveBeenCalledTimes(1)
  expect(onSuccess).toHaveBeenCalledWith(true)
  expect(store.getState().invite.inviteId).toBeNull()
})

test('nothing is created for a player who has gone back', async () => {
  const {press, server, getCurrentPosition} = setUp()
  const gone = new AbortController()
  getCurrentPosition.mockImplementation(async () => {
    gone.abort()
    return {latitude: 1, longitude: 1}
  })
  await press(gone.signal)
  expect(server.signUp).not.toHaveBeenCalled()
})

test.each([
  ['whose first session failed', async () => ({}), 1],
  [
    'whose opening was never answered',
    async () => {
      throw new Error('offline')
    },
    0,
  ],
])('the next press signs in to the account %s', async (_, opened, sessions) => {
  const {press, type, server, getCurrentPosition, onSuccess} = setUp()
  await type('new@pelto.test')
  server.signUp.mockImplementation(opened)
  server.signIn.mockResolvedValueOnce(sessions ? refusal('core.14') : session)
  await press()
  await press()
  expect(server.signUp).toHaveBeenCalledTimes(1)
  expect(server.signIn).toHaveBeenCalledTimes(sessions + 1)
  expect(getCurrentPosition).toHaveBeenCalledTimes(1)
  expect(onSuccess).toHaveBeenLastCalledWith(false)

  await type('other@pelto.test')
  await press()
  expect(server.signUp).toHaveBeenCalledTimes(2)
})

test('an opening that was never answered and never done is done again', async () => {
  const {press, server, onSuccess} = setUp()
  server.signUp.mockRejectedValueOnce(new Error('offline'))
  server.signIn.mockResolvedValueOnce(refusal('usr.6'))
  await press()
  await press()
  expect(server.signUp).toHaveBeenCalledTimes(2)
  expect(onSuccess).toHaveBeenCalledWith(true)
})
