import type {OpenedAccount} from '@platform/account/openAccount'
import type {DeviceInfo} from '@services/device/DeviceInfoService'
import type {Coordinates} from '@services/shared/records'

export const MIN_AGE = 18
export const MAX_AGE = 99
export const STARTING_AGE = 1

/** What the onboarding screens collect. Screens may add fields of their own. */
export type OnboardingFormState = {
  emailAddress: string | null
  username: string | null
  passwordOne: string | null
  passwordTwo: string | null
  consentToMarketing: boolean
  age: string
  acceptedTerms: boolean
  signInEmailAddress: string | null
  signInPassword: string | null
  resetPasswordEmailAddress: string | null
  newPassword: string | null
  newPasswordConfirm: string | null
  password?: string
  confirmPassword?: string
  /** The outside account that the player chose, such as "google". */
  type?: string
  providerToken?: string
  /** Of the link in the e-mail about a forgotten password. */
  code?: string
  coordinates?: Coordinates | null
  locationServicesDenied?: boolean
  clientSessionId?: string
  deviceInfo?: DeviceInfo
  /** Where push messages reach this device. */
  pushToken?: string | null
  /** Kept with the new account. */
  details?: Record<string, unknown>
  openedAccount?: OpenedAccount
  [field: string]: unknown
}

/** What the player signs in with from now on. */
export type AccountCredentials = Pick<
  OnboardingFormState,
  'emailAddress' | 'password' | 'type' | 'providerToken'
>

export const initialState: OnboardingFormState = {
  emailAddress: null,
  username: null,
  passwordOne: null,
  passwordTwo: null,
  consentToMarketing: true,
  age: String(MIN_AGE),
  acceptedTerms: true,
  signInEmailAddress: null,
  signInPassword: null,
  resetPasswordEmailAddress: null,
  newPassword: null,
  newPasswordConfirm: null,
}

export const methods = {
  upsertField: <Field extends string>(
    fieldName: Field,
    value: OnboardingFormState[Field],
  ) => ({type: 'upsertField', fieldName, value}) as const,
  clearFields: () => ({type: 'clearFields'}) as const,
}

export type FormAction = ReturnType<(typeof methods)[keyof typeof methods]>

export function formReducer(
  state: OnboardingFormState,
  action: FormAction,
): OnboardingFormState {
  switch (action.type) {
    case 'upsertField':
      return {...state, [action.fieldName]: action.value}
    case 'clearFields':
      return initialState
    default:
      throw new Error(
        `Unhandled action type: ${(action as {type: string}).type}`,
      )
  }
}
