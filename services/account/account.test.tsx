import {texts} from '@platform/texts'
import {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import {AuthenticationService} from '@services/authentication/AuthenticationService'
import type {Answer} from '@services/networking/answers'
import {initialState} from '@services/onboarding/form'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {
  SpinnerProvider,
  useSpinnerState,
} from '@services/spinner/SpinnerProvider'
import {
  answer,
  fakeI18n,
  fakeServer,
  networkingOver,
} from '@services/testing/fakes'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useCheckEmailAddress} from './useCheckEmailAddress'
import {useRequestResetPassword} from './useRequestResetPassword'

texts.load('golf', {
  errorMessaging: {
    default: {title: 'Error', content: 'Try again', okLabel: 'FINE'},
    usr: {7: {title: 'Invalid credentials', content: 'Wrong password'}},
  },
})

const refused = answer(401, {code: 'usr.7'})
const form = {
  ...initialState,
  resetPasswordEmailAddress: 'lost@pelto.test',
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
  managers.fill({
    authenticationManager: new AuthenticationManager({
      authenticationService: new AuthenticationService({
        networkingManager: networkingOver(server),
      }),
    }),
    i18nManager: fakeI18n(),
    loggingManager: {logError},
  } as unknown as ManagerRegistry)

  const {result} = renderHook(
    () => {
      return {
        ...useCheckEmailAddress(),
        ...useRequestResetPassword(),
        popup: usePopupState(),
        isBusy: useSpinnerState().visible,
      }
    },
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <PopupProvider>
          <SpinnerProvider>{children}</SpinnerProvider>
        </PopupProvider>
      ),
    },
  )
  const onSuccessUI = () => log.push('success')
  const onErrorUI = () => log.push('failure')
  return {result, log, logError, server, onSuccessUI, onErrorUI}
}

type App = ReturnType<typeof setUp>['result']['current']
type Act = (app: App, done: () => void, failed: () => void) => void

const forgot: Act = (app, ...ui) => app.requestResetPassword(form, ...ui)
const emailCheck: Act = (app, onSuccessUI, onErrorUI) =>
  app.checkEmailAddress({emailAddress: 'a@b.co', onSuccessUI, onErrorUI})

const wrong = ['Invalid credentials', 'Wrong password'] as const
const failed = ['Error', 'An other error has occurred.'] as const
const other = ['Other Error', undefined] as const
const late = [[], ['failure']] as const
const atOnce = [['failure'], []] as const
const never = [[], []] as const

test.each([
  ['a reset link offline', forgot, [undefined], failed, atOnce],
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
  act(() => attempt(result.current, onSuccessUI, onErrorUI))
  await waitFor(() => expect(result.current.popup.visible).toBe(true))

  const {content} = result.current.popup
  expect(content).toMatchObject({title, okButtonLabel: 'OK'})
  expect(content.body).toBe(body)
  expect(result.current.isBusy).toBe(false)
  expect(log).toEqual(now)
  content.okPressed?.()
  expect(log.slice(now.length)).toEqual(onOk)
  expect(logError).toHaveBeenCalledTimes(
    answers.includes(undefined as never) ? 1 : 0,
  )
})

test('an address that nobody has is free', async () => {
  const {result, log, onSuccessUI, onErrorUI} = setUp(
    answer(200, {exists: true}),
  )
  act(() => emailCheck(result.current, onSuccessUI, onErrorUI))
  await waitFor(() => expect(log).toContain('success'))
  expect(result.current.popup.visible).toBe(false)
})
