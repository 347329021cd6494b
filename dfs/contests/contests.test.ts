/*
 * Covers small helpers around contests and entries: choosing from a table by product, the entry
 * lists, the deposit prompt, team order, what a submission carries, render types and question
 * titles. They are called directly, without a screen or a server.
 */
import {
  availableEntryStatuses,
  defaultEntryTypes,
  liveEntryStatuses,
} from '@dfs/entries/entryLists'
import * as environments from '@dfs/setup/environments'
import {Product} from '@dfs/setup/Product'
import {checkForSTUE} from '@dfs/wallet/depositPrompt'
import {formatQuestionFullTitle} from './questionTitle'
import {convertContestRenderTypeToEvergreenRenderType} from './renderTypes'
import {sortGameTeams} from './sortGameTeams'
import {formatThresholds, getSquadSelectionIds} from './submission'

// For pelto, its own entry wins over category1, and that one over default. An own entry of false
// still wins, so the lookup must not go by truthiness. A table with only global yields undefined.
test.each([
  ['pelto', {default: 1, sports_ostrel: 2}, 1],
  ['sports_ostrel', {default: 1, sports_ostrel: 2}, 2],
  ['pelto', {default: 1, category1: 5}, 5],
  ['pelto', {default: 1, category1: 5, pelto: false}, false],
  ['pelto', {global: 1}, undefined],
])('the product %s chooses from %j', (product, table, entry) => {
  const config = {...environments.getConfig(), product}
  // The real config with only the product exchanged, put back at the end so that later tests see
  // the real one.
  const getConfig = jest
    .spyOn(environments, 'getConfig')
    .mockReturnValue(config)
  expect(Product.select<unknown>(table)).toBe(entry)
  getConfig.mockRestore()
})

test('entry requests send the lists of this edition', () => {
  expect(availableEntryStatuses).toEqual(['open', 'active'])
  expect(liveEntryStatuses).toEqual(['open', 'active'])
  expect(defaultEntryTypes).toEqual(['evergreen', 'squad', 'multiLine'])
})

const minutesAgo = (minutes: number) =>
  new Date(Date.now() - minutes * 60_000).toISOString()
const DAY = 24 * 60

/** Minutes since the two prompts. */
type Player = {
  hasDeposited?: boolean | null
  asked?: number
  suggested?: number
}

// These cases pin both waits. After the first question 2 minutes are too few and 3 are enough.
// With a delay of 3 days, a suggestion made 2 days ago still blocks, even though the question was
// asked 9 minutes ago.
test.each([
  ['nobody knows of deposits', {hasDeposited: null}, false],
  ['there was one', {hasDeposited: true}, false],
  ['the first question was just asked', {asked: 2}, false],
  ['the first question was asked a while ago', {asked: 3}, true],
  ['the first question was never asked', {}, false],
  ['it was suggested 2 days ago', {suggested: 2 * DAY, asked: 9}, false],
  ['it was suggested 3 days ago', {suggested: 3 * DAY}, true],
] as [string, Player, boolean][])(
  'a deposit is suggested when %s',
  (_, player, isDue) => {
    // The default replaces undefined only, so the null of the first case arrives as null and means
    // unknown, not false.
    const {hasDeposited = false, asked, suggested} = player
    expect(
      checkForSTUE({
        hasDeposited,
        lastAskedNotifications: asked ? minutesAgo(asked) : null,
        lastAskedToDeposit: suggested ? minutesAgo(suggested) : null,
        delayDays: 3,
      }),
    ).toBe(isDue)
  },
)

test('teams stand in the order of their sport, or in the one asked for', () => {
  const game = {homeTeam: {_id: 'home'}, awayTeam: {_id: 'away'}}
  // Without ids the league decides: epl puts the home team first, nfl the away team. Given ids
  // override that.
  const order = (league: string, ids?: string[]) =>
    sortGameTeams({...game, league}, ids).map(({_id}) => _id)
  expect(order('epl')).toEqual(['home', 'away'])
  expect(order('nfl')).toEqual(['away', 'home'])
  expect(order('nfl', ['home', 'away'])).toEqual(['home', 'away'])
})

test('picks and thresholds travel without what is missing', () => {
  expect(
    getSquadSelectionIds({q1: {choice: {_id: 'c1'}}, q2: undefined}),
  ).toEqual({
    q1: 'c1',
    q2: undefined,
  })
  // An end of 0 must survive while an undefined one loses its key. Only toStrictEqual can tell a
  // missing key from an undefined one.
  const threshold = {tier: 3, multiplier: 10, start: 5}
  expect(
    formatThresholds([
      {...threshold, end: undefined},
      {...threshold, end: 0},
    ]),
  ).toStrictEqual([threshold, {...threshold, end: 0}])
})

test.each([
  ['wheels', 'wheels'],
  ['multiLine', 'multiLine'],
  ['squad', undefined],
  [undefined, undefined],
])('the render type %s in the evergreen query', (renderType, sent) => {
  expect(convertContestRenderTypeToEvergreenRenderType(renderType)).toBe(sent)
})

// A line of exactly 1 turns Points into Point. The missing classifier and adjustment become empty
// strings.
test.each([
  [1, 'Point'],
  [1.5, 'Points'],
])('a title with the line %s', (line, statistic) => {
  const title = formatQuestionFullTitle({
    questionTitle: {
      i18nKey: 'question.title',
      additionalOptions: {
        line,
        statistic: {i18nKey: 'Points'},
        opponent: {name: {i18nKey: 'Hawks'}},
        player: 'Jane',
      },
    },
    i18n: {tSSR: ({i18nKey}) => String(i18nKey ?? '')},
  })
  expect(title).toEqual({
    i18nKey: 'question.title',
    additionalOptions: {
      line,
      player: 'Jane',
      statistic,
      opponent: 'Hawks',
      periodClassifier: '',
      adjustment: '',
    },
  })
})
