/*
 * Checks the functions behind the play screen with plain values: the text that stands in for
 * questions, the moves between views, what the menu offers, the countdown and the rows of the
 * question list. The cases for the text start from a shared situation and change a field or two,
 * so an edit to a shared one shifts the meaning of many cases at once. Nothing is rendered, and
 * the countdown gets its present moment as an argument.
 */
import type {GolfQuestion, Group} from '@services/shared/records'
import {secondsLeft} from './live/useSecondsTimer'
import {isBettingOver, takesWagers, viewOfKind} from './menus/sections'
import {noDataText, type PlaySituation} from './noDataText'
import {backTarget, startOf, viewEvent, viewForState, viewIn} from './playViews'
import {listRows} from './questions/listRows'

const LEAGUE: Partial<Group> = {_id: 'l', type: 'matchup', status: 'active'}
const GATHERING: Partial<Group> = {...LEAGUE, status: 'registration'}
const ROYALE: Partial<Group> = {_id: 'r', type: 'subContest'}
const CLOSED: Partial<Group> = {...ROYALE, status: 'closed'}

/**
 * The betting state is left out on purpose: a missing one stands for the time before the start,
 * while null is a case of its own that reads "noContests".
 */
const before: PlaySituation = {
  hasContest: true,
  league: LEAGUE,
  isInLeague: true,
  hasMatchup: true,
  isRoyaleRunning: true,
  hasRoyaleEntry: false,
}
const live = {...before, bettingState: 'liveBetting'}
const over = {...before, bettingState: 'postBetting'}

// The last column is the end of a translation key, "?" where the answer is not known yet, or
// undefined where no text takes the place of the questions.
test.each<[string, PlaySituation, string | undefined]>([
  ['without a contest', {...before, hasContest: false}, 'noContests'],
  ['in no state', {...before, bettingState: null}, 'noContests'],
  ['before, in a league', before, undefined],
  ['before, without a league', {...before, league: {}}, 'noContests'],
  ['before, while it gathers', {...before, league: GATHERING}, 'noContests'],
  [
    'before, without a matchup',
    {...before, hasMatchup: false},
    'preLiveNoContest',
  ],
  ['before, while the matchups load', {...before, hasMatchup: undefined}, '?'],
  [
    'before, in a royale',
    {...before, league: ROYALE, hasMatchup: false},
    undefined,
  ],
  [
    'before, in a royale that is over',
    {...before, league: CLOSED},
    'noContests',
  ],
  ['live, in a league', live, undefined],
  [
    'live, while the matchups load',
    {...live, hasMatchup: undefined},
    undefined,
  ],
  ['live, without a league', {...live, league: {}}, 'liveBettingNoLeague'],
  [
    'live, in a royale not entered',
    {...live, league: ROYALE},
    'joinSubContest',
  ],
  [
    'live, in the royale',
    {...live, league: ROYALE, hasRoyaleEntry: true},
    undefined,
  ],
  ['live, while it gathers', {...live, league: GATHERING}, 'noContests'],
  [
    'live, in a league that rests',
    {...live, isInLeague: false},
    'joinSubContest',
  ],
  [
    'the same with a royale',
    {...live, isInLeague: false, hasRoyaleEntry: true},
    'leagueInactive',
  ],
  [
    'the same without one',
    {...live, isInLeague: false, isRoyaleRunning: false},
    undefined,
  ],
  ['over', over, 'postBetting'],
  ['in a state of its own', {...before, bettingState: 'paused'}, undefined],
])('%s the player reads %j', (_, situation, name) => {
  const i18nKey = name && `lobby.play.defaultText.${name}`
  // The "?" has to be tested first, since it is a non-empty name and so has an i18nKey too.
  const text = name === '?' ? {isUnknown: true} : i18nKey ? {i18nKey} : {}
  expect(noDataText(situation)).toEqual(text)
})

test('the server’s own words come before the app’s', () => {
  // The situation alone would give "postBetting"; toEqual also makes sure that no i18nKey comes
  // along with the server's text.
  const serverText = '**See you** on Monday'
  expect(noDataText({...over, lobbyInfo: serverText})).toEqual({serverText})
})

test('the header leads back through the menus, in a royale at once', () => {
  expect(backTarget('singleRoundWinner', 'matchup')).toBe('winner')
  expect(backTarget('winner', 'matchup')).toBe('preLiveBetting')
  // In a league this view leads back to "winner"; the royale skips that menu. The first menu has
  // no way back in either kind, so the royale's shortcut must not invent one.
  expect(backTarget('singleRoundWinner', 'subContest')).toBe('preLiveBetting')
  expect(backTarget('preLiveBetting', 'subContest')).toBeUndefined()
})

