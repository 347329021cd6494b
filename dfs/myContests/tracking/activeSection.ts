import {TrackingTabEnum} from '@dfs/enums/entries'

const {MY_ENTRIES, SWEATS, RECENT_WINS} = TrackingTabEnum

/** How near the top a section comes before its tab lights up. */
const NEAR_TOP = 25

/** Where the sections after the first one begin. */
export type SectionTops = {sweats: number; recentWins: number}

export function activeSection(
  offset: number,
  {sweats, recentWins}: SectionTops,
): TrackingTabEnum {
  if (offset < sweats - NEAR_TOP) return MY_ENTRIES
  if (offset < recentWins - NEAR_TOP) return SWEATS
  return RECENT_WINS
}

export function topOf(
  section: TrackingTabEnum,
  {sweats, recentWins}: SectionTops,
): number {
  if (section === SWEATS) return sweats
  return section === RECENT_WINS ? recentWins : 0
}
