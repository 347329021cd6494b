import {type TextTree, texts} from '@platform/texts'
import {en} from './index'

function leaves(tree: TextTree): string[] {
  return Object.values(tree).flatMap(text =>
    typeof text === 'string' ? [text] : leaves(text),
  )
}

test('every section has all its texts', () => {
  const counts = Object.entries(en).map(([name, section]) => [
    name,
    leaves(section as TextTree).length,
  ])
  expect(Object.fromEntries(counts)).toEqual({
    admin: 5,
    appVersion: 3,
    community: 18,
    deviceInfo: 2,
    entries: 111,
    errorMessaging: 160,
    freeToPlay: 6,
    gameScore: 16,
    geolocation: 19,
    helpCenter: 40,
    labels: 7,
    legalDisclaimers: 2,
    lobby: 37,
    modals: 7,
    multiLine: 7,
    multiSport: 22,
    navTitles: 5,
    news: 3,
    onboarding: 161,
    pickSelection: 357,
    playerStats: 1,
    products: 5,
    profile: 127,
    progressiveElimination: 62,
    promotions: 18,
    recentWins: 2,
    root: 0,
    squad: 71,
    statNames: 2811,
    statPopups: 5,
    tracking: 15,
    wallet: 147,
    wheels: 67,
  })
})

test('each text that a text names by key is there', () => {
  const named = leaves(en).flatMap(text =>
    [...text.matchAll(/\$t\(([\w.]+)/g)].map(([, key]) => key ?? ''),
  )
  texts.load('fantasy', en)
  expect(named.filter(key => !texts.fantasy.exists(key))).toEqual([])
})

test.each([
  ['FOOTBALL.PASSING_YARDS.full', 'Passing Yards'],
  ['FOOTBALL.PASSING_YARDS.regular_one', 'Passing Yd'],
  ['nfl.PASSING_YARDS.unit', 'Pass Yds'],
  ['nfl.SACKS.statisticLabel', 'Total: '],
  ['ncaafb.DRIVES.full', ''],
  ['mlb.HITS_AND_WALKS.full_one', 'Hit or Walk'],
  ['BASEBALL.HITS_AND_WALKS.unit_one', 'H or BB'],
  ['BASKETBALL.POINTS.average', 'PPG'],
  ['BASKETBALL.POINTS.short_one', 'Point'],
  ['BASKETBALL.POINTS.unit_one', 'Pt'],
  ['nba.POINTS.average', 'statNames.nba.POINTS.average'],
  ['pga.matchups.STROKES.short_one', 'Fewer Strokes'],
  ['pga.matchups.STROKES.unit_one', 'Stroke'],
  ['olymSwimming.TIME.unit', 'Seconds'],
  ['darts.PLAYER_180s.unit', '180s'],
  ['womensWorldCup.GOALS_AND_ASSISTS.short_one', 'Goal or Asts'],
  ['default.statisticLabel', 'Avg: '],
])('the label %s', (key, label) => {
  texts.load('fantasy', en)
  expect(texts.fantasy.t(`statNames.${key}`)).toBe(label)
})
