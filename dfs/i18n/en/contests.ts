/**
 * Holds the English wording for the contest kinds, their promotions and the statistic pop-ups.
 * Each text is a leaf of a nested object and is found by its path, so renaming a property breaks
 * the lookups that use it. Placeholder and formatter names are part of that contract too, while
 * the words around them can change freely. Spaces at the edges count: ' WIN!' starts with one,
 * which trimming would lose.
 */
export const freeToPlay = {
  howToPlay: {
    close: 'CLOSE',
    fullRules: 'FULL RULES',
    jackpot: 'Get a perfect score and win the jackpot!',
    title: 'How To Play',
    tournament: 'Get a top spot & split the tournament pot.',
    win: ' WIN!',
  },
}

/**
 * The line breaks inside the texts are fixed here. The same date placeholder goes through
 * formatLongDate in one text and formatDateFull in another, so the caller passes the date itself,
 * not finished text.
 */
export const gameScore = {
  date: '{{date, formatLongDate}}',
  editing: 'You are editing previously submitted picks.',
  entryEditSuccess: 'Your picks are updated!',
  entrySubmitSuccess: 'Your picks are in!',
  howToPlayPrompt: 'Predict the correct\nscores and',
  lessFor: 'Less for {{team}}',
  moreFor: 'More for {{team}}',
  submit: 'SUBMIT PICKS',
  termsAndConditions:
    'Contest registration ends: {{date, formatDateFull}}\nBy clicking submit, I agree to the Official Rules.',
  guaranteedPrize: {
    guaranteed: 'Top ranked scores split {{prize, formatCurrency}}',
    jackpot:
      'A perfect score of {{score}} points\nwins or splits the {{prize, formatCurrency}} Jackpot.',
    scoringExact: 'Exact Score = &&{{score}} Pts&&',
    scoringOutcome: 'Correct outcome (win, draw, loss) = &&{{score}} Pts&&',
    scoringWrong: 'Wrong outcome = &&{{score}} Pts&&',
  },
  jackpotPrize: {
    rules: 'Subject to Official Rules',
    scoring:
      '{{questionsCount}} PERFECT SCORES = &&{{prizeValue, formatCurrency}} JACKPOT&&',
  },
}

export const multiLine = {
  pickSelection: {
    aboutStatistic: 'About this statistic',
    alternateProjections: 'Alternate Projections',
    copiedPath: 'Copied Path To Clipboard',
    primerTitle: 'How To Play',
    questionManagement: 'Manage Question',
    squadContest: 'Squad contest',
    wheelContest: 'Wheel contest',
  },
}

/**
 * The limit in maxValue is exclusive: with max 100 the text reads 'Must be less than 100', so 99
 * is fine and 100 is not. The caller has to pass the first value that is refused.
 */
export const multiSport = {
  abandonPicks: 'ABANDON PICKS',
  confirmPicks:
    'Confirm your picks at the bottom of the page or abandon and return to the lobby',
  continue: 'CONTINUE',
  editing: 'You are editing previously submitted picks.',
  entryEditSuccess: 'Your picks are updated!',
  entrySubmitSuccess: 'Your picks are in!',
  howToPlayPrompt: 'Answer the prompts correctly and',
  maxValue: 'Must be less than {{max}}',
  missingAnswers:
    'All questions must be answered before completing the entry submission.',
  moreOptions: 'MORE OPTIONS',
  myPicks: 'My Picks',
  notANumber: 'Must be a number',
  questionLabel: 'Question {{label}}',
  returnToPicks: 'RETURN TO PICKS',
  savePicks: 'SAVE PICKS',
  savedPicks: 'You have not saved your picks!',
  submit: 'SUBMIT PICKS',
  tapToEnter: 'Tap To\nEnter',
  termsAndConditions:
    'Contest registration ends: {{date, formatDateFull}}\nBy clicking submit, I agree to the Official Rules.',
  tracking: {
    finalAnswer: '{{answer}}',
    points: '+{{points}} pts',
    scoresUpdate: '*Scores will update once contest closes',
  },
}

/**
 * statLabel is itself a text key. It is filled in first, then looked up, then put in capitals:
 * value 21.4 with 'statNames.BASKETBALL.POINTS.average' gives '21.4 PPG'.
 */
export const playerStats = {
  seasonAverage: '{{value}} $t({{statLabel}}, uppercase)',
}

/**
 * expiresAt ends in a space so that a time can follow it directly, whereas the other two timer
 * texts carry their value inside.
 */
export const promotions = {
  boostsAvailable: 'Boosts Available',
  limitedTime: 'LIMITED TIME',
  drawer: {
    applyBoost: 'Apply Boost',
    applyButton: 'APPLY',
    availableBoosts: 'Available Boosts',
    cancel: 'DISMISS',
    maxEntryFee: 'Max Entry Fee: {{maxEntryFee, formatCurrency}}',
  },
  links: {
    makePicks: 'MAKE PICKS',
    moreInfo: 'More Info',
    seeAllRules: 'See All Rules',
  },
  noPromos: {
    subTitle: 'A new boost will be available soon.\nCheck back later',
    title: 'No Boosts Available',
  },
  pickSelection: {
    boostRemovedBecausePromo:
      'Boost removed because a promotional pick was selected',
    boostRemovedFromHook:
      'Boost was removed as a result of changes in your entry',
    boostUnavailable: 'Selected boost was removed',
  },
  timer: {
    expirationHours: 'Expires in {{hours}} hours',
    expiresAt: 'Expires in ',
    fullExpiration: 'Expires {{expirationDate, formatPromoDate}}',
  },
}

/**
 * In table, line breaks part the rows and tabs part the two cells of a row, with the headings in
 * the first row. The numbers are only wording; changing them here changes no score. By this table
 * 5 receptions, 80 receiving yards and one receiving touchdown make 2.5 + 8 + 6 = 16.5 points.
 */
export const statPopups = {
  FOOTBALL: {
    FANTASY_POINTS: {
      body: "**Stat Definition**\nFantasy points sum up a player's catches, yards and touchdowns in one number.\n\n**Stat Definition**\nInterceptions and lost fumbles take points away, so the total may go down during a game.",
      subTitle: 'Players earn fantasy points for what they do on the field.',
      table:
        'STAT\tPOINTS\nReception\t0.5\nReceiving TD\t6.0\nReceiving Yard\t0.1\nRushing TD\t6.0\nRushing Yard\t0.1\nPassing TD\t4.0\nPassing Yard\t0.04\n2-pt Conversion\t2.0\nInterception\t-1.0\nFumble Lost\t-2.0',
      title: 'Fantasy Scoring Points',
    },
  },
  dismissButton: 'OK',
}
