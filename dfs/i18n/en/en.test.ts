/*
 * Guards the finished English tree: first that the keys named inside texts exist, then that sample
 * labels come out as expected. Both load en into the shared 'fantasy' set before asking.
 */
import {type TextTree, texts} from '@platform/texts'
import {en} from './index'

function leaves(tree: TextTree): string[] {
  return Object.values(tree).flatMap(text =>
    typeof text === 'string' ? [text] : leaves(text),
  )
}

test('each text that a text names by key is there', () => {
  // Finds only keys written out in full. One filled in at lookup, such as $t({{statText}}), starts
  // with a brace and is passed over.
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
  // A missing key comes back as itself, which is what the nba.POINTS.average row expects.
  expect(texts.fantasy.t(`statNames.${key}`)).toBe(label)
})
