import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import isEqual from 'fast-deep-equal'
import {useState} from 'react'
import {keptTab, leagueTabs} from './leagueTabs'

/** Which league is on show, kept while the contest's leagues change around it. */
export function useLeagueTabs(
  sections: readonly LeagueSection[] | undefined,
  /** Where to begin; the first tab when there is no such league. */
  begin: {league?: string; periodClassifier?: string},
) {
  const [known, setKnown] = useState({
    tabs: leagueTabs(),
    activeTab: 0,
    /** Pages of other tabs are other pages. */
    generation: 0,
  })
  const tabs = leagueTabs(sections)
  let current = known
  if (sections && !isEqual(tabs, known.tabs)) {
    const previous = known.tabs[known.activeTab] ?? {
      league: begin.league ?? '',
      periodClassifier: begin.periodClassifier,
    }
    current = {
      tabs,
      activeTab: keptTab(tabs, previous),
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
