/**
 * Gathers small groups of English texts shared across the app, such as navigation titles, dialog
 * buttons and legal lines. Each group is a separate export, and index.ts places groups such as
 * labels and modals in the en tree under their export names, so renaming one also changes its
 * lookup path.
 */
export const appVersion = {
  forceUpdate: {
    button: 'GO TO APP STORE',
    content: 'Update the Pelto app to enjoy all of our new features!',
    title: 'Update Required',
  },
}

/**
 * All four values come from the caller; the \n breaks put each on its own line.
 */
export const deviceInfo = {
  content:
    'Version: {{version}}\nBuild Number: {{buildNumber}}\nPlatform Version: {{platformVersion}}\nDevice Id: {{uniqueId}}',
  title: 'Device Info',
}

/** Read out where only a picture is shown. */
export const labels = {
  clear: 'Clear',
  close: 'Close',
  contactSupport: 'Contact support',
  entryFee: 'Entry fee',
  information: 'Information',
  logo: 'Vask Fantasy',
  page: 'Page {{place}} of {{count}}',
  promotion: 'Promotion',
  search: 'Search',
  settings: 'Settings',
}

export const legalDisclaimers = {
  copyright: '© {{year}} Pelto. All rights reserved.',
  gamblingProblem:
    'If you or someone you know has a gambling problem, help is available. Call (1-800-GAMBLER)',
}

export const modals = {
  ftue: {
    close: 'CLOSE',
    login: 'LOG IN',
    signUp: 'SIGN UP',
  },
  howToPlay: {
    close: 'CLOSE',
    fullRules: 'FULL RULES',
    login: 'LOG IN',
    signUp: 'SIGN UP',
  },
}

/**
 * Keys are not the wording: myContests reads 'My Entries'.
 */
export const navTitles = {
  live: 'Live',
  moreGames: 'More Games',
  myContests: 'My Entries',
  profile: 'Profile',
  recentWins: 'Recent Wins',
}

export const news = {
  comingSoon: 'COMING SOON',
  mediaTitle: 'MEDIA',
  promoTitle: 'PROMOTIONS',
}

/**
 * cantRemoveFromNonCreated is a message among the product names, so these keys cannot serve as a
 * product list.
 */
export const products = {
  vask_dfs: 'Pelto',
  pembrin: 'Pembrin',
  sports_ostrel: 'Ostrel',
  sarvik: 'S',
  cantRemoveFromNonCreated:
    'Can only remove productIds on questions that are still in created',
}

export const admin = {
  questions: {
    promotionalLines: {
      cancel: 'CANCEL',
      content: "Update question's promotional line type and status.",
      deactivate: 'DEACTIVATE {{type, uppercase}} PROMO LINES',
      freeSquare: 'ACTIVATE AS FREE PICK PROMO LINE',
      title: 'Question Promotional Lines',
    },
  },
}
