/**
 * Holds the English wording of the profile area: support, settings, past results, photo changes
 * and closing an account. In deleteUserFlow the two questions asked beforehand offer confirm and
 * cancel, whereas the three messages about the outcome have confirm alone, so a popup reading
 * cancel must allow for its absence. One of those outcomes is a refusal while a withdrawal is
 * pending. Amounts and names arrive ready to show: balance is put in as given, with no currency
 * sign added here. The three past-results buttons read alike but have their own keys, so each can
 * change alone.
 */
export const profile = {
  supportMethod: 'How would you like to contact us?',
  liveChat: 'Live Chat',
  email: 'Email',
  balance: 'Balance: {{balance}}',
  emailNotSupported: 'Please send us a message at {{supportEmail}}',
  emailNotSupportedResponse: 'COPY EMAIL',
  officialRules: 'Official Rules',
  termsOfUse: 'Terms of Use',
  privacyPolicy: 'Privacy Policy',
  subjectLine: 'Question about Pelto - {{username}}',
  accessFailureMessage: 'Please update your settings to allow access to photos',
  changePicture: 'Change picture',
  noThanks: 'No Thanks',
  takeMeThere: 'Take Me There',
  unreadableMessage: 'This picture can’t be used. Please choose another one.',
  generalFailureMessage:
    'There was a problem uploading your photo, please try again later.',
  logout: 'LOGOUT',
  deleteButton: 'REQUEST ACCOUNT CLOSEOUT',
  historyTitle: 'History',
  settings: {
    title: 'Settings',
    version: 'Version {{versionNumber}}',
    sound: 'SOUND',
    vibrate: 'VIBRATE',
  },
  myEntries: {
    myBetsTab: 'My Picks',
    leaderboardTab: 'Leaderboard',
    pgaTab: 'PGA',
    noPastResults: 'No previous results',
  },
  screenButtons: {
    pastResults: 'PAST RESULTS',
    faqs: 'FAQ',
    rateApp: 'RATE ON THE APP STORE',
    contactSupport: 'CONTACT SUPPORT',
  },
  pastResults: {
    trifectaSeePastResults: 'SEE FULL RESULTS',
    leagueSeePastResults: 'SEE FULL RESULTS',
    peltoRoyaleSeePastResults: 'SEE FULL RESULTS',
    groupSeasonYear: '{{seasonYear}} Season',
  },
  deleteUserFlow: {
    emailSubject: 'Close Out Pelto Account',
    emailBody: '',
    deleteConfirmModal: {
      title: 'Are you sure you want to close your account?',
      confirm: 'Yes',
      cancel: 'No',
    },
    walletConfirmModal: {
      title:
        'You may no longer be able to receive unclaimed prizes after your account has been CLOSED.',
      confirm: 'Close Account',
      cancel: 'Cancel',
    },
    accountHasBeenDeleted: {
      title: 'Your account has been deleted. ',
      confirm: 'OK',
    },
    deleteErrorModal: {
      title:
        'There was an error closing your account, please try again. If you keep running into issues please contact support.',
      confirm: 'OK',
    },
    deleteBalanceError: {
      title:
        'Sorry but your account cannot be closed until your pending withdrawal is processed.',
      confirm: 'OK',
    },
  },
  entryCard: {
    of: 'of',
    winner: 'Winner: {{winner}}',
  },
}
