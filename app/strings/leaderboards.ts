/**
 * Texts for the leaderboards, with {{name}} marking the places where values are filled in.
 */
export const leaderboardHome = {
  leaderboardTitle: 'LEADERBOARD',
  pgaTitle: 'PGA',
}

export const leaderboard = {
  noEntries: '**Leaderboard will display once\npicks are made**',
  noContests:
    '**Check back after the tournament begins for the Royale Leaderboard.\n\nNeed to make Picks? Head to the Home tab and tap PLAY NOW to make Royale picks.**',
  noScoreboard: '**PGA Leaderboard will display\nonce the tournament begins**',
  balance: 'Balance: {{balance}}',
  amountRisked: 'Amount: {{wager}}',
  toWin: 'To Win: {{toWin}}',
  noPendingBets: 'No Pending Picks',
  pendingGainLoss: 'Pending: +{{gain}} / -{{loss}}',
  seePrize: 'See Prize',
  prize: 'Prize',
}

/**
 * exitStatuses is keyed by status code, and codes may share a label: DNS and MDF both read WD.
 */
export const eventScoreboard = {
  position: 'Pos',
  player: 'Player',
  par: 'Par',
  thru: 'Thru',
  unavailable: '-',
  emptyPGAList: 'Leaderboard not available for this tournament.',
  exitStatuses: {
    CUT: 'CUT',
    WD: 'WD',
    DQ: 'DQ',
    DNS: 'WD',
    MDF: 'WD',
  },
}

/**
 * The plus sign belongs to the text, so a score of 3 is passed bare and reads +3.
 */
export const golfScoring = {
  even: 'E',
  abovePar: '+{{score}}',
}
