import {type GolfThunk, useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {reloadLeagueCards, reloadTrifectaCards} from './cardReloads'
import {refreshExpiredSession} from './refreshExpiredSession'

/** An action that stays the same from draw to draw. */
export function useReload(load: () => GolfThunk): () => void {
  const dispatch = useGolfDispatch()
  return useCallback(() => {
    start(refreshExpiredSession)
    start(dispatch(load()))
  }, [dispatch, load])
}

export const useFetchTrifecta = () => useReload(reloadTrifectaCards)
export const useFetchLeagues = () => useReload(reloadLeagueCards)
