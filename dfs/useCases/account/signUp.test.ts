import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import * as registration from '@dfs/store/slices/registration'
import {appleSignIn} from '@platform/appleSignIn'
import {facebook} from '@platform/facebook'
import {desk} from '@platform/recorder'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useLogOut} from './useLogOut'
import {useRequestPasswordReset} from './useRequestPasswordReset'
import {useRequestPhoneCode} from './useRequestPhoneCode'
import {useResetPassword} from './useResetPassword'
import {useSignUp} from './useSignUp'
import {useSocialButtons} from './useSocialButtons'

jest.mock('@platform/appleSignIn', () => ({
  appleSignIn: {logIn: jest.fn(), isAuthorized: jest.fn()},
}))

const server = withLocalBackend()
afterEach(() => jest.restoreAllMocks())

const render = () =>
  renderUseCase(() => ({
    ...useSignUp(),
    ...useSocialButtons(),
    ...useRequestPhoneCode(),
    ...useRequestPasswordReset(),
    ...useResetPassword(),
    ...useLogOut(),
  })).result

const fill = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(() => {
    for (const action of actions) store.dispatch(action)
  })
const accountOf = (username: string) =>
  [...server.accounts.accounts.values()].find(
    account => account.username === username,
  )
const lastCode = () => server.accounts.outbox.at(-1)?.text.match(/\d{6}/)?.[0]
const phoneNumber = '4125550177'
const requestCode = ({current}: ReturnType<typeof render>) =>
  act(() => current.requestPhoneCode({phoneNumber, intent: 'authentication'}))
const isSignedIn = () => !!store.getState().authentication.accessToken
const success = {success: true, error: null}

test('a phone number and its code open an account and sign in', async () => {
  const screen = render()
  fill(registration.setPhoneCode({phoneCode: '999999'}))
  expect(await requestCode(screen)).toEqual({
    length: 6,
    hasAccount: false,
    error: null,
  })
  expect(store.getState().registration.phoneCode).toBe('')

  fill(
    registration.setPhoneNumber({phoneNumber}),
    registration.setPhoneCode({phoneCode: lastCode()}),
    registration.setUsername({username: 'NewPhone'}),
    registration.setReferredBy({referredBy: 'BirdieHunter'}),
  )
  expect(await act(() => screen.current.signUp())).toEqual(success)
  expect(isSignedIn()).toBe(true)
  expect(store.getState().registration.phoneNumber).toBe('')
  expect(accountOf('NewPhone')).toMatchObject({
    phone: {number: phoneNumber, verified: true},
    consent: {marketingEmail: true, marketingPhone: true},
  })
  expect(accountOf('NewPhone')?.email).toBeUndefined()
  expect(desk.calls).toContainEqual({
    vendor: 'appsFlyer',
    operation: 'logEvent',
    details: {
      name: 'af_complete_registration',
      values: expect.objectContaining({referredBy: 'BirdieHunter'}),
    },
  })
})

test('after a wrong code the next one leads into the account that is there', async () => {
  const screen = render()
  await requestCode(screen)
  fill(
    registration.setPhoneNumber({phoneNumber}),
    registration.setPhoneCode({phoneCode: '000000'}),
    registration.setUsername({username: 'NewPhone'}),
  )
  expect(await act(() => screen.current.signUp())).toMatchObject({
    error: {errorCode: 'usr.1'},
  })
  fill(registration.setPhoneCode({phoneCode: lastCode()}))
  expect(await act(() => screen.current.signUp())).toEqual(success)
  expect(server.asked('*/users')).toHaveLength(1)
})

test('a lost sign-up is gone on with, under the name that was typed last', async () => {
  const screen = render()
  fill(
    registration.setMethod({method: 'emailPassword'}),
    registration.setEmail({email: 'new@pelto.test'}),
    registration.setPassword({password: 'Birdie123!'}),
  )
  server.backend.faults.add({
    path: '/api/v2/users',
    times: 1,
    drop: true,
    afterWork: true,
  })
  const signUp = (username: string) =>
    act(() => screen.current.signUp({username}))
  expect(await signUp('NewMale')).toEqual({error: expect.any(Error)})
  expect(await signUp('NewMail')).toEqual(success)
  expect(accountOf('NewMale')).toBeUndefined()
  expect(accountOf('NewMail')?.email?.address).toBe('new@pelto.test')
})

test('what is corrected after a lost sign-up by phone reaches the account', async () => {
  const screen = render()
  await requestCode(screen)
  fill(
    registration.setPhoneNumber({phoneNumber}),
    registration.setPhoneCode({phoneCode: lastCode()}),
    registration.setUsername({username: 'NewPhone'}),
    registration.setEmail({email: 'jhon@pelto.test'}),
  )
  const path = '/api/v2/users'
  server.backend.faults.add({path, times: 1, drop: true, afterWork: true})
  await act(() => screen.current.signUp())
  fill(registration.setEmail({email: 'john@pelto.test'}))
  expect(await act(() => screen.current.signUp())).toEqual(success)
  expect(accountOf('NewPhone')?.email?.address).toBe('john@pelto.test')
})

