import {texts} from '@platform/texts'
import {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import {AuthenticationService} from '@services/authentication/AuthenticationService'
import {createQueryClient} from '@services/cache/queryClient'
import {I18nManager} from '@services/i18n/I18nManager'
import {I18nService} from '@services/i18n/I18nService'
import type {Answer} from '@services/networking/answers'
import {initialState} from '@services/onboarding/form'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {
  SpinnerProvider,
  useSpinnerState,
} from '@services/spinner/SpinnerProvider'
import {
  answer,
  fakeServer,
  fakeTokens,
  networkingOver,
} from '@services/testing/fakes'
import {QueryClientProvider, useQuery} from '@tanstack/react-query'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useCheckEmailAddress} from './useCheckEmailAddress'
import {useCheckUsername} from './useCheckUsername'
import {useRequestResetPassword} from './useRequestResetPassword'
import {useResetPassword} from './useResetPassword'
import {useSignIn} from './useSignIn'
import {useSignUp} from './useSignUp'

texts.load('golf', {
  errorMessaging: {
    default: {title: 'Error', content: 'Try again', okLabel: 'FINE'},
    usr: {7: {title: 'Invalid credentials', content: 'Wrong password'}},
  },
})

const session = {accessToken: 'a1', refreshToken: 'r1', userId: 'u1'}
const refused = answer(401, {code: 'usr.7'})
const form = {
  ...initialState,
  emailAddress: 'new@pelto.test',
  username: 'birdie',
  passwordOne: 'first-password',
  newPassword: 'second-password',
  resetPasswordEmailAddress: 'lost@pelto.test',
  code: 'c/1',
  consentToMarketing: false,
  acceptedTerms: false,
}

/** A missing answer is a request that got none. */
function setUp(...answers: (Answer | undefined)[]) {
  const server = fakeServer(() => {
    const next = answers.shift()
    if (!next) throw new Error('offline')
    return next
  })
  const log: string[] = []
  const logError = jest.fn()
  const tokens = fakeTokens()
  managers.fill({
    authenticationManager: new AuthenticationManager({
      authenticationService: new AuthenticationService({
        networkingManager: networkingOver(server),
      }),
    }),
    i18nManager: new I18nManager({
      i18nService: new I18nService({i18nEngine: texts} as never),
    }),
    loggingManager: {logError},
    tokenManager: {
      ...tokens,
      setRefreshToken: async () => log.push('refresh token'),
      setAccessToken: async () => log.push('access token'),
    },
    userManager: {setUserId: async () => log.push('user id')},
  } as unknown as ManagerRegistry)
  const client = createQueryClient()

  const {result} = renderHook(
    () => {
      useQuery({
        queryKey: [QueryKeys.accessToken],
        queryFn: async () => log.push('query'),
      })
      return {
        ...useCheckEmailAddress(),
        ...useCheckUsername(),
        ...useRequestResetPassword(),
        ...useResetPassword(),
        ...useSignIn(),
        ...useSignUp(),
        popup: usePopupState(),
        isBusy: useSpinnerState().visible,
      }
    },
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <QueryClientProvider client={client}>
          <PopupProvider>
            <SpinnerProvider>{children}</SpinnerProvider>
          </PopupProvider>
        </QueryClientProvider>
      ),
    },
  )
  const onSuccessUI = () => log.push('success')
  const onErrorUI = () => log.push('failure')
  return {result, log, logError, server, onSuccessUI, onErrorUI}
}

type App = ReturnType<typeof setUp>['result']['current']
type Act = (app: App, done: () => void, failed: () => void) => void

const signIn: Act = (app, ...ui) => app.signIn(form, ...ui)
const signUp: Act = (app, ...ui) => app.signUp(form, ...ui)
const reset: Act = (app, ...ui) => app.resetPassword(form, ...ui)
const forgot: Act = (app, ...ui) => app.requestResetPassword(form, ...ui)
const nameCheck: Act = (app, ...ui) => app.checkUsername('birdie', ...ui)
const emailCheck: Act = (app, onSuccessUI, onErrorUI) =>
  app.checkEmailAddress({emailAddress: 'a@b.co', onSuccessUI, onErrorUI})

