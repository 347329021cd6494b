/**
 * Holds the English texts for a game in which the player makes two picks and spins a wheel for a
 * multiplier, grouped by the screen or dialog that shows them. The caller fills each name in
 * double braces, so renaming a placeholder here means renaming the value passed in too. A word
 * after the comma names an entry of formatters: maxMultiplier runs through formatNumber, while a
 * bare multiplier appears just as it was passed. The two makeMorePicksWithCount texts differ only
 * in "Players" and "Player". Pairs of && enclose the payout line below an entry fee, and \n breaks
 * lines inside a text.
 */
export const wheels = {
  back: 'Back',
  balance: 'Balance: {{balance, formatCurrency}}',
  chooseDifferentAmount: 'CHOOSE DIFFERENT AMOUNT',
  close: 'CLOSE',
  multiplier: '({{multiplier}}x)',
  multiplierBoosted: '({{multiplier}}x) with {{payoutBoost}}% boost',
  multiplierHeader: 'MULTIPLIER',
  payout: '{{payout, formatCurrency}}',
  payoutBoosted: 'POTENTIAL PAYOUT WITH {{payoutBoost}}% BOOST',
  payoutHeader: 'POTENTIAL PAYOUT',
  spinAgain: 'SPIN AGAIN FOR {{entryFee, formatCurrency}}',
  topBarTitle: 'Rondel',
  bottomBar: {
    makeMorePicksWithCount:
      '{{currentLegs}} Players Selected · Pick {{remainingLegsTillValid}} more to continue',
    makeMorePicksWithCount_one:
      '{{currentLegs}} Player Selected · Pick {{remainingLegsTillValid}} more to continue',
    reviewEntry: 'Review Entry',
  },
  ftue: {
    close: 'OK, CLOSE',
    pickSelection:
      'Submit your entry & spin the wheel to reveal your multiplier!',
    probabilitiesTitle: 'Multiplier Probabilities:',
    tiesCaption:
      '*A tie will half your entry multiple, and 2 ties will result in a refund',
    title: 'Win Up To 500x With Just 2 Picks!',
    titleDynamic:
      'Win Up To {{maxMultiplier, formatNumber}}x With Just 2 Picks!',
  },
  howToPlay: {
    close: 'CLOSE',
    fullRules: 'FULL RULES',
    login: 'LOG IN',
    pickSelection:
      'Win up to 500x by predicting the outcome of two (2) picks. Submit your entry & spin the wheel to reveal your multiplier!',
    pickSelectionDynamic:
      'Win up to {{maxMultiplier, formatNumber}}x by predicting the outcome of two (2) picks. Submit your entry & spin the wheel to reveal your multiplier!',
    probabilitiesTitle: 'Multiplier Probabilities:',
    signUp: 'SIGN UP',
    tiesCaption:
      '*A tie will half your entry multiple, and 2 ties will result in a refund',
  },
  payoutTable: {
    boost: '{{boost}}',
    frequency:
      '{{prizeFrequency, formatNumber}} in {{totalOutcomes, formatNumber}}',
    frequencyHeader: 'FREQUENCY',
    maxBoost: 'PAYOUT BOOST',
    multiplier: '{{multiplier}}x',
    oneOfTwoCorrect: '1/2 CORRECT',
    twoOfTwoCorrect: '2 CORRECT',
  },
  reSpin: {
    cancel: 'CANCEL',
    confirm: 'YES, SPIN',
    content: 'Create a new entry and\nspin again for a new multiplier!',
    title: 'Play Again?',
    insufficientFunds: {
      addMoreFunds: 'ADD MORE FUNDS',
      cancelButton: 'CANCEL',
      content:
        'You do not have enough to spin again for that amount. Do you want to change your entry amount or add more funds?',
      editEntryAmount: 'EDIT ENTRY AMOUNT',
      title: 'Funds Too Low',
    },
  },
  reviewEntry: {
    aboutAmount: 'About your entry amount',
    addAPickButton: 'ADD A PICK',
    chooseAmount: 'CHOOSE YOUR ENTRY AMOUNT',
    chooseAmountButton: 'CHOOSE AMOUNT',
    chooseCustomAmount: 'ENTRY AMOUNT ({{maxEntryFee, formatCurrency}} MAX)',
    chooseCustomAmountMin: 'ENTRY AMOUNT ({{minEntryFee, formatCurrency}} MIN)',
    customEntryFee: 'Other',
    customEntryFeeAmount:
      'Other ({{entryFee, formatCurrency}})\n&&Win up to {{maxPayout, formatCurrency}}&&',
    customEntryFeeNotSetPayout: 'Payout: --',
    customEntryFeePayout: 'Payout: Win up to {{maxPayout, formatCurrency}}',
    defaultEntryFee:
      '{{entryFee, formatCurrency}}\n&&Win up to {{maxPayout, formatCurrency}}&&',
    makeMorePicks: "Make 2 picks,\nand you're good to go!",
    pickPlaceholder: 'Add Another Pick',
    processing: 'PROCESSING...',
    removePick: 'Remove pick',
    submitEntryButton: 'PLACE ENTRY & SPIN',
    duplicateEntryError: {
      clearPicks: 'CLEAR & ADD NEW PICKS',
      content: 'Fees on identical spins exceed the entry max',
      dismiss: 'DISMISS',
      title: 'Spin Fees Exceed Max Entry Fee',
    },
  },
  wheel: {
    skip: 'SKIP',
  },
}
