export const multiLineBottomBar = {
  default: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Entry requires {{count}} more picks',
    makeMorePicksWithCount_one: 'Make at least 1 more pick',
  },
  flex: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Coverage entry requires {{count}} more picks',
    makeMorePicksWithCount_one: 'Coverage entry requires 1 more pick',
  },
  loading: 'Loading',
  maxMultiplierReached: 'The max multiple for your entry has been reached',
  payoutPreview: '{{entryFee, formatCurrency}} pays {{payout, formatCurrency}}',
  picksButton: '{{currentLegs}} Picks · {{multiplier}}x',
  tryAgain: 'Try Again',
  unableToLoad: 'Unable to load prize',
  viewEntry: 'View Entry',
  wheels: {
    invalidMultiplier: 'Multiple too low, add picks or adjust entry',
    makeMorePicksWithCount: 'Wheels requires {{count}} more picks',
    makeMorePicksWithCount_one: '1 Pick Selected - Make 1 More Pick',
  },
}

export const multiLineReviewEntry = {
  balance: 'Balance: {{balance, formatCurrency}}',
  clearAll: 'Clear all',
  clearPicks: 'CLEAR\nALL',
  correlationAdjusted:
    'Your entry payout was adjusted because of same-game\ncorrelated picks. See Help Center for details.',
  entryFee: 'ENTRY AMOUNT:',
  entryFeeExceeded: '{{maxEntryFee, formatCurrency}} MAX ENTRY:',
  title: 'REVIEW ENTRY',
  buttons: {
    addPicks: 'ADD A PICK',
    default: 'Standard',
    flex: 'Coverage',
    loading: 'PROCESSING...',
    payout: '{{numCorrect}} Correct = &&{{multiplier}}x&&',
    pill: '{{value, formatCurrency}}',
    placeholderPayout: '$ --',
    potentialPayout: '{{potentialPayout, formatCurrency}}',
    reload: 'RETRY',
    removePick: 'Remove pick',
    submit: 'PLACE ENTRY',
  },
  errors: {
    coverageLegs: 'Coverage requires at least 3 players',
    defaultLegs: 'Minimum of\n2 picks required',
    defaultPayout: 'Entry multiple too low',
    defaultReward: "This boost is ineligible for regular Pick'em",
    flexLegs: 'Minimum of 3\npicks required',
    flexPayout: 'Entry multiple too low',
    flexReward: 'Conditions for boost are not met',
    invalidTeams: 'All entries must contain at least different 2 golfers',
    loadingErrorSubTitle:
      'Something went wrong loading your\npaytable, please try again',
    loadingErrorTitle: 'Error Loading Entry',
  },
  payout: {
    default: 'PAYOUT:',
    flex: 'MAX PAYOUT:',
  },
}
