import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {usePages} from '../usePages'
import {useClientBackendService} from '../useService'

const UNREAD = {items: [] as WalletTransaction[], hasMoreResults: true}

/** What went into a wallet and out of it, page by page, the newest first. */
export function useTransactionHistory({
  page,
  count,
  userId,
}: {
  page: number
  count: number
  /** The signed-in player unless given; others only for administrators. */
  userId?: string
}) {
  const clientBackendService = useClientBackendService()
  const isSignedIn = useIsSignedIn()
  const ownId = useStoreSelector(selectUserId)
  const player = userId || ownId

  const {items, isLoading, error, hasMoreResults} = usePages<WalletTransaction>(
    {
      owner: isSignedIn ? [ownId, player, count].join() : undefined,
      page,
      atFirst: UNREAD,
      startsAnewAfterFailure: true,
      read: async number => {
        const {transactionHistory} =
          await clientBackendService.getTransactionHistory({
            userId: player,
            page: number,
            count,
          })
        return {
          items: transactionHistory.transactions ?? [],
          hasMoreResults: transactionHistory._metaData?.hasMoreResults ?? false,
        }
      },
    },
  )
  return {isLoading, transactions: items, error, hasMoreResults}
}
