import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {usePages} from '@platform/reads/usePages'
import uniqBy from 'lodash/uniqBy'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useClientBackendService} from '../useService'

/** What went into a wallet and out of it, page by page, the newest first. */
export function useTransactionHistory({
  count,
  userId,
}: {
  count: number
  /** The signed-in player unless given; others only for administrators. */
  userId?: string
}) {
  const clientBackendService = useClientBackendService()
  const isSignedIn = useIsSignedIn()
  const ownId = useStoreSelector(selectUserId)
  const player = userId || ownId

  const {pages, isLoading, error, hasMore, readMore, readNow} = usePages({
    key: isSignedIn ? ['fantasy', 'transactions', player, count] : undefined,
    ask: async page => {
      const asked = {userId: player, page, count}
      return (await clientBackendService.getTransactionHistory(asked))
        .transactionHistory
    },
    hasMore: ({_metaData}) => !!_metaData?.hasMoreResults,
  })
  return {
    transactions: uniqBy(
      pages.flatMap(({transactions = []}) => transactions),
      '_id',
    ),
    isLoading,
    error,
    hasMoreResults: hasMore,
    readMore,
    readNow,
  }
}