// Views with a way back fall to the first menu. "liveBetting" and the empty view have none and
// stay as they are.
test.each([
  ['singleRoundWinner', 'preLiveBetting'],
  ['props', 'preLiveBetting'],
  ['liveBetting', 'liveBetting'],
  ['', ''],
] as const)('with nothing to play, "%s" is "%s"', (view, shown) => {
  expect(startOf(view)).toBe(shown)
})

// A royale replaces the views of the whole tournament, the "winner" menu among them, but keeps
// those of a single round. A league keeps both.
test.each([
  ['fullTournamentProps', 'subContest', 'preLiveBetting'],
  ['winner', 'subContest', 'preLiveBetting'],
  ['singleRoundProps', 'subContest', 'singleRoundProps'],
  ['fullTournamentProps', 'matchup', 'fullTournamentProps'],
] as const)('%s in a %s: %s', (view, leagueType, shown) => {
  expect(viewIn(leagueType, view)).toBe(shown)
})

test('each state of the betting opens its view', () => {
  // Undefined counts as the state before the start, null does not. "winner" is a view but no
  // betting state, so it gives the empty view as well.
  const states = [undefined, 'liveBetting', 'postBetting', null, 'winner']
  expect(states.map(viewForState)).toEqual([
    'preLiveBetting',
    'liveBetting',
    '',
    '',
    '',
  ])
  expect(viewEvent('preLiveBetting', true)).toBe(
    'WAGERING_NOT_JOINED_PLAY_VIEW',
  )
  expect(viewEvent('', true)).toBeUndefined()
})

test('what the menu offers', () => {
  const sectionInfo = {
    fullTournamentWinner: {status: 'inactive'},
    singleRoundWinner: {status: 'active'},
    singleRoundProps: {status: 'soon'},
  }
  // One active section is enough: the winner of a single round is open although that of the
  // tournament is inactive. "soon" does not count as open, nor does missing section information.
  expect(takesWagers({sectionInfo}, 'winner')).toBe(true)
  expect(takesWagers({sectionInfo}, 'props')).toBe(false)
  expect(takesWagers(undefined, 'matchups')).toBe(false)
  expect(viewOfKind('props', true)).toBe('singleRoundProps')
  expect(viewOfKind('props', false)).toBe('props')
  // Without totalRounds the fourth round is over and the third is not; with two rounds in all, the
  // second already is. An empty object is not over.
  expect(
    [{roundIndex: 4}, {roundIndex: 3}, {roundIndex: 2, totalRounds: 2}, {}].map(
      isBettingOver,
    ),
  ).toEqual([true, false, true, false])
})

// The smaller of the two times is shown, with two digits and never below "00". The time to answer
// goes to the nearest five first: 12.5 gives "15", 12 gives "10".
test.each([
  [47.6, 30, '30'],
  [12.3, 30, '12'],
  [5.9, 30, '05'],
  [100, 12.5, '15'],
  [100, 12, '10'],
  [100, 0, '00'],
  [100, Number.NaN, '00'],
  [-3, 30, '00'],
])(
  '%s seconds before the lock, with %s to answer: %s',
  (left, answer, text) => {
    const now = Date.parse('2026-03-12T15:00:00Z')
    const lockTime = new Date(now + left * 1000).toISOString()
    // totalMs is the full time to the lock, not the capped one, and may be negative: -3 seconds
    // give -3000 beside "00".
    expect(secondsLeft(lockTime, answer, now)).toEqual({
      totalMs: left * 1000,
      seconds: text,
    })
    expect(secondsLeft(undefined, answer, now)).toEqual({})
  },
)

test('golfers are rows of their own, those that are searched for', () => {
  const golfer = (_id: string, firstName: string, lastName: string) => ({
    _id,
    choiceData: {players: [{_id, firstName, lastName}]},
  })
  // The last choice has no player, so no search finds it, not even the empty one.
  const winner: GolfQuestion = {
    _id: 'q',
    type: 'eventWinnerWagering',
    choices: [
      golfer('1', 'Ada', 'Vell'),
      golfer('2', 'Marvel', 'Oak'),
      golfer('3', 'Tom', 'Ash'),
      {_id: 'nobody'},
    ],
  }
  const unknown: GolfQuestion = {_id: 'new', type: 'somethingNew'}
  const keys = (search: string) =>
    listRows([unknown, winner], {q: search}).map(({key}) => key)
  // The unknown type adds no row. "VEL" is found in both "Ada Vell" and "Marvel Oak", while "a v"
  // spans first and last name and leaves only Ada. The extra spaces of " a  vel " make no
  // difference.
  expect(keys('')).toEqual(['q', '1', '2', '3'])
  expect(keys('VEL')).toEqual(['q', '1', '2'])
  expect(keys('a v')).toEqual(['q', '1'])
  expect(keys(' a  vel ')).toEqual(['q', '1'])
  // The search row stays when nobody is found, so that the player can change the text; the second
  // row needs a key apart from the question's.
  expect(keys('zebra')).toEqual(['q', 'q-nobody'])
})
