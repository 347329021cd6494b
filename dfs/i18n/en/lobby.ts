/**
 * Contains the English texts of the lobby: contest tiles, deposit prompts, hero banners and the
 * exit dialog. Some entries are mere formats, such as prizeValue, which passes a raw value to the
 * formatCurrency formatter, so callers should not format it first. With the uppercase formatter, a
 * title of 'Longshots' turns heroes.button into 'PLAY LONGSHOTS'. Amounts such as 40X, 2X and $100
 * are fixed words and follow no setting. Keep && marks in pairs.
 */
export const lobby = {
  balance: 'BALANCE:',
  contestTileTitle: '{{title, uppercase}}',
  deposit: 'DEPOSIT',
  invalidContest: 'Contest is unavailable',
  noContestsBody:
    'We are experiencing issues loading contests\n We apologize for the inconvenience.',
  noContestsTitle: 'Contests Temporarily Unavailable',
  tryReload: 'TRY AGAIN',
  contestTile: {
    jackpotSubtitle: 'JACKPOT',
    prizeValue: '{{value, formatCurrency}}',
    progElimPrizeSubtitle: 'Next Show Prize',
    secondaryGuaranteedPrize: '{{value, formatCurrency}} GUARANTEED',
    tournamentSubtitle: 'GUARANTEED',
  },
  depositCTA: {
    depositButton: 'DEPOSIT NOW',
    dismissButton: 'MAYBE LATER',
    fallbackText: 'DEPOSIT NOW\nAND GET\nINTO THE ACTION',
    header: 'DEPOSIT NOW',
    screamerHeader: 'RISK FREE',
    screamerSubHeader: 'Up to $100',
    subHeader: 'AND MAKE YOUR FIRST ENTRY',
  },
  exitApp: {
    message: 'Are you sure you want to leave Daily Fantasy?',
    no: 'No',
    title: 'Leaving Daily Fantasy',
    yes: 'Yes',
  },
  ftpHeroButtons: {
    editPicks: 'EDIT PICKS',
    playNow: 'PLAY NOW',
  },
  heroes: {
    button: 'PLAY {{title, uppercase}}',
    longshots: {
      subtitleLine1: '&&Win up to&&',
      subtitleLine2: '&&40X&& PAYOUTS',
      title: 'Play with the Best Odds',
    },
    tossup: {
      subtitleLine1: 'Flip a coin',
      subtitleLine2: 'Get &&2X&& PAYOUTS',
      title: 'Play with Even Odds',
    },
  },
  profile: {
    deposit: 'DEPOSIT',
  },
  sectionTitle: {
    evergreen: 'Real-Money Fantasy Sports',
    pickEm: 'Free-to-Play Contests',
  },
  unAuthenticated: {
    login: 'LOG IN',
    signUp: 'SIGN UP',
  },
}
