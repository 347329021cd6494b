import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {start} from '@platform/async/start'
import {useDidAppear} from '@platform/navigation'

/**
 * Reads the balance each time that the screen comes into view: money may have come while
 * nobody was looking. What the player returns to from other apps is read with all the rest.
 */
export function useFreshBalance(): void {
  const {fetchWalletBalance} = useFetchWalletBalance()
  useDidAppear(() => start(fetchWalletBalance()))
}
