/*
 * Maps numeric payment codes to the English sentence shown for them, covering deposits, cards,
 * PayPal, limits and withdrawals. Each record has just a content, without a title, so a heading
 * has to come from elsewhere. The numbers have gaps, and the default record holds a general
 * sentence for codes without an entry; a plain property read does not fall back to it by itself,
 * so the lookup must ask for it. Support details are joined in from settings once, when the module
 * is first evaluated, so settings must be ready by then and a later change to them does not reach
 * these strings.
 */
import {settings} from '@platform/settings'

/**
 * The keys are the contract here: renumbering one shows the wrong message without a type error.
 * JavaScript turns number keys into strings, so payments[6] and payments['6'] read the same
 * record. Some codes share a sentence, as 7 and 8 or 63 and 64 do, yet each needs its own key to
 * be found. Code 0 is a pending deposit and not a success, hence its warning against sending it
 * again. The $10 and $2,500 bounds in 111 and 112 and the 90 days in 29 are plain words, so they
 * must be edited whenever the enforced limits change.
 */
export const payments = {
  0: {
    content:
      'Deposit is still pending, DO NOT RE-SUBMIT. Please review and refresh your balance.',
  },
  1: {
    content: `Payment method does not exist. Please try again or ${settings.supportEmail}.`,
  },
  2: {
    content: `Error saving payment info. Please try again or ${settings.supportEmail}.`,
  },
  3: {
    content: `Error getting payment account. Please try again or ${settings.supportEmail}.`,
  },
  5: {
    content: `Error adding card. Please try again or ${settings.supportEmail}.`,
  },
  6: {
    content: `There was an error processing the deposit on the selected card. Please try again or ${settings.supportEmail}.`,
  },
  7: {
    content: `There was an error connecting to PayPal. Please try again or ${settings.supportEmail}.`,
  },
  8: {
    content: `There was an error connecting to PayPal. Please try again or ${settings.supportEmail}.`,
  },
  9: {
    content: `There was an error processing you PayPal deposit. Please try again or ${settings.supportEmail}.`,
  },
  10: {
    content: `There was an error connecting to card processor. Please try again or ${settings.supportEmail}.`,
  },
  11: {
    content: `There was an error creating you PayPal deposit. Please try again or ${settings.supportEmail}.`,
  },
  13: {
    content:
      'Card info already matches a card in your wallet. Check and try again.',
  },
  14: {
    content: `There was an error connecting to card processor. Please try again or ${settings.supportEmail}.`,
  },
  15: {
    content: `Error deleting card. Please try again or ${settings.supportEmail}`,
  },
  21: {
    content: `Too many withdrawals. Please try again later or ${settings.supportEmail}`,
  },
  23: {
    content: `Sorry, but only one withdrawal is permitted at a time. Please ${settings.supportEmail} for further assistance regarding your pending withdrawal.`,
  },
  25: {
    content: `Your deposit exceeds your monthly limit, visit the ##responsible gaming## section to change your limit or ${settings.supportEmail} for further assistance.`,
  },
  29: {
    content: `You are unable to make the limit less strict for the next 90 days. Please ${settings.supportEmail} if you have any further questions.`,
  },
  32: {
    content: `You must verify your information before depositing. Please try again or ${settings.supportEmail}.`,
  },
  33: {
    content: 'You are not old enough to play in your current state.',
  },
  34: {
    content:
      'Location required to deposit. Please enable your location and try again.',
  },
  35: {
    content:
      "You're currently not able to deposit funds in your current state.",
  },
  44: {
    content: `Error processing withdrawal request. Please try again or ${settings.supportEmail}.`,
  },
  58: {
    content:
      'Card type is currently unsupported. Please try again with a different card type.',
  },
  59: {
    content: 'Error verifying your card information.',
  },
  60: {
    content: 'Invalid CVV',
  },
  61: {
    content: `Unable to process withdrawal. Please ${settings.supportEmail} for further help.`,
  },
  62: {
    content: `Unable to process withdrawal. Additional verification details are required. Please ${settings.supportEmail} for further help.`,
  },
  63: {
    content: `There was an error updating your card's details. Please check inputs, try again or ${settings.supportEmail} for further help.`,
  },
  64: {
    content: `There was an error updating your card's details. Please check inputs, try again or ${settings.supportEmail} for further help.`,
  },
  71: {
    content:
      'You must finish playing through your first deposit funds to withdraw.',
  },
  77: {
    content: `You are unable to deposit and play on this account, ${settings.supportEmail} for further questions.`,
  },
  95: {
    content: 'You are unable to withdraw funds from your account.',
  },
  111: {
    content:
      'Minimum deposit amount is $10. Please try again using a larger amount.',
  },
  112: {
    content:
      'Maximum deposit amount is $2,500. Please try again using a smaller amount.',
  },
  116: {
    content: `You must play through the entirety of your matched deposits before you can withdraw. Visit the support center or  ${settings.supportEmail} for further help.`,
  },
  default: {
    content: `There was an error processing your transaction. Please try again or ${settings.supportEmail}.`,
  },
}
