import type {Contest} from './contests/contest'
import type {Trifecta} from './home/trifecta'
import type {Group} from './leagues/group'
import type {Golfer} from './season/golfers'
import type {Entry} from './wagers/entry'

/**
 * The free golf game. Only what somebody did is kept: balances, places,
 * records and standings follow from the wagers each time they are asked for.
 */
export type GolfWorld = {
  golfers: Map<string, Golfer>
  contests: Map<string, Contest>
  trifectas: Map<string, Trifecta>
  groups: Map<string, Group>
  entries: Map<string, Entry>
  /** How often each advertisement was seen, by placement. */
  impressions: Record<string, number>
  /** Whether a bet is followed by the question for a rating. */
  asksForRating: boolean
  made: number
}

export function nextId(golf: GolfWorld, kind: string): string {
  golf.made += 1
  return `${kind}-${golf.made}`
}

/** The leagues of a player, and the running royales entered. */
export function groupIdsOf(golf: GolfWorld, userId: string): string[] {
  const leagues = [...golf.groups.values()].filter(({members}) =>
    members.some(member => member.userId === userId),
  )
  const royales = [...golf.entries.values()].filter(
    entry => entry.userId === userId && entry.type === 'subContest',
  )
  const isRunning = (id: string) => golf.groups.get(id)?.status !== 'closed'
  return [
    ...leagues.map(({id}) => id),
    ...royales.flatMap(({groupIds}) => groupIds).filter(isRunning),
  ]
}
