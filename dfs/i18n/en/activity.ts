/**
 * Holds the English wording for the community feed, recent wins and live entry tracking as plain
 * nested objects, whose property names form the lookup keys. Values in double braces are filled in
 * at lookup, some through a named formatter. A count of 1 takes the form ending in _one, so
 * days_one gives '1 Day Ago', while 5 takes the plain form.
 */
export const community = {
  noSpins: 'Check Back Soon',
  entryAge: {
    days: '{{count, formatNumber}} Days Ago',
    days_one: '{{count}} Day Ago',
    hours: '{{count, formatNumber}} Hours Ago',
    hours_one: '{{count}} Hour Ago',
    minutes: '{{count, formatNumber}} Minutes Ago',
    minutes_one: '{{count}} Minute Ago',
    weeks: '{{count, formatNumber}} Weeks Ago',
    weeks_one: '{{count}} Week Ago',
  },
  recentSpins: {
    contestButton: 'PLAY & SPIN UP TO 500X',
    contestButtonDynamic: 'PLAY & SPIN UP TO {{maxMultiplier, formatNumber}}X',
    noSpins: 'Play Rondel to be the first on our leaderboards!',
    spinText: 'SPIN:  &&{{multiplier}}x&&',
    title: 'BIG SPINS',
  },
  recentWins: {
    startPlaying: 'Start Playing Now',
    title: "PICK 'EM WINS",
  },
  tabBar: {
    recentSpins: 'BIG SPINS',
    recentWins: "PICK 'EM WINS",
  },
}

export const recentWins = {
  empty: {
    subTitle: 'Select a game in the lobby to be featured here as a winner.',
    title: 'No Recent Wins',
  },
}

/**
 * The && signs are part of the text and come in pairs around a stretch of it, as around the entry
 * count; a translation must keep both.
 */
export const tracking = {
  noEntries: 'You have no live entries. Start playing now.',
  recentWinsPlaceholder: 'Coming soon…',
  startPlayingNow: 'Start Playing Now',
  sweatsPlaceholder:
    'Stay tuned as we’ll feature entries with the biggest potential payouts!',
  sectionTitles: {
    myEntries: 'My Live Entries  &&({{numEntries}})&&',
    recentWins: 'Recent Wins',
    sweats: 'Current Sweats',
  },
  tabBar: {
    contestHistory: 'ENTRIES HISTORY',
    contestType: 'CONTEST TYPE',
    evergreenContestHistory: 'Daily Fantasy',
    myEntries: 'MY ENTRIES',
    openContests: 'OPEN ENTRIES',
    pickEmContestHistory: 'Free To Play',
    recentWins: 'RECENT WINS',
    sweats: 'SWEATS',
  },
}
