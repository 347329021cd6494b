/**
 * Holds the English wording of the lobby: a popup shown once Trifecta picks are in, and the large
 * lobby tree with its home, play, picks and leaderboard parts. Screens reach a text by its dotted
 * path, as the tab bar does with 'lobby.home.label', so renaming or moving a key breaks its
 * readers while rewording a value does not. Names in double braces are filled in by the caller and
 * must keep their spelling. A key ending in _plural is the form its sibling takes for counts other
 * than one. Line breaks inside a text are part of the layout.
 */
export const continuePlay = {
  modal: {
    title: 'Your Trifecta Picks are in!',
    description: 'Make some Royale wagers for your shot at',
    okButton: 'Play Now',
  },
}

/**
 * With count 1, home.players gives '1 player'; with 4, players_plural gives '4 players', so both
 * forms must be edited together. The marks ** and && stand in pairs around a stretch of text, and
 * a pair must stay whole when the words between change. closesIn and opensIn end in a blank, and
 * leagueWinner.place starts with blanks, because other text is joined to them. In play,
 * bettingOver takes its subject from outside: label 'Winner' gives "Winner Picks are no longer
 * available for this week's contest." The text of lobbyInfo is wholly what overrideText brings, so
 * it has no wording to fall back on.
 */
export const lobby = {
  noCards: {
    trifecta: 'There are no Pelto Trifecta contests at this time.',
    trifecta2: 'Check back soon.',
    royale: 'More Pelto Royale! contests coming soon.',
    group: 'Leagues are currently unavailable, check back later.',
  },
  reward: {
    label: 'Rewards',
    offer: 'Offer',
  },
  home: {
    label: 'Home',
    peltoLeagues: 'Pelto Leagues',
    information: 'Information',
    card: 'Card {{place}} of {{count}}',
    players: '{{count}} player',
    players_plural: '{{count}} players',
    noMoreLeagues:
      'New leagues are unavailable for the 2021 season\nPlay Pelto Royale! for a chance to win',
    nonLeagueHome:
      'Create or Join a League\nto play with friends.\n\nOr Play Now in\nPelto Royale!',
    DFSCard: {
      title: 'Pick, Play, and Win Real Money Now!',
      playButton: 'PLAY NOW',
    },
    leagueCard: {
      open: 'ENTER HOME',
      userInLeague: "You're in!",
      playersNeeded: '{{count}} Player Needed',
      playersNeeded_plural: '{{count}} Players Needed',
      emptyPlayersNeeded: 'PLAYERS NEEDED',
      leagueFull: 'League starting soon...',
      readyToStart: 'League is ready to start.',
      seasonCompleted: 'Season Completed!',
      vs: 'vs.',
      scoreLabel: 'Score: {{score}}',
      noMatchup: "This week's tournament is not in your league",
      seasonEnded: "Sorry, your team's season has ended",
    },
    trifecta: {
      free: 'FREE',
      trifectaTitle: 'Pelto Trifecta',
      playButton: 'PLAY NOW',
      editPicksButton: 'EDIT PICKS',
      trackLiveButton: 'TRACK LIVE',
    },
    createLeague: {
      label: 'CREATE',
    },
    joinLeague: {
      label: 'JOIN',
      enterCode: 'Enter {{codeLength}} Digit League Code',
      copyFromClipboard: 'Copy from clipboard',
      noCodeCopied: 'You haven’t copied a league code.',
      clearInput: 'Clear Code',
      digit: 'Digit {{place}}',
    },
    tarnelLive: {
      reserveButton: 'RESERVE NOW',
      reservedButton: 'RESERVED',
      playButton: 'PLAY NOW',
      title: 'Pelto Royale!',
      timerComplete: 'LIVE',
      timerLive: 'Live in:\n{{ hours }}:{{ minutes }}:{{ seconds }}',
      timer: '{{ hours }}:{{ minutes }}:{{ seconds }}',
      timerLong: 'Live in:\n{{count}} day',
      timerLongLive: 'Live in:\n{{count}} day',
      timerLong_plural: 'Live in:\n{{count}} days',
      alreadyReservedTitle: "You're in!",
      alreadyReservedBody: 'Come back soon to play\nPelto Royale!',
      alreadyReservedConfirm: 'OK',
      reserveSuccessTitle: "You're in!",
      reserveSuccessBody: 'Come back soon to play\nPelto Royale!',
      reserveSuccessConfirm: 'OK',
    },
    leagueWinner: {
      winnerText: 'Winner!',
      place: '  -  1st Place',
    },
    reward: {
      title: 'Rewards & Offers',
      noRewards: "**We don't have current offers for you, check back later!**",
    },
  },
  play: {
    label: 'Play',
    winner: 'Winner',
    matchups: 'Matchups',
    props: 'Props',
    betNow: 'PICK NOW',
    closesIn: 'Closes in ',
    opensIn: 'Opens in ',
    lobbyInfo: '{{overrideText}}',
    bettingOver:
      "{{label}} Picks are no longer available for this week's contest.",
    bettingOngoing:
      '{{label}} Picks will be available\nshortly after the conclusion of\nthe current round.',
    disabledWinnerWagering:
      "Winner picks are no longer available for this week's contest.",
    disabledMatchupsWagering:
      'Matchup picks will be available shortly after the conclusion of the current round.',
    disabledPropsWagering:
      'Prop picks will be available shortly after the conclusion of the current round.',
    labels: {
      winner: 'Winner',
      matchups: 'Matchups',
      props: 'Props',
    },
    defaultText: {
      noContests: '**Check the Home tab for active Royale contests.**',
      joinSubContest:
        '&&Pelto Royale!&& is happening now!\nGo to the Home tab to enter.',
      preLiveNoContest:
        '**Your league will resume with its next scheduled tournament.\n\nCheck out Pelto Royale! to make live picks this week.**',
      liveBettingNoLeague:
        '**You have no active contests at this time.\n\n Please go to the Home tab to join contests.**',
      leagueInactive:
        '**Your league will resume with its next scheduled tournament.\n\nIn the meantime, you can make picks during Pelto Royale!**',
      preLiveBetting: '&&Pelto Royale! &&**schedule coming soon..**',
      meanTimeBetting: 'In the meantime, make picks on',
      postBetting:
        "**Congrats to this week's winners!**\nCheck back Monday for the next contest.",
      liveBetting:
        '&&Pelto Royale!&& is happening now!\nLive questions occur every few minutes.\n\nYou will be notified of Live Questions\nonly if Pelto app is open.',
    },
  },
  bets: {
    label: 'Picks',
  },
  leaderboard: {
    label: 'Leaderboard',
  },
}
