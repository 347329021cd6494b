import {LEAGUES} from '../../fantasy/season/leagues'

export type Tournament = {
  name: string
  isMajor?: boolean
  isFeatured?: boolean
  /** Leagues end with these. */
  isPlayoff?: boolean
}

/** One a week; those before `CURRENT` are over. */
export const TOURNAMENTS: Tournament[] = [
  {name: 'Dune Classic'},
  {name: 'Cedar Run Invitational'},
  {name: 'Lakeside Open', isFeatured: true},
  {name: 'Old Mill Championship'},
  {name: 'Red Canyon Trophy', isMajor: true, isFeatured: true},
  // The fantasy games play it in the same week.
  {name: LEAGUES.pga?.tournament ?? 'Harbor Links Open', isFeatured: true},
  {name: 'Pine Barrens Classic'},
  {name: 'Coastal Highlands Invitational Championship', isFeatured: true},
  {name: 'Grand Meadow Open', isMajor: true, isFeatured: true},
  {name: 'Silver Creek Cup'},
  {name: 'Ridgeline Playoff', isPlayoff: true, isFeatured: true},
  {name: 'Season Final', isPlayoff: true, isFeatured: true},
]

export const CURRENT = 5
export const ROUNDS = 4

export const HOUR = 60 * 60 * 1000
export const DAY = 24 * HOUR

/**
 * When the rounds of a tournament start. The current one is between its first
 * and its second round, with the rest of the day left to bet.
 */
export function roundStarts(now: Date, index: number): Date[] {
  const hour = Math.floor(now.getTime() / HOUR) * HOUR
  const first = hour - 8 * HOUR + (index - CURRENT) * 7 * DAY
  return Array.from({length: ROUNDS}, (_, day) => new Date(first + day * DAY))
}
