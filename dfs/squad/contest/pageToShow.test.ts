/*
 * Checks which page `pageToShow` picks from the last visit, a link or the page on view, over one
 * table of cases.
 */
import {pageToShow} from './pageToShow'

const statistics = [{statistic: 'POINTS'}, {statistic: 'ASSISTS'}]
/**
 * 'nfl' is inactive yet has the same statistics, so a link to it fails on the status alone.
 */
const sections = [
  {league: 'nba', status: 'active', statistics},
  {league: 'nfl', status: 'inactive', statistics},
  {league: 'mlb', status: 'active', statistics},
]
const last = {leagueIndex: 2, statisticIndex: 1}
const page = (leagueIndex: number, statisticIndex: number) => ({
  leagueIndex,
  statisticIndex,
})

// `page(5, 0)` points past the three leagues and falls back to the very first page; `page(2, 7)`
// keeps its league and loses just the statistic.
test.each([
  ['the last page', {last}, last],
  [
    'the page of a link',
    {last, link: {league: 'nba', statistic: 'ASSISTS'}},
    page(0, 1),
  ],
  [
    'no league that is closed',
    {last, link: {league: 'nfl', statistic: 'POINTS'}},
    last,
  ],
  [
    'no unknown statistic',
    {last, link: {league: 'nba', statistic: 'GOALS'}},
    last,
  ],
  [
    'what is on view before a link',
    {
      last,
      link: {league: 'mlb', statistic: 'POINTS'},
      onView: {league: 'nba', statistic: 'ASSISTS'},
    },
    page(0, 1),
  ],
  ['the first page for one that has gone', {last: page(5, 0)}, page(0, 0)],
  ['the first statistic likewise', {last: page(2, 7)}, page(2, 0)],
])('a squad contest shows %s', (_, wanted, expected) => {
  expect(pageToShow(sections, wanted)).toEqual(expected)
})
