import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import {useCallback, useDeferredValue, useMemo, useState} from 'react'
import {gamesStillThere} from './sectionRows'

/** What a player has searched for and which games they have chosen. */
export function useListFilters(
  gameFilters: LeagueSection['gameFilters'],
  {isSingle = false} = {},
) {
  const [searchTerm, setSearchTerm] = useState('')
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set())
  const [disableGames, setDisableGames] = useState(false)

  const selectedFilters = useMemo(
    () => gamesStillThere(chosen, gameFilters, isSingle ? 1 : undefined),
    [chosen, gameFilters, isSingle],
  )
  const setFilter = useCallback(
    (gameId: string) =>
      setChosen(before => {
        if (isSingle) return new Set([gameId])
        const next = new Set(before)
        if (!next.delete(gameId)) next.add(gameId)
        return next
      }),
    [isSingle],
  )
  const clearFilters = useCallback(() => setChosen(new Set()), [])
  const chosenBy = useMemo(
    () => ({games: selectedFilters, searchTerm}),
    [selectedFilters, searchTerm],
  )
  const shown = useDeferredValue(chosenBy)

  return {
    /** What the rows are chosen by: a letter is drawn first, and its rows after it. */
    shown,
    /** The same as one text. */
    choice: [shown.searchTerm, ...shown.games].join(),
    header: {
      searchTerm,
      setSearchTerm,
      selectedFilters,
      setFilter,
      clearFilters,
      disableGames,
      setDisableGames,
    },
  }
}

/** For what stands over the list and narrows it. */
export type ListFilters = ReturnType<typeof useListFilters>['header']
