/**
 * Holds the texts for a league's home, for creating a league or a team, and for the picks of a
 * matchup. It is plain data, and the names in double braces must match the values that the screens
 * pass in. A key ending in _plural is the counterpart of the same key without it, as in PLAYER
 * NEEDED and PLAYERS NEEDED, so the two have to be changed together. Double asterisks come in
 * pairs around a phrase, and a text that loses one of them is left with a stray mark.
 */
export const leagueHome = {
  defaults: {
    leagueTitle: 'Default League Title',
  },
  tab: {
    standings: 'STANDINGS',
    schedule: 'SCHEDULE',
  },
  standings: {
    awardExplain:
      'Total Points are awarded each week by defeating your opponent and outscoring all players in your league.',
    awardTotalsLabel: 'Total points scoring each week:',
    awardHeadsUp: 'Heads up win = **{{points}} pts**',
    tieHeadsUp: 'Heads up tie = **{{points}} pts**',
    awardPlace: '{{place}} place finish in your league = **{{points}} pts**',
    okButtonLabel: 'GOT IT',
    rank: 'Rank',
    team: 'Team',
    total: 'Total',
    wlt: 'W/L/T',
    score: 'Score',
    points: 'Points',
    missingStandings:
      'League standings are currently unavailable.\nPlease try again later.',
  },
  schedule: {
    'full-schedule': 'My Full Schedule',
    bye: 'BYE',
    none: 'NONE',
    tbd: 'TBD',
    notApplicable: 'N/A',
    noRank: '-',
    noScore: '-',
    noDisplayName: '-',
    noMatchups: 'There are no matchups yet.',
  },
  inactive: {
    inviteFriends: 'INVITE FRIENDS',
    leagueCode: 'LEAGUE CODE: {{ code }}',
    playersNeeded: '{{ count }} PLAYER NEEDED',
    playersNeeded_plural: '{{ count }} PLAYERS NEEDED',
    emptyPlayersNeeded: 'PLAYERS NEEDED',
    startLeague: 'START LEAGUE',
    waiting: 'Waiting for league to begin.',
    contact: 'Contact your commissioner to start the league.',
    leagueStartWarning:
      'Once you begin the league, the league schedule and participants cannot be changed.',
    leagueStartWarningOk: 'START LEAGUE',
    leagueStartWarningCancel: 'CANCEL',
    codeCopied: 'League code copied to clipboard!',
    error: {
      noSchedule:
        'You must select your league schedule before you can start your league.',
      noScheduleButton: 'OK',
      invalidContestInSchedule:
        'Before you tee off your League, do you want to edit to your Tournament Schedule?',
      invalidContestInScheduleEditButton: 'Edit Schedule',
      invalidContestInScheduleCancelButton: 'No Thanks',
    },
  },
  leagueSettings: {
    repeatLeagueExplainer:
      'You are about to renew your league for the upcoming season.',
    repeatLeagueSuccess:
      'Congrats on renewing your league!\n\nPick your schedule to complete your league.',
    repeatLeagueSuccessOk: 'OK',
    repeatContinue: 'ACTIVATE',
    repeatCancel: 'NO THANKS',
    buttons: {
      faq: 'FAQ',
      editSchedule: 'EDIT SCHEDULE',
      editLeagueName: 'EDIT LEAGUE NAME',
      editTeamName: 'EDIT TEAM NAME',
      editLeagueSize: 'EDIT LEAGUE SIZE',
      repeatLeague: 'RENEW LEAGUE',
    },
  },
}

/**
 * The minimum for a schedule is worded in two halves: minimumPopupRegular ends without a full
 * stop, and minimumPopupPlayoff starts with a comma and closes the sentence. With four and three
 * the plural halves join to "You must select at least four tournaments, in addition to the final
 * three tournaments, to complete your schedule." Each half has its own plural because the two
 * counts vary separately. The length limits of 3 and 15 are written into invalidContent, so a
 * change of that rule has to be made here too.
 */
export const createLeague = {
  name: {
    header: 'Enter League Name',
    placeholder: 'Enter League Name',
    continue: 'Continue',
    invalidTitle: 'Invalid League Name',
    invalidContent: 'League names must be between\n3 and 15 characters',
    invalidButtonLabel: 'Ok',
    settings: 'Settings',
  },
  size: {
    header: 'Pick Your League Size',
    sizeButton: '{{size}} Players',
    footer: 'Your league size can be changed at a later date.',
  },
  schedule: {
    header: 'Pick Your Schedule',
    full: 'Full Season',
    tournament: '{{ count }} tournament',
    tournament_plural: '{{ count }} tournaments',
    featured: 'Featured Tournaments',
    makeYourOwn: 'Make Your Own Schedule',
    later: "I'll make my schedule later.",
  },
  tournaments: {
    header: 'Pick Your Schedule',
    subHeader:
      'Scroll through the list and select which weeks you want your league to run.',
    continue: 'COMPLETE',
    requiredPopup: 'This tournament must be included in your league.',
    minimumPopupRegular:
      'You must select at least {{humanRegularCount}} tournament',
    minimumPopupRegular_plural:
      'You must select at least {{humanRegularCount}} tournaments',
    minimumPopupPlayoff:
      ', in addition to the final tournament, to complete your schedule.',
    minimumPopupPlayoff_plural:
      ', in addition to the final {{humanPlayoffCount}} tournaments, to complete your schedule.',
    minimumPopup:
      'You must select at least four tournaments, in addition to the final three tournaments, to complete your schedule.',
  },
  complete: {
    header: 'Nice job!',
    topSubHeader: 'Your league has been created.',
    bottomSubHeader:
      'You can edit the schedule or the number of players in the league up until the league begins.',
    inviteButton: 'Invite People To Your League',
    skipButton: 'Skip',
    noShare: {
      title: 'Sorry, there was a problem!',
      body: 'Please go to your league home to invite people to your league',
      okLabel: 'OK',
    },
    share: {
      title: 'Join my Pelto League!',
      message:
        "You've been invited to join your friend's league, {{league}} on Pelto.\nThe league code is {{code}}.\nClick to join! {{shareLink}}",
    },
  },
}

/**
 * Close in shape to name and size of createLeague, but not interchangeable with them: the message
 * about the length is under invalidTeam here and under invalidContent there, and name has no
 * settings text.
 */
export const createTeam = {
  name: {
    header: 'Enter Team Name',
    placeholder: 'Enter Team Name',
    continue: 'Continue',
    invalidTitle: 'Invalid Team Name',
    invalidTeam: 'Team must be between \n3 and 15 characters',
    invalidContent: 'Invalid League Name',
    invalidButtonLabel: 'OK',
  },
  size: {
    header: 'Pick Your Team Size',
    sizeButton: '{{size}} Players',
    footer: 'Your team size can be changed at a later date.',
  },
}

/**
 * The tabs don't share all their keys: a pending pick has one winLabel, while a settled one has a
 * label for each outcome, won, lost or canceled. Each tab also has its own text for an empty list.
 * The keys speak of bets and wagers where the player reads picks and amount, so searching for the
 * visible word won't lead to the key.
 */
export const leagueMatchup = {
  pendingTab: {
    label: 'Pending',
    wagerLabel: 'Amount',
    winLabel: 'toWin',
    noPendingBets: 'No pending picks',
  },
  resultsTab: {
    label: 'Results',
    wagerLabel: 'Amount',
    winnerLabel: 'Won',
    loserLabel: 'Lost',
    canceledLabel: 'Canceled',
    noResolvedBets: 'No resolved picks',
  },
}
