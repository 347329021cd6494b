import {type TextTree, texts} from '@platform/texts'
import {en} from './index'

function count(tree: TextTree | string): number {
  if (typeof tree === 'string') return 1
  return Object.values(tree).reduce((sum, text) => sum + count(text), 0)
}

test('every group has all its texts', () => {
  const counts = Object.entries(en).map(([name, group]) => [name, count(group)])
  expect(Object.fromEntries(counts)).toEqual({
    root: 1,
    failedContent: 2,
    locationHandling: 4,
    onboarding: 80,
    loginButtons: 9,
    loginError: 3,
    signUpError: 3,
    locationRequest: 6,
    leagueHome: 53,
    continuePlay: 3,
    createLeague: 36,
    createTeam: 10,
    leagueMatchup: 10,
    lobby: 85,
    leaderboardHome: 2,
    pickSelection: 25,
    wagering: 31,
    liveBetRateApp: 6,
    profile: 50,
    leaderboard: 10,
    eventScoreboard: 11,
    golfScoring: 2,
    questionComponent: 15,
    betsTab: 3,
    errorMessaging: 143,
    notices: 11,
    words: 25,
  })
})

test.each([
  ['leagueHome.inactive.playersNeeded', 1, '1 PLAYER NEEDED'],
  ['leagueHome.inactive.playersNeeded', 3, '3 PLAYERS NEEDED'],
  ['lobby.home.tarnelLive.timerLong', 2, 'Live in:\n2 days'],
  ['lobby.home.tarnelLive.timerLongLive', 2, 'Live in:\n2 day'],
  [
    'createLeague.tournaments.minimumPopupPlayoff',
    3,
    ', in addition to the final three tournaments, to complete your schedule.',
  ],
])('%s with %i', (key, amount, text) => {
  texts.load('golf', en)
  const options = {count: amount, humanPlayoffCount: 'three'}
  expect(texts.golf.t(key, options)).toBe(text)
})
