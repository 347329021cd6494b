/*
 * Plays a league through from its schedule and the entries of its contests. For each week seasonOf
 * notes the seeds, works out results if the contest is closed, and books them into shared rows,
 * but only in the regular season. That part must come first, because its table fills the playoff
 * bracket; each later round is then filled by the survivors of the one before.
 */
import type {Contest} from '../contests/contest'
import type {GolfWorld} from '../golfWorld'
import {rankingOf} from '../wagers/entries'
import {type Group, type Member, POINTS} from './group'

/** "BYE": nobody to play against. "TBD": not known yet. */
export type Side = Member | 'BYE' | 'TBD'

export type Result = {
  memberId: string
  score: number
  /** From 0, among all members. */
  place: number
  result?: 'won' | 'lost' | 'tied'
  matchupPoints: number
  placePoints: number
}

export type Pairing = {home: Side; away: Side}

export type Week = {
  contest: Contest
  isPlayoff: boolean
  pairings: Pairing[]
  /** The standing before this week, by member, from 0. */
  seeds: Map<string, number>
  /** By member, once the contest is closed. */
  results?: Map<string, Result>
}

export type Row = {
  member: Member
  points: number
  score: number
  wins: number
  losses: number
  ties: number
  /** How often the member finished in each of the first places. */
  placements: number[]
}

export type Season = {weeks: Week[]; table: Row[]}

/**
 * Places 0 to 4 are counted; book leaves out lower ones.
 */
const COUNTED_PLACES = 5

export const idOf = (side: Side) => (typeof side === 'string' ? side : side.id)

/** Everybody meets everybody; with an odd number one has a bye each week. */
function roundRobin(members: Member[], week: number): Pairing[] {
  const sides: Side[] = members.length % 2 ? [...members, 'BYE'] : [...members]
  const [first, ...others] = sides
  if (!first) return []
  // The first side stays and the others turn by one each week. Of A, B, C and D, week 0 pairs A
  // with D and B with C, week 1 pairs A with B and C with D; after three weeks it repeats. A lone
  // member plays BYE, so others is never empty here.
  const turn = week % others.length
  const circle = [first, ...others.slice(turn), ...others.slice(0, turn)]
  return circle.slice(0, circle.length / 2).flatMap((home, index) => {
    const away = circle[circle.length - 1 - index]
    if (!away) return []
    // A bye always goes to the away side, since survivorOf looks for it only there.
    return home === 'BYE' ? {home: away, away: home} : {home, away}
  })
}

/** Seeds in an order in which the best two can only meet in the final. */
const bracket = (size: number): number[] =>
  size === 1 ? [0] : bracket(size / 2).flatMap(seed => [seed, size - 1 - seed])

const inPairs = (sides: Side[]): Pairing[] =>
  sides.flatMap((home, index) => {
    // Each even position plays its right neighbour; odd ones are already taken as away.
    const away = sides[index + 1]
    if (index % 2 || !away) return []
    return home === 'BYE' ? {home: away, away: home} : {home, away}
  })

function resultsFor(
  golf: GolfWorld,
  {id, members}: Group,
  {contest, pairings, isPlayoff}: Omit<Week, 'results'>,
): Map<string, Result> {
  const ranking = rankingOf(golf, contest, id)
  const scores = members.map(member => {
    const row = ranking.find(({entry}) => entry.userId === member.userId)
    // Who didn't play ends where everybody started.
    return {memberId: member.id, score: row?.scoring.score ?? 0}
  })
  const scoreOf = (side: Side) =>
    scores.find(({memberId}) => memberId === idOf(side))?.score
  const outcomes = new Map<string, Result['result']>()
  for (const {home, away} of pairings) {
    const [one, other] = [scoreOf(home), scoreOf(away)]
    // A bye has no score, so its opponent neither wins nor loses. Points for the place are still
    // earned that week.
    if (one === undefined || other === undefined) continue
    const isTie = one === other
    outcomes.set(idOf(home), isTie ? 'tied' : one > other ? 'won' : 'lost')
    outcomes.set(idOf(away), isTie ? 'tied' : one > other ? 'lost' : 'won')
  }
  return new Map(
    scores.map(({memberId, score}) => {
      // Counts who did better, so equal scores share a place and the next is skipped: 12, 9, 9 and
      // 4 give 0, 1, 1 and 3.
      const place = scores.filter(other => other.score > score).length
      const result = outcomes.get(memberId)
      const matchupPoints =
        result === 'won' ? POINTS.win : result === 'tied' ? POINTS.tie : 0
      // Playoff weeks keep the score, place and outcome but bring no points.
      const points = isPlayoff
        ? {matchupPoints: 0, placePoints: 0}
        : {matchupPoints, placePoints: POINTS.places[place] ?? 0}
      return [memberId, {memberId, score, place, result, ...points}]
    }),
  )
}

