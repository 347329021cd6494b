/**
 * Holds the English wording for drafting a squad, from explainers and pick selection to entry
 * review and errors, as one constant tree. Nothing is computed here: {{name, format}} placeholders
 * and $t(...) references stay in the strings until a text is looked up, so
 * {{currentLeg}}/{{maxLegs}} filled with 1 and 3 reads 1/3. Placeholder names therefore have to
 * match the values passed in. The gameInfo pieces that end in a dash or space are meant to be
 * followed by more text, so that ending matters. ftue and howToPlay hold the same title and steps
 * separately, and a change to one does not reach the other.
 */
export const squad = {
  topBarTitle: 'Corvana',
  errors: {
    multipleQuestionsUnavailable:
      '{{numUnavailable}} questions in your entry are no longer available.',
    oneQuestionUnavailable: 'A question in your entry is no longer available.',
  },
  explainer: {
    BASKETBALL: {
      ASSISTS:
        'Draft a roster of 3 players: the more assists they get, the more you win!',
      POINTS:
        'Draft a roster of 3 players: the more points they get, the more you win!',
      REBOUNDS:
        'Draft a roster of 3 players: the more rebounds they get, the more you win!',
    },
    FOOTBALL: {
      PASSING_YARDS:
        'Draft a roster of 3 players: the more passing yards they get, the more you win!',
      RECEIVING_YARDS:
        'Draft a roster of 3 players: the more receiving yards they get, the more you win!',
      RUSHING_YARDS:
        'Draft a roster of 3 players: the more rushing yards they get, the more you win!',
    },
    mlb: {
      STRIKEOUTS:
        'Draft a roster of 3 pitchers: the more strikeouts they throw, the more you win!',
    },
  },
  ftue: {
    step1: '1. Draft a roster of 3 players',
    step2: '2. Watch your team compete to reach their scoring milestones',
    subtitle: 'The more they score, the more you win!',
    title: 'Win up to 20x Your Entry',
  },
  howToPlay: {
    bullets:
      '•  Tying a milestone is the equivalent to meeting it\n•  A cancelation of a pick will result in the entry getting refunded',
    step1: '1. Draft a roster of 3 players',
    step2: '2. Watch your team compete to reach their scoring milestones',
    title: 'Win up to 20x Your Entry',
  },
  payoutTable: {
    lastThreshold: '{{start, formatNumber}}+ $t({{statLabel}}, lowercase)',
    lowered: 'Lowered',
    multiplier: '{{value}}x',
    payout: '{{amount, formatCurrency}}',
    raised: 'Raised',
    threshold:
      '{{start, formatNumber}}-{{end, formatNumber}} $t({{statLabel}}, lowercase)',
    title: 'PAYOUTS:',
  },
  pickSelection: {
    bottomBar: {
      clearAll: 'CLEAR ALL',
      moreSelections: '{{currentLeg}}/{{maxLegs}}',
      nextSelection: 'SELECT',
      removePlayer: 'Remove {{player}}',
      submit: 'CONTINUE',
      teamRequirementError:
        'Your entry can’t have all players from the same team. Select a player from a different team.',
      title: 'YOUR $t({{statLabel}}, uppercase) SQUAD: ',
    },
    gameInfo: {
      away: '@ {{opponentAbbreviation, uppercase}} - ',
      home: 'vs {{opponentAbbreviation, uppercase}} - ',
      opponent: 'vs {{opponent}} - ',
      picksLockIn: 'Locks In ',
      shortName: '{{shortName}} - ',
      time: '{{date, formatShortDate}}',
    },
    pickSummaryTitle: '{{playerName, uppercase}}',
    time: '{{date, formatShortDate}}',
    questionTitles: {
      default: '{{firstName}} {{lastName}}',
    },
  },
  reviewEntry: {
    aboutAmount: 'About your entry amount',
    acceptCustomEntryFee: 'CHOOSE AMOUNT',
    back: 'Back',
    defaultEntryFee: '{{amount, formatCurrency}}',
    disabledButton: 'ENTER AMOUNT',
    entryFee: '{{entryFee, formatCurrency}}',
    entryFeeTitle: 'ENTRY AMOUNT ({{maxEntryFee, formatCurrency}} MAX)',
    otherEntryFee: 'OTHER',
    processing: 'PROCESSING...',
    submitButton: 'PLACE ENTRY',
    title: 'Review Entry',
    typeAmount: 'Type an amount',
    duplicateEntryError: {
      clearPicks: 'CLEAR & ADD NEW PICKS',
      content: 'Fees on identical entries exceed the entry max',
      dismiss: 'DISMISS',
      title: 'Fees on Same Entry Exceed Max',
    },
    thresholdsChanged: {
      accept: 'OK, I UNDERSTAND',
      cancel: 'CANCEL',
      content:
        'The milestones for your entry changed. Place entry to accept the new scoring totals or please adjust your squad’s players.',
      title: 'Milestones have Changed',
    },
  },
  statSection: {
    title: '$t({{statText}}, uppercase)',
  },
  thresholdError: {
    loading: 'GETTING THRESHOLDS ...',
    message:
      'There was an error calculating your thresholds. \nPlease TRY AGAIN to show payouts.',
    tryAgain: 'TRY AGAIN',
  },
  unavailable: {
    contest: {
      subtitle:
        'The contest you are trying to enter is not currently available. Please select another contest.',
      title: '{{title, uppercase}} Contest Unavailable',
    },
    section: {
      statisticSubtitle:
        '{{statLabel, uppercase}} for {{league}} will be available soon.\nCheck back to make your picks.',
      statisticTitle:
        '{{statLabel, uppercase}} for {{league, uppercase}} Currently Unavailable',
      subtitle:
        '{{league}} will be available soon.\nCheck back to make your picks.',
      title: '{{league, uppercase}} Currently Unavailable',
    },
  },
}
