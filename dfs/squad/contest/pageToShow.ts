import {LeagueStatus} from '@dfs/enums/sports'
import type {SquadSection} from '@dfs/store/records'

/** Positions of a league and of one of its statistics. */
export type SquadPage = {leagueIndex: number; statisticIndex: number}

type Wanted = {league?: string; statistic?: string}

function findPage(
  sections: readonly SquadSection[],
  {league, statistic}: Wanted,
): SquadPage | undefined {
  if (!league || !statistic) return
  const leagueIndex = sections.findIndex(section => section.league === league)
  const statistics = sections[leagueIndex]?.statistics ?? []
  const statisticIndex = statistics.findIndex(
    known => known.statistic === statistic,
  )
  return statisticIndex < 0 ? undefined : {leagueIndex, statisticIndex}
}

/**
 * What is on view stays there, wherever the contest now has it. At first a link may
 * name the page; else it is the one of the last visit.
 */
export function pageToShow(
  sections: readonly SquadSection[],
  {onView, link, last}: {onView?: Wanted; link?: Wanted; last: SquadPage},
): SquadPage {
  const same = onView && findPage(sections, onView)
  if (same) return same

  const open = sections.map(section =>
    section.status === LeagueStatus.active ? section : {},
  )
  const linked = !onView && link && findPage(open, link)
  if (linked) return linked

  const leagueIndex = sections[last.leagueIndex] ? last.leagueIndex : 0
  const isThere = sections[leagueIndex]?.statistics?.[last.statisticIndex]
  return {leagueIndex, statisticIndex: isThere ? last.statisticIndex : 0}
}
