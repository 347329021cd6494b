/*
 * Renders useValidateInput next to the state of the popup and calls one check per row with a small
 * form. A row with a text expects the check to fail and the popup to show that text; a row with
 * undefined expects it to pass and the popup to stay closed.
 */
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {act, renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useValidateInput} from './useValidateInput'

// The real English strings are loaded, so the rows compare whole sentences, and a changed wording
// in them must be changed here too.
texts.load('golf', en)

// The registry is filled while the module loads, before a test renders the hook that needs it.
managers.fill({i18nManager: texts.golf} as unknown as ManagerRegistry)

function Providers({children}: {children: ReactNode}) {
  return <PopupProvider>{children}</PopupProvider>
}

const email = 'new@pelto.test'
const invalidEmail = 'Please enter a valid email address'
const shortPassword = 'Please enter a valid password at least 6 characters long'

// Sign-in has wordings of its own, hence the full stop added to invalidEmail in the first row.
// '12345' and '123456' stand on either side of the shortest password allowed, which has six
// characters.
test.each([
  ['validateSignIn', {emailAddress: 'new', password: ''}, `${invalidEmail}.`],
  [
    'validateSignIn',
    {emailAddress: email, password: '12345'},
    'Please enter a valid password.',
  ],
  ['validateSignIn', {emailAddress: email, password: '123456'}, undefined],

  ['validateSignUpForm', {password: '123456'}, invalidEmail],
  [
    'validateSignUpForm',
    {emailAddress: email, password: '12345', confirmPassword: '12345'},
    shortPassword,
  ],
  [
    'validateSignUpForm',
    {emailAddress: email, password: '123456', confirmPassword: '123457'},
    'Passwords do not match',
  ],
  [
    'validateSignUpForm',
    {emailAddress: email, password: '123456', confirmPassword: '123456'},
    undefined,
  ],

  [
    'validateSocialSignUp',
    {acceptedTerms: false},
    'You must tap the box to agree to the Terms of Use and Privacy Policy',
  ],
  ['validateSocialSignUp', {acceptedTerms: true}, undefined],

  [
    'validateRequestResetPassword',
    {resetPasswordEmailAddress: null},
    invalidEmail,
  ],
  [
    'validateResetPassword',
    {newPassword: '123456', newPasswordConfirm: null},
    'Passwords do not match',
  ],
] as const)('%s of %j says: %s', (check, form, body) => {
  // Both hooks run in one render and so under the same PopupProvider; otherwise the popup read
  // here wouldn't be the one that the check opens.
  const {result} = renderHook(
    () => ({checks: useValidateInput(), popup: usePopupState()}),
    {wrapper: Providers},
  )
  let isFine = false
  // A failing check changes the state of the provider. act lets that render finish, so that
  // result.current below is the new one.
  act(() => {
    isFine = result.current.checks[check](form)
  })
  expect(isFine).toBe(!body)
  expect(result.current.popup.visible).toBe(!!body)
  expect(result.current.popup.content.body).toBe(body)
})
