/*
 * Maps contest error codes to the English wording shown for them. The tree hangs below
 * errorMessaging.contest, so the code 'contest.15' is looked up as errorMessaging.contest.15
 * followed by title or content. Support details are put in by template strings when the module
 * loads, so a later change of settings.supportEmail does not reach texts already built.
 */
import {settings} from '@platform/settings'

/**
 * Which field a text sits in decides how the message looks. With content alone, as for 15,
 * I18nService adds the default title 'Something went wrong' above it. With title alone, as for
 * 120, the text becomes the heading and the body stays undefined. Code 43 sets both. A code that
 * is not listed gets the default title and no body. Each code is looked up by itself, so 17 and 84
 * repeat the same sentence, and gaps or order in the numbers do not matter. The %% signs come in
 * pairs around a phrase, and both must stay.
 */
export const contest = {
  6: {
    content: `Unable to create entry. Please try again. If you continue to have this error ${settings.supportEmail}.`,
  },
  13: {
    content: `Invalid selection, please check your picks and try again. If you continue to have this error ${settings.supportEmail}.`,
  },
  15: {
    content: 'Maximum entries exceeded for this contest.',
  },
  17: {
    content: 'This contest is no longer accepting entries.',
  },
  18: {
    content: 'A selection on your entry is no longer available.',
  },
  23: {
    content: 'Error loading entry',
  },
  25: {
    content: `You’ve reached your contest limit, please review your limitation settings or ${settings.supportEmail} for additional details.`,
  },
  28: {
    content: `You are not authorized to perform this action. Please ${settings.supportEmail}.`,
  },
  43: {
    title: 'Insufficient funds',
    content:
      'You do not have available funds at this time. Please change your entry amount and try again.',
  },
  52: {
    content: "Pick 'Em is currently unavailable to play in your current state",
  },
  54: {
    content: 'Location is required to create entries',
  },
  84: {
    content: 'This contest is no longer accepting entries.',
  },
  107: {
    content: `You’ve reached your contest limit, please review your limitation settings or ${settings.supportEmail} for additional details.`,
  },
  108: {
    title:
      'You entered an invalid restriction. Please contact our %%support team%% if you have any further questions.',
  },
  109: {
    title: `Error saving restriction. Please try again or ${settings.supportEmail} for assistance.`,
  },
  111: {
    title:
      'You are unable to make the limit less strict for the next 90 days. Please contact our %%support team%% if you have any further questions.',
  },
  112: {
    title:
      'Entry fee entered is below the contest minimum. Please adjust and try again.',
  },
  113: {
    title:
      'Entry fee entered exceeded the contest maximum. Please adjust and try again.',
  },
  114: {
    title: `One of your choices reached their allowable total entry fees limit, please remove the choice or ${settings.supportEmail} for further questions.`,
  },
  120: {
    title: 'Invalid entry fee entered. Please adjust and try again.',
  },
  122: {
    title:
      'The number of picks in your entry is below the required amount, please add more picks to submit.',
  },
  123: {
    title:
      'The number of picks in your is above the maximum allowed, please remove picks to submit.',
  },
  124: {
    title: 'Your entry must contain players from at least 2 teams.',
  },
  125: {
    title:
      'An athlete can only be present once in an entry. Please adjust your current picks to add this choice.',
  },
  126: {
    content: 'You are not old enough to play in your current state.',
  },
  127: {
    content: `Unable to verify your information. Please try again or ${settings.supportEmail}.`,
  },
  130: {
    content: 'Location is required to create entries.',
  },
  131: {
    content: `You must verify your information before entering contests. Please try again or ${settings.supportEmail}.`,
  },
  134: {
    content: `A selection on your entry is no longer available. Please try again or ${settings.supportEmail}`,
  },
  139: {
    content: `We are unable to make out your account balance. Please try again or ${settings.supportEmail} for additional help.`,
  },
  140: {
    content:
      "You don't have enough funds to play. Please deposit additional funds or change your entry amount.",
  },
  144: {
    content:
      'Unfortunately you are not allowed to submit college picks in your current location',
  },
  165: {
    content:
      'You cannot submit identical entries that exceed the maximum allowed entry fee for the contest',
  },
  169: {
    content:
      'There is a maximum entry fee for this promotion. Contact Support for details.',
  },
  170: {
    content:
      "You've exceeded your limit for combined entries using this promotion. Contact Support for details.",
  },
  173: {
    content: `You've reached your weekly limit. Please ${settings.supportEmail} for additional details`,
  },
  174: {
    content: `You've reached your daily limit. Please ${settings.supportEmail} for additional details`,
  },
  175: {
    content: `You've reached your entry limit. Please ${settings.supportEmail} for additional details`,
  },
  176: {
    content: `You've exceeded the entry fee limit for a league in this entry. Please ${settings.supportEmail} for additional details`,
  },
  177: {
    content: `You've exceeded the entry fee limit for a statistic in this entry. Please ${settings.supportEmail} for additional details`,
  },
  183: {
    content: `Error getting thresholds for your entry. Please try again or ${settings.supportEmail} for additional help.`,
  },
  195: {
    content:
      'Entry did not submit as a result of odds movement after submission.',
  },
  200: {
    content: "You've exceed the maximum allowed payout for this exact entry.",
  },
  201: {
    content: `One of your questions reached their allowable total entry fees limit, please remove the question or ${settings.supportEmail} for further details.`,
  },
  202: {
    content:
      "You've exceeded your limit for combined entries using this promotion. Contact Support for details.",
  },
  208: {
    content: 'The selected promotion is no longer available.',
  },
  209: {
    content: 'The selected promotion is no longer available.',
  },
  212: {
    content: 'Invalid selections for the selected promotion.',
  },
  215: {
    content:
      'You have not reached the minimum legs required for the selected promotion.',
  },
  217: {
    content:
      'You have not reached the minimum multiplier required for the selected promotion.',
  },
  229: {
    content: 'Invalid selections for the selected promotion.',
  },
}
