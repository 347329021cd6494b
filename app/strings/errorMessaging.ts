/*
 * Maps error codes to the title and content of the message that a player sees. The first key is an
 * area, such as usr or contest, and the second is a number within it. A number has meaning only
 * together with its area: 6 is a failed validation under core, an unknown user under usr and a
 * failed entry under contest. Two shared phrases are built first and woven into many of the
 * entries, while the others carry their own advice.
 */
import {settings} from '@platform/settings'

/**
 * Put together once, when the module loads, so supportEmail has to be known by then and a later
 * change doesn't reach the texts. It has no full stop: tryAgain and the contents that embed it,
 * such as that of usr 2, add one themselves, while the top-level 2 and default end with the bare
 * address. A stop added here would be doubled in the first group.
 */
const writeToUs = `If you continue to have this error email ${settings.supportEmail}`
/**
 * Has to come after writeToUs, because the template reads that constant at once and would throw if
 * it weren't initialized yet. It forms complete sentences and so serves as the whole content of an
 * entry. Entries that give more precise advice first, such as requesting a new code, use writeToUs
 * directly, otherwise they would ask the player to try again twice.
 */
const tryAgain = `Please try again. ${writeToUs}.`

/**
 * The numbers have gaps, for example from 4 to 6 and from 11 to 14 under core, so a lookup can
 * find nothing; default is the general entry. Not every entry is complete: usr 51 and 82 have no
 * content, the top-level 2 has no title, several titles are empty strings, and only default brings
 * an okLabel. Code that shows a message must cope with each of these. The top-level 2 and default
 * hold a message themselves, unlike their neighbours, which hold numbered entries.
 */
