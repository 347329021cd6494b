/*
 * Watches the store for a missing name or balance and keeps asking for each on its own, so a
 * failure of one doesn't hold up the other.
 */
import {useStoreSelector} from '@dfs/store'
import {
  selectIsLoadingGlobal,
  selectUserBalance,
  selectUserUsername,
} from '@dfs/store/selectors'
import {useFetchUser} from '@dfs/useCases/account/useFetchUser'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'

/** Asks again for the player's name and money, when the start didn't get them. */
export function useMissingPlayer(): void {
  const {fetchUser} = useFetchUser()
  const {fetchWalletBalance} = useFetchWalletBalance()
  useMissing(!useStoreSelector(selectUserUsername), fetchUser)
  useMissing(
    useStoreSelector(state => !selectUserBalance(state)),
    fetchWalletBalance,
  )
}

function useMissing(
  isMissing: boolean,
  ask: () => Promise<{error?: unknown} | undefined>,
): void {
  const isSignedIn = useIsSignedIn()
  const isLoading = useStoreSelector(selectIsLoadingGlobal)
  useEffect(() => {
    // Waits for the start to finish, so as not to ask for what is still on its way.
    if (!isMissing || !isSignedIn || isLoading) return
    // What `keepAsking` returns becomes the effect's cleanup. `ask` is a dependency and should
    // keep its identity, or each render would start over.
    return keepAsking(async () => {
      const answer = await ask()
      // An error in the answer is thrown, so that it counts as a failed attempt.
      if (answer?.error) throw answer.error
    })
  }, [isMissing, isSignedIn, isLoading, ask])
}
