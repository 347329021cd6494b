/*
 * Runs `useSignUp` inside the real form, popup and query providers against fake managers, and
 * checks what becomes of a sign-up when a step is refused, hangs or gets no answer. `setUp`
 * returns the fakes and the player's means: `type` fills the form, `press` signs up with it as it
 * stands, and `popup` gives what is shown. The session outlives a test, so it is ended before each
 * one.
 */
import {store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import type {SignUpRequest} from '@services/authentication/AuthenticationService'
import {
  OnboardingProvider,
  useOnboardingContext,
} from '@services/onboarding/OnboardingProvider'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {fakeI18n} from '@services/testing/fakes'
import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {act, renderHook} from '@testing-library/react-native'
import type {ReactElement, ReactNode} from 'react'
import {useSignUp} from './useSignUp'

texts.load('golf', en)

const player = {userId: 'u1', refreshToken: 'r1', accessToken: 'a1'}
/**
 * A refusal is an answer: the promise resolves with an `error` in it. A request that was never
 * answered is a rejected promise instead.
 */
const refusal = (errorCode: string) => ({
  error: {statusCode: 400, errorCode},
})

function setUp() {
  const place = {latitude: 40.4, longitude: -80}
  // Unless a test queues another answer, the server opens the account and lets the player in.
  const server = {
    signUp: jest.fn(async (_: SignUpRequest): Promise<object> => ({})),
    signIn: jest.fn(async (): Promise<object> => player),
  }
  const getCurrentPosition = jest.fn(async () => place)
  const getPushToken = jest.fn(async () => 'push')
  const patchUser = jest.fn(async (_: object): Promise<object> => ({}))
  // Must come before the hook is rendered, since `useSignUp` takes its managers from the registry
  // while rendering.
  managers.fill({
    analyticsManager: {getClientSessionId: () => 's1'},
    authenticationManager: server,
    deviceInfoManager: {getDeviceInfo: async () => ({})},
    i18nManager: fakeI18n(),
    locationManager: {getCurrentPosition},
    pushNotificationManager: {getPushToken},
    userManager: {patchUser, getUser: async () => ({})},
  } as unknown as ManagerRegistry)
  const client = new QueryClient()
  const onSuccess = jest.fn()
  // One hook returns all three, so the tests see the very form and popup that `useSignUp` writes
  // to.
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
      // Read at the time of the press: the place or the opened account that an earlier press
      // stored in the form goes into this one.
      const given = {form: result.current.form.state, signal}
      await result.current.signUp(given).catch(() => {})
    })
  const type = (
    field: 'emailAddress' | 'username' | 'type' | 'providerToken',
    text: string,
  ) => act(async () => result.current.form.upsertField(field, text))
  const popup = () => result.current.popup.content
  const vendors = {getCurrentPosition, getPushToken}
  return {server, ...vendors, patchUser, onSuccess, press, type, popup}
}

beforeEach(() => session.end())

test('a sign-up asks for the place once', async () => {
  const {press, server, getCurrentPosition, onSuccess} = setUp()
  await press()
  expect(server.signIn).toHaveBeenCalledTimes(1)
  // Sign-up and log-in both send the place, but it is fetched once and handed to both.
  expect(getCurrentPosition).toHaveBeenCalledTimes(1)
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(session.now()?.userId).toBe('u1')
})

// A token that hangs is given up after 1000 milliseconds, and one that fails is caught; neither
// may keep the player out.
test.each<[string, () => Promise<string>]>([
  ['hang', () => new Promise(() => {})],
  ['fail', () => Promise.reject(new Error('vendor'))],
])('a sign-up goes on while push messages %s', async (_, getToken) => {
  const {press, getPushToken} = setUp()
  getPushToken.mockImplementation(getToken)
  await press()
  expect(session.now()?.userId).toBe('u1')
})

// Each row holds the refusals in order, the kinds of authentication sent, and words from the
// popup. `usr.38` is a dead invite: the first request goes out as 'invite', the refusal clears the
// invite from the store, and the second goes out as 'password'.
test.each([
  ['leads into its league', [], ['invite'], "You've joined Swingers."],
  ['is claimed', ['usr.38'], ['invite', 'password'], 'no longer valid'],
  ['is gone', ['usr.41'], ['invite', 'password'], 'no longer valid'],
])(
  'an invite that %s is used up, and the player is in',
  async (_, refusals, types, body) => {
    store.dispatch(setInvite({inviteId: 'i1', groupName: 'Swingers'}))
    const {press, server, popup} = setUp()
    for (const code of refusals) {
      server.signUp.mockResolvedValueOnce(refusal(code))
    }
    await press()
    expect(
      server.signUp.mock.calls.map(([{authentication}]) => authentication.type),
    ).toEqual(types)
    expect(session.now()?.userId).toBe('u1')
    expect(store.getState().invite.inviteId).toBeNull()
    // The popup's body is an element, not a string, so its words are in `children`.
    const {props} = popup().body as ReactElement<{children: string}>
    expect(props.children).toContain(body)
  },
)

test('an account counts as opened once, though its first log-in is refused', async () => {
  const {press, server, onSuccess} = setUp()
  server.signIn.mockResolvedValueOnce(refusal('usr.7'))
  await press()
  expect(session.now()).toBeUndefined()
  // The first press opened the account for certain and noted that in the form, so the second one
  // only logs in and doesn't report success again.
  expect(onSuccess).toHaveBeenCalledTimes(1)
  await press()
  expect(session.now()?.userId).toBe('u1')
  expect(onSuccess).toHaveBeenCalledTimes(1)
})

test('nothing is created for a player who has gone back', async () => {
  const {press, server, getCurrentPosition} = setUp()
  const gone = new AbortController()
  // Asking for the place is the last wait before `signUp` looks at the signal, so going back here
  // must still stop the request.
  getCurrentPosition.mockImplementation(async () => {
    gone.abort()
    return {latitude: 1, longitude: 1}
  })
  await press(gone.signal)
  expect(server.signUp).not.toHaveBeenCalled()
})

test('an account whose opening was never answered takes the name that is typed by now', async () => {
  const {press, type, server, getCurrentPosition, patchUser} = setUp()
  await type('username', 'Swingger')
  // Without an answer nobody knows whether the account exists. The next press therefore tries to
  // log in first, gets in, and changes the name the account was opened with, 'Swingger', to
  // 'Swinger'.
  server.signUp.mockRejectedValueOnce(new Error('offline'))
  await press()
  expect(session.now()).toBeUndefined()
  await type('username', 'Swinger')
  await press()
  expect(server.signUp).toHaveBeenCalledTimes(1)
  expect(getCurrentPosition).toHaveBeenCalledTimes(1)
  expect(session.now()?.userId).toBe('u1')
  expect(patchUser.mock.calls).toEqual([[{dataFields: {username: 'Swinger'}}]])
})

test('a provider’s sign-up that never arrived is sent again', async () => {
  const {press, type, server} = setUp()
  await type('type', 'google')
  await type('emailAddress', 'new@pelto.test')
  await type('providerToken', 'g1')
  server.signUp.mockRejectedValueOnce(new Error('offline'))
  await press()
  // Google is asked anew, and the server tells in its own way that it knows nobody.
  await type('providerToken', 'g2')
  const unknown = {error: {statusCode: 500, errorCode: 'usr.6'}}
  server.signIn.mockResolvedValueOnce(unknown)
  await press()
  // The log-in in between was told that the account is unknown, which proves that the first
  // request never arrived.
  expect(server.signUp).toHaveBeenCalledTimes(2)
  expect(session.now()?.userId).toBe('u1')
})
