/*
 * Supplies the texts of both games, golf's as imported and fantasy's with a few entries merged in.
 */
import {en as golf} from '@app/strings'
import {en as fantasy} from '@dfs/i18n/en'
import merge from 'lodash/merge'

/** Texts that only the published file holds. */
const PUBLISHED_ONLY = {
  errorMessaging: {
    customErrors: {
      gmailWarning: {
        content:
          'Gmail may sort our message into Promotions or Spam. Please look there for your code.',
      },
    },
  },
  progressiveElimination: {
    lobbyTile: {reserveYourEntry: 'RESERVE YOUR ENTRY'},
  },
  sports_ostrel: {
    welcomeModal: {button: "LET'S GO", signUp: 'SIGN UP', logIn: 'LOG IN'},
  },
}

/**
 * Merging into a new object keeps the imported `fantasy` unchanged; PUBLISHED_ONLY comes last and
 * wins.
 */
export const fantasyTexts = (): object => merge({}, fantasy, PUBLISHED_ONLY)

export const golfTexts = (): object => golf
