/*
 * Turns a contest's league sections into tabs and finds the tab to keep when the sections change.
 * League and period together identify a tab; its title and position do not.
 */
import type {LeagueTab as Tab} from '@dfs/components/TabBars/LeaguesTabBar'
import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'

export type LeagueTab = Tab & Pick<LeagueSection, 'league' | 'periodClassifier'>

export const leagueTabs = (sections: readonly LeagueSection[]): LeagueTab[] =>
  sections.map(({title, icon, status, periodClassifier, league}) => ({
    tabTitle: title,
    icon,
    status,
    periodClassifier,
    league,
  }))

/** The same league and period among new tabs, else the first tab. */
export function keptTab(
  tabs: readonly LeagueTab[],
  previous: {league?: string; periodClassifier?: string} | undefined,
): number {
  const index = tabs.findIndex(
    ({league, periodClassifier}) =>
      league === previous?.league &&
      periodClassifier === previous?.periodClassifier,
  )
  // findIndex gives -1 without a match, which becomes 0 here, even for an empty list.
  return Math.max(0, index)
}
