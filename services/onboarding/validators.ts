/** The golf side's own rules; the fantasy library has others of most of these names. */
const matches =
  (pattern: RegExp) =>
  (text: string | null | undefined): boolean =>
    pattern.test(text ?? '')

export {
  isEmailAddress as validateEmail,
  isEmailAddress as validatePayPalEmail,
} from '@platform/account/isEmailAddress'

export const validatePassword = (text: string | null | undefined) =>
  (text ?? '').length > 5

export const validateUsername = matches(/^\w{3,15}$/)

export const validateZipCode = matches(/^\d{5}(-\d{4})?$/)
export const validateZip = validateZipCode

export const validateFirstName = matches(/^[a-z\s]+$/i)
export const validateLastName = validateFirstName

export const validateAddress = matches(/^(?!\s*$)./)
export const validateCity = matches(/^[a-z]+([\s-][a-z]+)*$/i)
export const validateState = (text: string | null | undefined) => !!text

export const validateSSNLast4 = matches(/^\d{4}$/)
/** Only the shape counts. */
export const validateDOB = matches(/^\d{2}\/\d{2}\/\d{4}$/)
