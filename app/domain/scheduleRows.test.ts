/*
 * Follows a matchup from its raw record to a schedule row and on to live scores, through
 * `MatchupUtils`. The two helpers build a matchup between u1 at home and u2 away, and its row as
 * u1 sees it; the cases then vary status, seeds and members.
 */
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import type {Matchup} from '@services/shared/records'
import {MatchupUtils} from './MatchupUtils'

// The expected "-", "BYE", "N/A" and "TBD" come from these texts, so they have to be loaded before
// a row is built.
beforeAll(() => texts.load('golf', en))

const matchup = (
  status: Matchup['status'],
  details: Partial<NonNullable<Matchup['details']>> = {},
): Matchup => ({
  _id: 'm',
  status,
  scoring: [{memberId: 'home', score: 900}],
  details: {
    contest: {
      _id: 'c',
      games: [{_id: 'g', extendedFields: {start_date: '2024-04-11'}}],
    },
    homeMemberId: 'home',
    homeMember: {_id: 'home', displayName: 'Home', user: {_id: 'u1'}},
    awayMemberId: 'away',
    awayMember: {_id: 'away', displayName: 'Away', user: {_id: 'u2'}},
    ...details,
  },
})

/**
 * The first entry belongs to u2 as well but to another contest, so a score of 1 would mean that
 * the contest was ignored.
 */
const row = (given: Matchup) =>
  MatchupUtils.getLeagueScheduleMatchup(given, 'u1', texts.golf, [
    {_id: 'e0', userId: 'u2', contestId: 'other', scoring: {score: 1}},
    {_id: 'e', userId: 'u2', contestId: 'c', scoring: {score: 500}},
  ])

// Seeds count from 0 and ranks from 1. Home needs the strictly lower seed to be on top, so 2
// against 2 puts away there with rank 3.
test.each([
  [0, 3, 'Home', 1],
  [3, 0, 'Away', 1],
  [2, 2, 'Away', 3],
  [1, undefined, 'Home', 2],
  [undefined, 1, 'Home', '-'],
  [undefined, undefined, 'Away', '-'],
])('seeds %s and %s put %s on top', (homeSeed, awaySeed, name, rank) => {
  const {top} = row(matchup('scheduled', {homeSeed, awaySeed}))
  expect([top.displayName, top.rank]).toEqual([name, rank])
})

// No seeds are given, so away is on top. Scheduled, u2 has an entry with 500 and u1 has none,
// hence 0; completed, the matchup's own scoring knows only the home member's 900.
test.each([
  ['scheduled', 500, 0],
  ['completed', 0, 900],
  ['pending', '-', '-'],
] as const)('a %s matchup scores %s and %s', (status, away, home) => {
  const {top, bottom} = row(matchup(status))
  expect([top.score, bottom.score]).toEqual([away, home])
})

// The score's text depends on the member id, while the name falls back because the member itself
// is missing.
test('a bye has no member on one side', () => {
  const bye = matchup('pending', {awayMemberId: 'BYE', awayMember: undefined})
  const rows = [row(bye), row(matchup('pending'))]
  expect(rows[0]?.top).toMatchObject({score: 'BYE', displayName: '-'})
  expect(MatchupUtils.splitMatchups(rows)).toEqual({
    byes: [rows[0]],
    regular: [rows[1]],
  })
  const {top} = row({
    ...bye,
    details: {...bye.details, isPlayoff: true, awayMemberId: 'TBD'},
  })
  expect(top).toMatchObject({score: 'N/A', displayName: 'TBD'})
})

// The date has no time, and it has to be read as local midnight; read as UTC it would fall on the
// day before west of Greenwich.
test('a tournament starts on its day here, whatever the time zone', () => {
  expect(row(matchup('scheduled')).startDate).toMatch(/^2024-04-11T00:00:00/)
})

test('live scores go only into rows whose contest is being played', () => {
  const rows = [
    row(matchup('pending')),
    {...row(matchup('pending')), contestId: 'next'},
  ]
  // The copy shows at the end that the given rows were not changed.
  const before = structuredClone(rows)
  const scores = {u1: {currentScore: 700, toWin: 50, toLose: 20}}
  const [live, next] = MatchupUtils.addEntryToActiveMatchups(
    rows,
    {c: {_id: 'c', status: 'active'}, next: {_id: 'next', status: 'upcoming'}},
    scores,
  )
  expect(live?.bottom).toMatchObject({score: 700, pendingToWin: 50})
  expect(live?.top).toMatchObject({score: 0})
  expect(next?.bottom.score).toBe('-')
  expect(rows).toEqual(before)
  // No scores at all give back the very same list. With scores, this function doesn't look at the
  // contest, so the upcoming row gets its 700 too.
  expect(MatchupUtils.insertEntryScores({}, rows)).toBe(rows)
  expect(MatchupUtils.insertEntryScores(scores, rows)[1]?.bottom.score).toBe(
    700,
  )
})

test('which side of a matchup a player is on', () => {
  const given = matchup('pending', {homeMember: undefined})
  expect(MatchupUtils.getUserHomeOrAway(given, 'u2')).toBe('awayMember')
  expect(MatchupUtils.isUserInMatchup(given, 'u1')).toBe(false)
  // A missing member has no user id either.
  expect(MatchupUtils.isUserInMatchup(given, undefined)).toBe(false)
})