export const errorMessaging = {
  core: {
    1: {title: 'Token Expired', content: tryAgain},
    2: {title: 'JWT Missing', content: tryAgain},
    3: {title: 'JWT Parse Error', content: tryAgain},
    4: {title: 'Inadequate Permissions', content: tryAgain},
    6: {title: 'Validation Failed', content: tryAgain},
    7: {title: 'Invalid Endpoint', content: tryAgain},
    8: {title: 'Tenant Not Found', content: tryAgain},
    9: {title: 'Invalid Token Type', content: tryAgain},
    10: {title: 'View not found', content: tryAgain},
    11: {title: 'JWT Invalid Version', content: tryAgain},
    14: {
      title: '',
      content: 'There was an issue connecting to the app, please try again.',
    },
  },
  usr: {
    1: {title: 'Invalid Code', content: tryAgain},
    2: {
      title: 'Code Expired',
      content: `Please request a new code and try again. ${writeToUs}.`,
    },
    3: {
      title: 'Password Expired',
      content: `Please reset your password and try again. ${writeToUs}.`,
    },
    4: {title: 'Unknown Tenant', content: tryAgain},
    5: {title: 'Error sending code', content: tryAgain},
    6: {
      title: 'User Not Found',
      content: 'Please enter a valid login.',
    },
    7: {
      title: 'Invalid Password',
      content: 'Please enter a valid password.',
    },
    8: {
      title: 'Connection Error',
      content: 'Please try to log in again.',
    },
    9: {
      title: 'Invalid log in',
      content: 'Please choose an appropriate log in.',
    },
    10: {title: 'Error Saving User', content: tryAgain},
    11: {title: 'Error Retrieving Wallets', content: tryAgain},
    12: {
      title: 'Invalid Username',
      content: 'Please create a username between 3-15 characters.',
    },
    13: {title: 'Bad Request', content: tryAgain},
    16: {title: 'Error Creating Invite', content: tryAgain},
    21: {
      title: 'Insufficient Funds',
      content: 'Please select an allowable amount.',
    },
    22: {
      title: 'Identity verification required',
      content: 'Please submit your information in order to withdrawal.',
    },
    25: {
      title: 'Inappropriate Image',
      content: 'Please try a different image.',
    },
    27: {
      title: 'Invalid Location',
      content: 'Please provide an appropriate location.',
    },
    28: {title: 'Error Saving Profile Image', content: tryAgain},
    37: {title: 'Error Joining Group', content: tryAgain},
    38: {
      title: 'Invite invalid',
      content: 'This invite has already been claimed.',
    },
    39: {title: 'League not found', content: tryAgain},
    41: {title: 'Invite Not Found', content: tryAgain},
    46: {
      title: 'League Name Contains Profanity',
      content: 'Please select an appropriate name.',
    },
    49: {
      title: 'Account Already Exists',
      content: 'Please log in to continue.',
    },
    51: {
      title: 'Sorry! Signups are currently\nclosed for this league.',
    },
    58: {
      title: '',
      content: "Great news! You're already in this league.",
    },
    60: {
      title: '',
      content: 'Sorry! This league is full.',
    },
    61: {
      title: '',
      content:
        'This League is full. Please join without a league to play Pelto Royale! or join a new league.',
    },
    82: {title: 'You are not able to login.'},
  },
  submit: {
    1: {
      title: 'Error creating entry',
      content: 'Something went wrong. Please try again.',
    },
    2: {
      title: 'Pick not confirmed',
      content:
        'We could not confirm your pick. Please look in the Picks tab before you try again.',
    },
  },
  contest: {
    6: {title: 'Error creating entry', content: tryAgain},
    13: {
      title: 'Invalid pick selection',
      content: `Please ensure you have selected all picks and try again. ${writeToUs}.`,
    },
    14: {
      title: 'Invalid choice',
      content: `Please ensure you have selected a correct choice and try again. ${writeToUs}.`,
    },
    15: {
      title: 'Maximum entries',
      content: 'No more entries are currently allowed.',
    },
    16: {
      title: 'Edits not saved',
      content: 'Edits could not be saved. Please try again.',
    },
    17: {
      title: 'Contest closed',
      content: 'No more registrations allowed.',
    },
    18: {
      title: 'Question Expired',
      content: 'This question is no longer available.',
    },
    19: {
      title: 'Invalid contest',
      content: 'The contest is not in a joinable state',
    },
    25: {
      title: 'Sorry!',
      content: "You've already entered this contest.",
    },
    29: {
      title: 'League not found',
      content: 'We were not able to find a league to join for this contest.',
    },
    30: {
      title: 'Sorry!',
      content: 'This tournament is currently not available.',
    },
    34: {
      title: 'Invalid amount',
      content: 'Please check your selection and submit again.',
    },
    35: {
      title: 'Invalid amount',
      content: 'Please check your selection and submit again.',
    },
    43: {
      title: 'Insufficient balance',
      content:
        'You do not have available funds at this time. Please change your amount and try again.',
    },
    83: {
      title: 'Pelto Royale! has ended.',
      content: 'Please come back for the next session.',
    },
  },
  group: {
    9: {
      title: '',
      content: 'League registration is closed',
    },
    10: {
      title: '',
      content: 'Sorry! This league is full.',
    },
    16: {
      title: 'Sorry!',
      content: 'You have too many players lower your league size.',
    },
    17: {
      title: 'League name is invalid.',
      content: 'Only letters, numbers, spaces, and _ are allowed.',
    },
    18: {
      title: 'Team name is invalid.',
      content: 'Only letters, numbers, spaces, and _ are allowed.',
    },
    26: {
      title: '',
      content: 'Your league does not have enough participants to start.',
    },
    29: {
      title: '',
      content:
        'You must select the league schedule before you can start your league.',
    },
    34: {
      title: 'League Name Contains Profanity',
      content: 'Please select an appropriate name.',
    },
    41: {
      title: 'League is active',
      content:
        "You can't edit this portion of your league after it has started.",
    },
    50: {
      title: 'League is active',
      content: 'You cannot renew a league while it is still active.',
    },
    51: {
      title: 'No new active season',
      content: 'The next season has not been created yet. Try again later.',
    },
    52: {
      title: 'Invalid League Type',
      content: 'This league cannot be renewed.',
    },
    53: {
      title: 'Already renewed',
      content: 'This league has already been renewed.',
    },
  },
  2: {
    content: `Sorry an error has been encountered. Please try again. ${writeToUs}`,
  },
  default: {
    title: 'Something went wrong',
    content: `Sorry an error has been encountered. Please try again. ${writeToUs}`,
    okLabel: 'OK',
  },
}
