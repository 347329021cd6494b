/**
 * Holds the English wording for making picks and looking at them afterwards: choosing an answer,
 * the kinds of wager, the rating question, the state of a pick and the picks tab. Numbers come in
 * from the caller, while signs and brackets around them are mostly written here, so a caller must
 * not add them again. In formattedAmericanOdds the sign goes before the dollar: plusMoney '+' and
 * value 150 give '+$150'.
 */
export const pickSelection = {
  ok: 'OK',
  noQuestionsFound: 'No picks available.\n Check back soon!',
  vs: 'vs',
  submit: 'SUBMIT',
  minus: 'Less',
  plus: 'More',
  search: 'Search',
  titleWithRound: '{{title}} - Round {{roundIndex}}',
  searchPlaceholder: 'Search Golfer...',
  nobodyFound: 'No golfer has that name.',
  // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before a value
  formattedAmericanOdds: '{{plusMoney}}${{value}}',
  wagerValue: 'Amount: {{value}}',
  toWinValue: 'To Win: {{value}}',
  wager: 'Amount',
  toWin: 'To Win',
  pickIsIn: 'Your pick is in!',
  newLiveBets: 'New live picks coming soon...',
  live: 'Live',
  countdownText: 'Opens in {{time}}',
  yes: 'YES',
  no: 'NO',
  liveQuestions: {
    choiceTitle: 'Answer: {{title}}',
    choiceOdds: 'Odds: {{displayOdds}}',
    chooseAgain: 'Choose another answer',
  },
  sectionTitles: {
    unavailable: {
      pastResults: 'PAST RESULTS',
      goToPlay: 'PLAY PELTO ROYALE',
    },
  },
  noBalance: {
    title: 'No funds available to make picks.',
    body: '',
  },
}

/**
 * Each full-tournament and single-round group repeats its own property name in key, so the two
 * must be renamed together. roundText starts with a blank and a dash to follow a word directly:
 * put into 'Props{{roundText}}' with round 2, it gives 'Props - Round 2'. live has a shortTitle
 * alone, so code that walks these groups can't count on key, title or explainer there.
 */
export const wagering = {
  newQuestionAvailable: 'New Question Available',
  checkItOut: 'CHECK IT OUT',
  winner: 'Winner',
  matchups: 'Matchups',
  props: 'Props',
  roundText: ' - Round {{roundIndex}}',
  fullTournamentMatchups: {
    key: 'fullTournamentMatchups',
    title: 'Full Tournament',
    shortTitle: 'Matchups',
    explainer:
      'Full Tournament matchup picks are picks where you can select which golfer you think will have a better tournament score than another golfer.',
  },
  fullTournamentProps: {
    key: 'fullTournamentProps',
    title: 'Full Tournament',
    shortTitle: 'Props',
    explainer:
      "Full Tournament prop picks are picks that you can place that revolve around golfer's scores and stats and tournament stats.",
  },
  fullTournamentWinner: {
    key: 'fullTournamentWinner',
    title: 'Full Tournament',
    shortTitle: 'Winner',
    explainer:
      'Full Tournament winner picks are picks where you can select which golfer you think will win the tournament.',
  },
  singleRoundMatchups: {
    key: 'singleRoundMatchups',
    title: 'Single Round - Round {{roundIndex}}',
    shortTitle: 'Matchups',
    explainer:
      'Single Round matchup picks are picks where you can select which golfer you think will have a better round score than another golfer.',
  },
  singleRoundProps: {
    key: 'singleRoundProps',
    title: 'Single Round - Round {{roundIndex}}',
    shortTitle: 'Props{{roundText}}',
    explainer:
      "Single Round prop picks are picks that you can place that revolve around golfer's scores and stats for a single round and single round stats.",
  },
  singleRoundWinner: {
    key: 'singleRoundWinner',
    title: 'Single Round - Round {{roundIndex}}',
    shortTitle: 'Winner{{roundText}}',
    explainer:
      'Single Round winner picks are picks where you can select which golfer you think will have the best score for that round.',
  },
  live: {
    shortTitle: '',
  },
}

/**
 * liveChat and email repeat labels found in profile; rewording them there leaves these as they
 * are.
 */
export const liveBetRateApp = {
  enjoyingPelto: 'Enjoying Pelto?',
  yes: 'YES',
  no: 'NO',
  shareFeedback: 'Share Your Feedback',
  liveChat: 'Live Chat',
  email: 'Email',
}

/**
 * won and lost write the sign themselves, so score must come without one: 20 gives 'Lost: -20',
 * but -20 would give 'Lost: --20'. The text of round has the brackets that suit a {{roundInfo}}
 * place, as in 'Best putt (Rd 2)'.
 */
export const questionComponent = {
  multipleChoiceWagering: '{{shortQuestionTitle}} {{roundInfo}}',
  tournamentWinner: 'Tournament winner',
  singleRoundWinner: 'Best Round {{roundIndex}} score',
  matchup: 'vs. {{otherName}} {{roundInfo}}',
  wager: 'Amount: {{amountRisked}}',
  toWin: 'To Win: {{maxFutureGain}}',
  won: 'Won: +{{score}}',
  lost: 'Lost: -{{score}}',
  push: 'Push',
  canceled: 'Canceled',
  noActiveBets: 'No pending picks',
  noResolvedBets: 'No resolved picks',
  noBets: 'No picks.',
  round: '(Rd {{roundIndex}})',
  seeMore: 'See More',
}

/**
 * noBets quotes the Home tab and the PLAY NOW button by their labels, so it must follow when
 * lobby.home changes those.
 */
export const betsTab = {
  noBets: 'Head to the Home tab and tap PLAY NOW to make Royale Picks.',
  bannerText: 'View Picks',
  chooseMatchup: 'Choose a matchup',
  newestMissing: 'Your newest picks could not be loaded.',
}
