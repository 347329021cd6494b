/*
 * Loads recent wins and recent spins side by side and repeats that for as long as the component
 * using the hook is mounted. The store's time of last update drives the loop: an effect rests
 * while that time is fresh enough, then fetches, and the fetch stamps a new time. Callers also get
 * the fetch itself, to run it by hand.
 */
import {untilRefresh} from '@dfs/community/untilRefresh'
import {answered} from '@dfs/errors/answered'
import {pollingPause} from '@dfs/services/pollingPauses'
import {store, useStoreSelector} from '@dfs/store'
import {selectLastUpdatedCommunity} from '@dfs/store/selectors'
import {setLastUpdated} from '@dfs/store/slices/community'
import {start} from '@platform/async/start'
import {nextChance} from '@platform/async/untilAnswered'
import {readNow} from '@platform/reads'
import {useCallback, useEffect} from 'react'
import {useConfigService} from '../useService'
import {useFetchRecentSpins} from './useFetchRecentSpins'
import {useFetchRecentWins} from './useFetchRecentWins'

/** Keeps what others have won fresh while its screen is there. */
export function useFetchCommunity() {
  const {fetchRecentWins, isLoading: areWinsLoading} = useFetchRecentWins()
  const {fetchRecentSpins, isLoading: areSpinsLoading} = useFetchRecentSpins()
  const lastUpdated = useStoreSelector(selectLastUpdatedCommunity)
  const pause = pollingPause(useConfigService(), 'community')

  const fetchCommunity = useCallback(async (): Promise<void> => {
    const ask = async () => {
      const results = await Promise.all([fetchRecentWins(), fetchRecentSpins()])
      // Also after a failure: what is there can be shown.
      store.dispatch(setLastUpdated())
      // The results are looked at only after the time is stamped, so nothing that happens here can
      // hold back the stamp.
      results.forEach(answered)
    }
    await readNow({key: ['fantasy', 'community'], ask})
  }, [fetchRecentWins, fetchRecentSpins])

  // A hidden tab isn't drawn again: each round has to lead to the next by itself.
  useEffect(() => {
    const leaving = new AbortController()
    start(async () => {
      while (!leaving.signal.aborted) {
        // The time is read from the store in each round, not from the render, so the loop needn't
        // restart when it changes.
        const rest = untilRefresh(
          selectLastUpdatedCommunity(store.getState()),
          pause,
        )
        if (rest > 0) await nextChance(rest, leaving.signal)
        else await fetchCommunity().catch(() => {})
      }
    })
    // Ends the loop at its next check; a fetch already under way isn't cancelled.
    return () => leaving.abort()
  }, [pause, fetchCommunity])

  return {
    fetchCommunity,
    finishedInitialLoading: !!lastUpdated,
    isLoading: areWinsLoading || areSpinsLoading,
  }
}
