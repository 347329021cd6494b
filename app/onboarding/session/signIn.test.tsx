import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {initialState, type OnboardingFormState} from '@services/onboarding/form'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {fakeI18n} from '@services/testing/fakes'
import {act, renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {AttemptsProvider, useAttempts, useCurrentAttempts} from './attempts'
import {useAttempt} from './useAttempt'
import {useResetPassword} from './useResetPassword'
import {useSignIn} from './useSignIn'

texts.load('golf', en)

const given = {userId: 'u1', refreshToken: 'r1', accessToken: 'a1'}

beforeEach(() => session.end())

/** The attempts are those of all onboarding screens. */
function Stack({children}: {children: ReactNode}) {
  return <AttemptsProvider value={useAttempts()}>{children}</AttemptsProvider>
}

function setUp({
  answer = given as unknown,
  position = {latitude: 40.4, longitude: -80},
} = {}) {
  const request = jest.fn(async (_: object) => {
    if (!answer) throw new Error('no answer')
    return answer
  })
  const resetPassword = jest.fn(async (): Promise<object> => ({}))
  managers.fill({
    analyticsManager: {getClientSessionId: () => 's1'},
    authenticationManager: {signIn: request, resetPassword},
    deviceInfoManager: {getDeviceInfo: async () => ({deviceModel: 'phone'})},
    i18nManager: fakeI18n(),
    locationManager: {getCurrentPosition: async () => position},
  } as unknown as ManagerRegistry)
  const {result} = renderHook(
    () => ({
      ...useSignIn(),
      ...useResetPassword(),
      ...useAttempt(),
      end: useCurrentAttempts().end,
      popup: usePopupState(),
    }),
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <PopupProvider>
          <Stack>{children}</Stack>
        </PopupProvider>
      ),
    },
  )
  const {attempt, signIn} = result.current
  return {
    leaveScreen: () => act(async () => result.current.end()),
    request,
    resetPassword,
    title: () => result.current.popup.content.title,
    press: (input: object) =>
      act(async () => attempt(signal => signIn(input, signal))),
    reset: (form: Partial<OnboardingFormState>) =>
      act(async () =>
        attempt(signal =>
          result.current.resetPassword({...initialState, ...form}, signal),
        ),
      ),
    pressTwice: (input: object) =>
      act(async () => {
        attempt(signal => signIn(input, signal))
        attempt(signal => signIn(input, signal))
      }),
  }
}

const refusal = (statusCode: number, errorCode?: string) => ({
  error: {statusCode, errorCode},
})
const google = {type: 'google', providerToken: 't1'}
const byEmail = {emailAddress: 'new@pelto.test', password: '123456'}

test.each([
  [
    'an unknown provider account',
    google,
    refusal(404, 'usr.6'),
    'Account Not Found',
  ],
  [
    'a provider that fails',
    google,
    refusal(500, 'core.14'),
    'Account Not Found',
  ],
  ['a refused provider', google, refusal(401, 'usr.7'), 'Invalid Password'],
  ['an unknown address', byEmail, refusal(404, 'usr.6'), 'User Not Found'],
  ['a refusal without a code', byEmail, refusal(502), 'Something went wrong'],
  ['no answer at all', byEmail, null, 'Something went wrong'],
  [
    'half a session',
    byEmail,
    {...given, refreshToken: null},
    'Something went wrong',
  ],
])('%s signs nobody in', async (_, input, answer, title) => {
  const {press, title: shown} = setUp({answer})
  await press(input)
  expect(shown()).toBe(title)
  expect(session.now()).toBeUndefined()
})

test('two presses sign in once, and the session is kept', async () => {
  const {pressTwice, request} = setUp()
  await pressTwice(google)
  expect(request).toHaveBeenCalledTimes(1)
  expect(request).toHaveBeenCalledWith({
    authentication: {type: 'google', credentials: {providerToken: 't1'}},
    client: {deviceModel: 'phone'},
    clientSessionId: 's1',
    coordinates: {latitude: 40.4, longitude: -80},
    locationServicesDenied: false,
  })
  expect(session.now()).toEqual(given)
})

test('a slow sign-in that the player has left replaces nobody', async () => {
  const {press, leaveScreen, request, title} = setUp()
  const answers: ((answer: object) => void)[] = []
  request.mockImplementation(
    () => new Promise(resolve => answers.push(resolve)),
  )
  await press(byEmail)
  await leaveScreen()
  await press(google)
  await press(google)
  expect(request).toHaveBeenCalledTimes(2)
  const of = (player: string) => ({
    userId: player,
    refreshToken: `${player}-r`,
    accessToken: `${player}-a`,
  })
  await act(async () => answers[1]?.(of('second')))
  await act(async () => answers[0]?.(of('first')))
  expect(session.now()).toEqual(of('second'))

  await press(byEmail)
  await leaveScreen()
  await act(async () => answers[2]?.(refusal(401, 'usr.7')))
  expect(title()).toBeUndefined()
})

test('a new password signs in at once, with each token in its place', async () => {
  const {reset, request} = setUp()
  await reset({
    code: 'c1',
    emailAddress: 'new@pelto.test',
    newPassword: 'second',
  })
  expect(request.mock.calls[0]?.[0]).toMatchObject({
    authentication: {
      credentials: {email: 'new@pelto.test', password: 'second'},
    },
  })
  expect(session.now()).toEqual(given)
})

test('a refused code for a new password signs in only after a lost attempt', async () => {
  const {reset, resetPassword, request, title} = setUp()
  const form = {emailAddress: 'new@pelto.test', newPassword: 'second'}
  resetPassword.mockResolvedValue(refusal(400, 'usr.1'))
  await reset({...form, code: 'wrong'})
  await reset({...form, code: 'wrong'})
  expect(title()).toBe('Invalid Code')
  expect(request).not.toHaveBeenCalled()

  resetPassword.mockRejectedValueOnce(new Error('no answer'))
  await reset({...form, code: 'right'})
  await reset({...form, code: 'right'})
  expect(session.now()?.userId).toBe('u1')
})

test('a place on the equator counts as none', async () => {
  const {press, request} = setUp({position: {latitude: 0, longitude: 9}})
  await press(byEmail)
  expect(request.mock.calls[0]?.[0]).toMatchObject({
    coordinates: undefined,
    locationServicesDenied: true,
  })
})
