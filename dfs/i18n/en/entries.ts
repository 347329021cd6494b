export const entries = {
  choiceIndicators: {
    rescueWin: 'RESCUE',
  },
  createdAt: '{{createdAt, formatDatetimeShort}}',
  entryFee: 'ENTRY',
  jackpotPrizePayout: 'JACKPOT',
  maxPayout: 'MAX PAY',
  payout: 'PAYOUT',
  prizePayout: 'PRIZE',
  empty: {
    goToLobby: 'VISIT THE LOBBY',
    history: 'No Entry History',
    open: 'No Open Entries',
    subTitle: 'Select a game in the lobby to start playing.',
  },
  game: {
    clock: '{{clock}}',
    info: {
      away: '{{date, formatShortDate}}',
      home: '{{date, formatShortDate}}',
    },
  },
  header: {
    entry: '{{entryFee, formatCurrency}}',
    freeEntry: 'FREE',
    loss: '--',
    maxScore: '{{score, formatNumber}} / {{maxScore, formatNumber}} pts',
    multiLineTitle: '{{title}} ({{maxMultiplier}}x)',
    namesSubtitle: '{{names, joinArray}}',
    none: '',
    payout: '{{payout, formatCurrency}}',
    payoutFlex:
      '{{payout, formatCurrency}} &&({{correctPicks}}/{{totalPicks}})&&',
    payoutItem:
      '&&{{correctAnswers}}/{{totalAnswers}} = &&{{payout, formatCurrency}}',
    payoutRange: '{{minPay, formatCurrency}} - {{maxPay, formatCurrency}}',
    payoutRedemption:
      '{{payout, formatCurrency}} &&({{correctPicks}}/{{totalPicks}})&&',
    picks: '{{correctPicks}}/{{eligiblePicks}}',
    redemptionExplained:
      '&&{{correctPicks}}/{{totalPicks}} Redemption Prize!&&\nWon {{prizeWon, formatCurrency}} because this entry went {{correctPicks}}/{{totalPicks}}',
    rescueExplainer:
      '&&Rescue Refund&&\nWon {{entryMultiplier}}x because of an early injury',
    score: '{{score, formatNumber}} pts',
    spacer: '·',
    standing: '{{place, formatNumber}} of {{total, formatNumber}}',
    subtitle: '{{subtitle}}',
    title: '{{title}}',
    wheelsTitle: '{{title}} - {{multiplier}}x',
    winnings: '({{winnings, formatCurrency}})',
    rewards: {
      boostAmount: '{{boostAmount}}%',
      boostTitle: 'BOOST',
    },
  },
  indicators: {
    canceled: 'CANCEL',
    live: 'LIVE',
    lose: 'LOSS',
    none: '',
    redemptionWin: 'WIN',
    rescueWin: 'WIN',
    tied: 'TIE',
    win: 'WIN',
  },
  periodClassifiers: {
    fifthRound: '(Round 5)',
    firstHalf: '(1st Half)',
    firstPeriod: '(1st Period)',
    firstQuarter: '(1st Quarter)',
    firstRound: '(Round 1)',
    fourthQuarter: '(4th Quarter)',
    fourthRound: '(Round 4)',
    secondHalf: '(2nd Half)',
    secondQuarter: '(2nd Quarter)',
    secondRound: '(Round 2)',
    thirdQuarter: '(3rd Quarter)',
    thirdRound: '(Round 3)',
  },
  pickEm: {
    canceledQuestion: 'CANCELED',
    myPicks: 'MY PICK',
    myScore: 'My Score: ',
    'myScore*': 'My Score*: ',
    picks: 'PICK',
    place: 'Place: ',
    points: 'POINTS',
    scheduled: '{{date, formatShortDate}}',
    score: '{{score, formatNumber}} pts',
    standing:
      'Place: {{place, formatNumber}} of {{entriesCount, formatNumber}}',
    standingAndScore:
      '{{place, formatNumber}} of {{entriesCount, formatNumber}}   ·   {{score, formatNumber}} pts',
    standingsTitle: 'Standings',
    winnings: '({{winnings, formatCurrency}})',
    leaderboard: {
      score: '{{score, formatNumber}}&&pts&&',
      scoreGroupLeader: '{{usernames}}',
      scoreGroupLeaders: '{{usernames}} +{{more, formatNumber}}',
      winnings: '{{winnings, formatCurrency}}',
      winningsShared: '{{winnings, formatCurrency}} each',
    },
    leaderboardScoreGroup: {
      loadingError:
        'Error Loading Leaderboard Score Group. Please close modal and try again.',
      title: '{{score, formatNumber}} Point Entries',
    },
  },
  player: {
    adjustment: '&&({{valueAdjustment, addSign}})&&',
    name: '{{firstName, firstInitial}} {{lastName}}',
    singleName: '{{name}}',
  },
  question: {
    title: {
      binaryStat: '{{statistic}}: $t({{binaryType}})',
      leastMatchup: 'Fewer {{statistic}} vs {{opponent}} {{adjustment}}',
      leastTimed:
        'Fewer {{statistic}} vs {{opponent}} {{adjustment}} {{periodClassifier}}',
      matchup: 'More {{statistic}} vs {{opponent}} {{adjustment}}',
      matchupTimed:
        'More {{statistic}} vs {{opponent}} {{adjustment}} {{periodClassifier}}',
      multiLineMultiplier: '{{multiplier}}x',
      overBinary: 'Yes',
      overPosition: 'No',
      overUnder: '{{type, capitalize}} {{line}} {{statistic}}',
      overUnderTimed:
        '{{type, capitalize}} {{line}} {{statistic}} {{periodClassifier}}',
      positionStat: 'Top {{line}} Finish',
      underBinary: 'No',
      underPosition: 'Yes',
    },
  },
  scoring: {
    ordinalValue: '{{value, ordinalSuffix}}',
    positionStatStartingSoon: 'TBD',
    value: '{{value}}',
  },
  share: {
    canceledMessage:
      'Maybe next time. What’ll be your next big winner at Pelto?\n{{url}}',
    liveMessage: 'Check out my latest entry at Pelto!\n{{url}}',
    loseMessage:
      'So close! Check out this near winning entry I had at Pelto.\n{{url}}',
    openMessage:
      'Check out my latest entry at Pelto! This could be your next big winner…\n{{url}}',
    redemptionMessage: 'Check out my latest win at Pelto!\n{{url}}',
    shareHeader: 'SHARE WITH YOUR FRIENDS',
    winMessage: 'Check out my latest win at Pelto!\n{{url}}',
  },
  squad: {
    progressBar: {
      multiplier: '{{multiplier}}x',
    },
    statTitle: '$t({{statText}}, uppercase):',
    summaryCanceled: 'Entry Void from Cancellation',
    summaryTitle: 'Total: {{value}} $t({{statText}})',
  },
  unAuthenticated: {
    history: 'Please Sign Up or Log In to view your entry history',
    live: 'Please Sign Up or Log In to view your live entries',
    open: 'Please Sign Up or Log In to view your open entries',
  },
}
