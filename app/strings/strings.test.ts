/*
 * Checks that the English texts, once loaded under 'golf', give the right wording for a count,
 * plural forms included.
 */
import {texts} from '@platform/texts'
import {en} from './index'

// Count 2 turns timerLong into its _plural sibling, 'days'. timerLongLive has no such sibling, so
// its one text serves 2 as well.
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
  // Each row gets both values; a text without {{humanPlayoffCount}} ignores that one.
  const options = {count: amount, humanPlayoffCount: 'three'}
  expect(texts.golf.t(key, options)).toBe(text)
})