test('a provider’s sign-up that never arrived is sent again', async () => {
  const screen = render()
  const navigateToSignUp = () => {}
  await act(() =>
    screen.current.socialButtonPressed({method: 'google', navigateToSignUp}),
  )
  const signUp = () =>
    act(() => screen.current.signUp({username: 'NewGoogler'}))
  server.backend.faults.add({path: '/api/v2/users', times: 1, drop: true})
  expect(await signUp()).toEqual({error: expect.any(Error)})
  // Some of the maker's servers call an unknown player a failure of their own.
  const unknown = {status: 500, code: 'usr.6'}
  server.backend.faults.add({path: '*/sessions', times: 1, ...unknown})
  expect(await signUp()).toEqual(success)
})

test('whoever goes back while the account is opened isn’t signed in', async () => {
  const screen = render()
  fill(
    registration.setMethod({method: 'emailPassword'}),
    registration.setEmail({email: 'new@pelto.test'}),
    registration.setPassword({password: 'Birdie123!'}),
  )
  const gone = new AbortController()
  await act(async () => {
    const opening = screen.current.signUp({
      username: 'NewMail',
      signal: gone.signal,
    })
    gone.abort()
    await opening
  })
  expect(accountOf('NewMail')).toBeDefined()
  expect(isSignedIn()).toBe(false)
})

test('a taken name signs nobody in and keeps the form', async () => {
  const screen = render()
  fill(
    registration.setMethod({method: 'emailPassword'}),
    registration.setEmail({email: 'new@pelto.test'}),
    registration.setPassword({password: 'Birdie123!'}),
    registration.setUsername({username: 'BirdieHunter'}),
  )
  expect(await act(() => screen.current.signUp())).toMatchObject({
    error: {errorCode: 'usr.64'},
  })
  expect(isSignedIn()).toBe(false)
  expect(store.getState().registration.email).toBe('new@pelto.test')

  expect(await act(() => screen.current.signUp({username: 'NewMail'}))).toEqual(
    success,
  )
  expect(accountOf('NewMail')?.email?.address).toBe('new@pelto.test')
})

test('whoever is new by provider signs up with the same token', async () => {
  const screen = render()
  const navigateToSignUp = jest.fn()
  const press = () =>
    act(() =>
      screen.current.socialButtonPressed({method: 'google', navigateToSignUp}),
    )
  expect(await press()).toEqual(success)
  expect(navigateToSignUp).toHaveBeenCalledTimes(1)
  expect(isSignedIn()).toBe(false)

  const username = 'NewGoogler'
  expect(await act(() => screen.current.signUp({username}))).toEqual(success)
  await act(() => screen.current.logOut())
  expect(await press()).toEqual(success)
  expect(isSignedIn()).toBe(true)
  expect(navigateToSignUp).toHaveBeenCalledTimes(1)
  expect(store.getState().registration.providerToken).toBeNull()
})

test.each([
  ['google', () => (desk.answers['googleSignIn.account'] = null)],
  ['facebook', () => (desk.answers['facebook.account'] = null)],
  [
    'apple',
    () => jest.mocked(appleSignIn.logIn).mockRejectedValue(new Error()),
  ],
])('changing one’s mind at %s is no failure', async (method, cancel) => {
  cancel()
  const screen = render()
  expect(await act(() => screen.current.socialButtonPressed({method}))).toEqual(
    {error: null},
  )
  expect(server.asked('*/sessions')).toEqual([])
  expect(screen.current.isLoading).toBe(false)
})

test('a provider that breaks is told', async () => {
  jest.spyOn(facebook, 'logIn').mockRejectedValue(new Error('no app'))
  const screen = render()
  expect(
    await act(() => screen.current.socialButtonPressed({method: 'facebook'})),
  ).toMatchObject({error: {errorCode: 'localErrors.socialLoginIssue'}})
})

test('a forgotten password is replaced by the code from the e-mail', async () => {
  const screen = render()
  const emailAddress = 'player@pelto.test'
  expect(
    await act(() => screen.current.requestPasswordReset({emailAddress})),
  ).toEqual({length: 6, error: null})
  const reset = (code = '') =>
    act(() =>
      screen.current.resetPassword({emailAddress, code, password: 'Eagle456!'}),
    )
  expect(await reset('000000')).toMatchObject({error: {errorCode: 'usr.1'}})
  expect(server.asked('*/sessions')).toEqual([])
  // The first answer is lost, and the code is used up.
  const path = '*/passwordReset/*'
  server.backend.faults.add({path, times: 1, drop: true, afterWork: true})
  expect(await reset(lastCode())).toEqual({error: expect.any(Error)})
  expect(await reset(lastCode())).toEqual(success)
  expect(isSignedIn()).toBe(true)
})

test('a log-out leaves nothing of the player, and the host hears of it', async () => {
  await server.signIn()
  const navigation = LibrarySetup.getInstance().navigation()
  const leave = jest.spyOn(navigation, 'setOnboardingRoot')
  const screen = render()
  await act(() => screen.current.logOut())
  expect(isSignedIn()).toBe(false)
  expect(store.getState().user.profile).toBeNull()
  expect(leave).toHaveBeenCalledTimes(1)
})
