/*
 * Offers the shared balance read as a callback with its loading state.
 */
import {balanceRead} from '@dfs/wallet/readBalance'
import {useFetch} from '../useFetch'

export function useFetchWalletBalance() {
  const [fetchWalletBalance, isLoading] = useFetch(balanceRead)
  return {isLoading, fetchWalletBalance}
}