test('a new player is signed in, and the app hears of it last but one', async () => {
  const {result, log, server, onSuccessUI} = setUp(
    answer(200),
    answer(200, session),
  )
  await waitFor(() => expect(log).toEqual(['query']))
  act(() => result.current.signUp(form, onSuccessUI))
  expect(result.current.isBusy).toBe(true)
  await waitFor(() => expect(log).toContain('success'))
  expect(log.slice(1)).toEqual([
    'user id',
    'refresh token',
    'access token',
    'query',
    'success',
  ])
  expect(result.current).toMatchObject({isBusy: false, popup: {visible: false}})

  const [account, opened] = server.requests.map(({data}) => data)
  expect(account).toMatchObject({consent: {marketingEmail: false}, age: '18'})
  expect(account).not.toHaveProperty('acceptedTerms')
  expect(opened).toMatchObject({
    authentication: {
      type: 'email',
      credentials: {email: 'new@pelto.test', password: 'first-password'},
    },
  })
})

test('a new password travels in the body and signs in at once', async () => {
  const {result, log, server, onSuccessUI} = setUp(
    answer(200),
    answer(200, session),
  )
  act(() => result.current.resetPassword(form, onSuccessUI))
  await waitFor(() => expect(log).toContain('success'))
  expect(server.requests).toMatchObject([
    {
      url: 'https://api.test/api/v1/users/passwordReset/c%2F1',
      data: {emailAddress: 'new@pelto.test', newPassword: 'second-password'},
    },
    {data: {authentication: {credentials: {password: 'second-password'}}}},
  ])
})

const wrong = ['Invalid credentials', 'Wrong password'] as const
const failed = ['Error', 'An other error has occurred.'] as const
const other = ['Other Error', undefined] as const
const late = [[], ['failure']] as const
const atOnce = [['failure'], []] as const
const never = [[], []] as const

test.each([
  ['a refused sign-in', signIn, [refused], wrong, late],
  ['a sign-in offline', signIn, [undefined], failed, late],
  ['a session without tokens', signIn, [answer(200)], failed, late],
  ['a refused sign-up', signUp, [refused], wrong, late],
  [
    'a sign-up whose sign-in fails',
    signUp,
    [answer(200), refused],
    wrong,
    late,
  ],
  ['a refused reset', reset, [refused], wrong, atOnce],
  ['a reset offline', reset, [undefined], failed, atOnce],
  [
    'a reset link under way',
    forgot,
    [answer(200)],
    [
      'Submitted Reset Password',
      'Please check your email for further instructions.',
    ],
    [[], ['success']],
  ],
  ['a refused reset link', forgot, [refused], wrong, atOnce],
  [
    'a taken name',
    nameCheck,
    [answer(200, {exists: true, valid: true})],
    [
      'Username already exists',
      'Please enter a different username and try again.',
    ],
    late,
  ],
  [
    'a name without a verdict',
    nameCheck,
    [answer(200, {exists: false})],
    ['Invalid username', 'Please enter a different username and try again.'],
    late,
  ],
  ['a name check offline', nameCheck, [undefined], other, never],
  [
    'a taken address',
    emailCheck,
    [answer(200, {exists: 1})],
    [
      'Account Exists',
      'Please sign in with your account associated with this email.',
    ],
    late,
  ],
  ['an address check offline', emailCheck, [undefined], other, never],
] as const)('%s', async (_, attempt, answers, [title, body], [now, onOk]) => {
  const {result, log, logError, onSuccessUI, onErrorUI} = setUp(...answers)
  await waitFor(() => expect(log).toEqual(['query']))
  act(() => attempt(result.current, onSuccessUI, onErrorUI))
  await waitFor(() => expect(result.current.popup.visible).toBe(true))

  const {content} = result.current.popup
  expect(content).toMatchObject({title, okButtonLabel: 'OK'})
  expect(content.body).toBe(body)
  expect(result.current.isBusy).toBe(false)
  expect(log.slice(1)).toEqual(now)
  content.okPressed?.()
  expect(log.slice(1 + now.length)).toEqual(onOk)
  expect(logError).toHaveBeenCalledTimes(
    answers.includes(undefined as never) ? 1 : 0,
  )
})

test.each([
  ['a name', nameCheck, {exists: false, valid: true}],
  ['an address', emailCheck, {exists: true}],
])('%s that nobody has is free', async (_, attempt, body) => {
  const {result, log, onSuccessUI, onErrorUI} = setUp(answer(200, body))
  act(() => attempt(result.current, onSuccessUI, onErrorUI))
  await waitFor(() => expect(log).toContain('success'))
  expect(result.current.popup.visible).toBe(false)
})
