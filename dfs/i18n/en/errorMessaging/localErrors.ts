/*
 * Holds English messages for failures that the app names with words rather than numbers: accounts,
 * entries, card handling, photos, location and sign-in. Each key leads to a small record with a
 * title, a content or both, so a caller has to cope with either being absent. Double braces are
 * gaps filled when a text is looked up, while the settings values are joined in once, as the
 * module loads. Nothing here decides which message applies; that choice lies with whoever picks
 * the key.
 */
import {settings} from '@platform/settings'

/**
 * The entry messages keep different outcomes apart, and the difference matters because a repeated
 * submission can cost a second fee. entryNotPlaced states that nothing was charged,
 * entryStillPending forbids another try, entryUnconfirmed sends the user to the Entries page
 * first, and entryUnderWay only asks for a short wait. wheelLayoutDoesNotMatchPrize likewise says
 * the entry went through, so it must not invite a retry. The 4-15 length in invalidUsernameLong is
 * repeated in the profile texts; change both together. Keep paired marks such as the !! around the
 * settings phrase whole when rewording.
 */
export const localErrors = {
  depositPageFailure: {
    title: 'Error',
    content:
      'Something went wrong accessing deposits, please try again or contact support.',
    okLabel: 'Close',
  },
  duplicateEmail: {
    title: 'Email entered is already in use.',
  },
  duplicatePhoneNumber: {
    title: 'Phone number entered is already in use.',
  },
  duplicateUsername: {
    title: 'Username Already Exists',
    content: 'Please select another username.',
  },
  emailNotChanged: {
    title: 'Your email is already set to {{email}}.',
  },
  entryFailedToLoad: {
    content:
      'Apologies for the inconvenience, there is an issue loading this selected entry.',
  },
  entryNotPlaced: {
    title: 'Your earlier entry was not placed. It cost you nothing.',
  },
  entryRejected: {
    title: `Unable to create entry. Please try again or ${settings.supportEmail}.`,
  },
  entryStillPending: {
    title:
      'Entry is still pending, DO NOT RE-SUBMIT. Please refresh the Entries page',
  },
  entryUnconfirmed: {
    title:
      'Your entry isn’t confirmed yet. Please look at the Entries page before you place it again.',
  },
  entryUnderWay: {
    title:
      'Your last entry is still being placed. Please try again in a moment.',
  },
  errorUploadingPhoto: {
    content:
      'There was an issue updating your profile photo, please try again.',
  },
  invalidPaymentCardInputs: {
    title: 'Card Error',
    content:
      'Payment card inputs are invalid. Please check inputs and try again.',
  },
  invalidUsername: {
    title: 'Please enter a valid username.',
  },
  invalidUsernameLong: {
    title:
      'Ensure username is between 4-15 characters. Offensive words and/or special characters are not permitted.',
  },
  noConnection: {
    title: 'No internet connection.',
  },
  paypalApproveLoadFailure: {
    content: `Something went wrong accessing your PayPal account, please try again or ${settings.supportEmail}.`,
  },
  paysafeCardTokenFailure: {
    title: 'Error',
    content:
      'Could not validate card details.\nPlease check card details or try again later.',
  },
  paysafeClientTokenFailure: {
    title: 'Error',
    content:
      'Card Processing is currently unavailable. Please try again later.',
  },
  paysafeGenericError: {
    title: 'Error',
    content:
      'There was an error processing your card info. Please try again later.',
  },
  secureFileUploadUnavailable: {
    content: `Secure photo identification portal is currently unavailable. Please try again or ${settings.supportEmail}.`,
  },
  socialLoginIssue: {
    title: `There was an issue logging in with your social account. Please try another method or ${settings.supportEmail}.`,
  },
  supportUnavailable: {
    title: 'Error',
    content:
      'Sorry Live Chat Support is not available at the moment. Please try again later.',
  },
  unableToGeolocate: {
    title: `Unable to verify location, please try again or ${settings.supportEmail}.`,
  },
  unreadablePhoto: {
    title: 'This picture can’t be used. Please choose another one.',
  },
  userNotFound: {
    title: 'Could not find user, double check your inputs and try again',
  },
  userNotSignedIn: {
    title: 'A user must be signed in to access this.',
  },
  userPermissionsPhotosDenied: {
    title:
      'Please update your settings to allow Pelto access to photos.\n!!Take me to settings!!.',
  },
  usernameExists: {
    title: 'This username already exists.',
  },
  usernameNotChanged: {
    title: 'Username is already set as {{- username}}.',
  },
  wheelLayoutDoesNotMatchPrize: {
    content:
      'There was an error showing your wheel spin prize. Your entry was submitted; please refresh the Entries page to see your potential payout.',
  },
}
