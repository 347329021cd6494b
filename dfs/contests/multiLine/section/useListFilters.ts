import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import {useCallback, useMemo, useState} from 'react'
import {gamesStillThere} from './sectionRows'

/** What a player has searched for and which games they have chosen, as the list's header takes them. */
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

  return {
    /** All of it as one text. */
    choice: [searchTerm, ...selectedFilters].join(),
    searchTerm,
    setSearchTerm,
    selectedFilters,
    setFilter,
    clearFilters,
    disableGames,
    setDisableGames,
  }
}
