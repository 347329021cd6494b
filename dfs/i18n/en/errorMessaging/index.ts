import {settings} from '@platform/settings'
import {contest} from './contest'
import {localErrors} from './localErrors'
import {payments} from './payments'

/** By error code; each may have a title, a content and a button label. */
export const errorMessaging = {
  clientBackend: {
    1: {
      title: `An error has been encountered. Please try again. If you continue to have this error ${settings.supportEmail}.`,
    },
    2: {
      title: `An error has been encountered. Please try again. If you continue to have this error ${settings.supportEmail}.`,
    },
  },
  core: {
    4: {
      content: `Inadequate Permissions. Please ${settings.supportEmail}.`,
    },
    6: {
      content: `Validation Failed. Please review and try again. If you continue to have this error ${settings.supportEmail}.`,
    },
    7: {
      content: `Invalid Endpoint. Please try again. If you continue to have this error email ${settings.supportEmail}.`,
    },
  },
  usr: {
    1: {
      content: `An invalid code was entered. Please try again and or ${settings.supportEmail} if you continue seeing this error.`,
    },
    2: {
      content: `Your code expired, please request a new code and try again. If you continue to have this error ${settings.supportEmail}.`,
    },
    5: {
      content: `There was an error sending your verification code, please request a new code and try again. If you continue having this error ${settings.supportEmail}.`,
    },
    6: {
      content: `Invalid credentials. Please try again or ${settings.supportEmail} for additional help.`,
    },
    7: {
      content: `Invalid credentials. Please try again or ${settings.supportEmail} for additional help.`,
    },
    9: {
      content: `Invalid credentials. Please try again or ${settings.supportEmail} for additional help.`,
    },
    10: {
      content: `Unable to create user. Please try again or ${settings.supportEmail} for additional help.`,
    },
    12: {
      content:
        'unsupported username, please try again with a different username.',
    },
    25: {
      content:
        'Inappropriate Image. Please select a different image and try again.',
    },
    28: {
      content: `Error Saving Profile Picture. Please try again Please try again or ${settings.supportEmail} for additional help.`,
    },
    33: {
      content: `Unable to create referral link. Please try again or ${settings.supportEmail} for additional help.`,
    },
    49: {
      content: `Unable to create account. Please try again or ${settings.supportEmail} for additional help.`,
    },
    64: {
      content: 'Username already exists. Please select a different username.',
    },
    66: {
      content: 'Unable to generate username. Please try again.',
    },
    72: {
      title: 'Error adding phone',
      content: `Unable to add phone number. Please try again. If you continue to have this error ${settings.supportEmail}.`,
    },
    82: {
      title: 'You are not able to login.',
    },
    91: {
      title: `You are unable sign up for an account, ${settings.supportEmail} for further questions.`,
    },
    95: {
      title: `You are unable to log in to the requested account, ${settings.supportEmail} for further questions.`,
    },
    96: {
      title: `The number you entered is invalid, please review your phone number or ${settings.supportEmail} for further help.`,
    },
    97: {
      title: `There was an error sending your code, please try again or ${settings.supportEmail} for further help. `,
    },
    113: {
      content:
        'Cannot login to your account on this device at this time. Please check your email for additional details, or contact %%customer support%% for additional help.',
    },
  },
  wallet: {
    1: {
      content: `You are not authorized to deposit. Please try again or ${settings.supportEmail}.`,
    },
    2: {
      content: `Error saving transaction. Please try again or ${settings.supportEmail}.`,
    },
    4: {
      content: `Error updating balance. Please try again or ${settings.supportEmail}.`,
    },
    9: {
      content: `You currently have an insufficient amount of funds in your balance. Please deposit more or ${settings.supportEmail} for additional help.`,
    },
  },
  default: {
    title: 'Something went wrong',
    content: `Sorry an error has been encountered. Please try again or ${settings.supportEmail} for further help.`,
    okLabel: 'OK',
  },
  errorCodeFallback: {
    title: 'Sorry an error has been encountered.\n{{errorCode}}',
  },
  customErrors: {
    gmailWarning: {
      content:
        'Your code is on its way. Gmail may sort it into your spam or promotions folder.',
    },
  },
  contest,
  payments,
  /** For codes that the app raises itself. */
  localErrors,
}
