/*
 * Ends a contest and moves the season on. The remaining rounds are finished first, then the groups
 * that end with this contest are marked, and at last the next contest opens with its royales. The
 * result gathers what changed, so that the caller can act on it.
 */
import type {GolfWorld} from '../golfWorld'
import type {Group} from '../leagues/group'
import {addRoyales} from '../leagues/royales'
import {ROUNDS} from '../season/tournaments'
import type {Contest} from './contest'
import {finishRound, openContest} from './rounds'

export type Closing = {
  questionIds: string[]
  /** Royales that ended with the contest, and leagues whose last one it was. */
  ended: Group[]
  next?: Contest
}

/** Betting on the next tournament opens when the last one is closed. */
export function openNext(golf: GolfWorld): Contest | undefined {
  // The first shell in the order of the map, which is the order of insertion.
  const next = [...golf.contests.values()].find(
    ({status}) => status === 'shell',
  )
  if (!next) return undefined
  openContest(next, golf.golfers)
  addRoyales(golf, next)
  return next
}

export function closeContest(golf: GolfWorld, contest: Contest): Closing {
  const questionIds: string[] = []
  // Ends only because finishRound raises roundsDone. A contest with all rounds done skips the loop
  // and yields no question ids.
  while (contest.roundsDone < ROUNDS) {
    questionIds.push(...finishRound(contest, golf.golfers).questionIds)
  }
  contest.status = 'closed'

  const ended: Group[] = []
  for (const group of golf.groups.values()) {
    const {schedule, royale, status} = group
    const isRoyaleOver = royale?.contestId === contest.id && status !== 'closed'
    const {regularSeasonSchedule, playoffSchedule} = schedule
    const all = [...regularSeasonSchedule, ...(playoffSchedule ?? [])]
    // The last contest of a league is that of the playoffs, or of the regular season when there
    // are none.
    const isSeasonOver = status === 'active' && all.at(-1) === contest.id
    if (!isRoyaleOver && !isSeasonOver) continue
    group.status = isRoyaleOver ? 'closed' : 'seasonCompleted'
    ended.push(group)
  }
  // Opening comes last, so the loop above never meets the royales added for the next contest.
  return {questionIds, ended, next: openNext(golf)}
}
