import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import isEqual from 'fast-deep-equal'
import {useState} from 'react'
import {keptTab, leagueTabs} from './leagueTabs'

/** Which league is on show, kept while the contest's leagues change around it. */
export function useLeagueTabs(
  sections: readonly LeagueSection[],
  /** Where to begin; the first tab when there is no such league. */
  begin: {league?: string; periodClassifier?: string},
) {
  const tabs = leagueTabs(sections)
  const [known, setKnown] = useState(() => ({
    tabs,
    activeTab: keptTab(tabs, begin),
    /** Pages of other tabs are other pages. */
    generation: 0,
  }))
  let current = known
  if (!isEqual(tabs, known.tabs)) {
    current = {
      tabs,
      activeTab: keptTab(tabs, known.tabs[known.activeTab]),
      generation: known.generation + 1,
    }
    setKnown(current)
  }
  return {
    ...current,
    setActiveTab: (activeTab: number) =>
      setKnown(before => ({...before, activeTab})),
  }
}