/**
 * Sorts a copy, because the rows are ordered again before each week. Members level on points and
 * score keep the order in which they joined the list.
 */
const ordered = (rows: Row[]) =>
  [...rows].sort(
    (one, other) => other.points - one.points || other.score - one.score,
  )

function book(rows: Row[], results: Map<string, Result>): void {
  for (const row of rows) {
    const its = results.get(row.member.id)
    if (!its) continue
    row.points += its.matchupPoints + its.placePoints
    row.score += its.score
    row.wins += its.result === 'won' ? 1 : 0
    row.losses += its.result === 'lost' ? 1 : 0
    row.ties += its.result === 'tied' ? 1 : 0
    const count = row.placements[its.place]
    if (count !== undefined) row.placements[its.place] = count + 1
  }
}

/** In the playoffs the better seed survives a tie. */
function survivorOf({home, away}: Pairing, {results, seeds}: Week): Side {
  // Without results nobody moves on, not even past a bye, so this check comes first.
  if (!results || home === 'TBD') return 'TBD'
  if (away === 'BYE') return home
  const result = results.get(idOf(home))?.result
  if (result !== 'tied') return result === 'won' ? home : away
  // The lower number is the better seed.
  const seedOf = (side: Side) => seeds.get(idOf(side)) ?? 0
  return seedOf(home) < seedOf(away) ? home : away
}

/** Nothing of a season is kept: it is played again from the entries. */
export function seasonOf(golf: GolfWorld, league: Group): Season {
  const rows: Row[] = league.members.map(member => ({
    member,
    ...{points: 0, score: 0, wins: 0, losses: 0, ties: 0},
    placements: Array.from({length: COUNTED_PLACES}, () => 0),
  }))
  // A contest that doesn't exist is skipped, and the weeks after it move up in the rotation.
  const contestsOf = (ids: string[] | null) =>
    (ids ?? []).flatMap(id => golf.contests.get(id) ?? [])
  const weeks: Week[] = []

  function play(contest: Contest, pairings: Pairing[], isPlayoff: boolean) {
    // Taken before this week is booked, or the week would influence its own seeds. In the first
    // week all are level and the order is that of the members.
    const seeds = new Map(
      ordered(rows).map(({member}, place) => [member.id, place]),
    )
    const week: Week = {contest, pairings, isPlayoff, seeds}
    if (contest.status === 'closed') {
      week.results = resultsFor(golf, league, week)
      if (!isPlayoff) book(rows, week.results)
    }
    weeks.push(week)
    return week
  }

  const {regularSeasonSchedule, playoffSchedule} = league.schedule
  contestsOf(regularSeasonSchedule).forEach((contest, index) => {
    play(contest, roundRobin(league.members, index), false)
  })

  const playoffs = contestsOf(playoffSchedule)
  const table = ordered(rows)
  // At this point weeks holds only the regular season, and all of it must be closed. Without
  // regular weeks this is true, and the seeds follow the order of the members.
  const isSeeded = weeks.every(({results}) => results)
  // The number of playoff contests sets the size: two make four places, in the order 0, 3, 1, 2,
  // so the first meets the fourth and the second meets the third. Places without a member become
  // byes.
  let left: Side[] = bracket(2 ** playoffs.length).map(seed =>
    isSeeded ? (table[seed]?.member ?? 'BYE') : 'TBD',
  )
  for (const contest of playoffs) {
    const week = play(contest, inPairs(left), true)
    left = week.pairings.map(pairing => survivorOf(pairing, week))
  }
  return {weeks, table}
}

/** Who won the last matchup of the playoffs. */
export function championOf(season: Season): Member | undefined {
  const last = season.weeks.at(-1)
  const [final] = last?.pairings ?? []
  // A season without playoffs has no champion, and neither has one whose final isn't closed:
  // survivorOf then answers TBD.
  if (!last?.isPlayoff || !final) return undefined
  const winner = survivorOf(final, last)
  return typeof winner === 'string' ? undefined : winner
}
