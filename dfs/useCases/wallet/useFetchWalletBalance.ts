import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {setUserBalance} from '@dfs/store/slices/user'
import {makeReadOrder} from '@platform/async/readOrder'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

const beginRead = makeReadOrder()

export function useFetchWalletBalance() {
  const clientBackendService = useClientBackendService()
  const dispatch = useAppDispatch()
  const ownId = useStoreSelector(selectUserId)

  const [fetchWalletBalance, isLoading] = useAsyncCallback(
    useCallback(
      async (userId: string = ownId) => {
        const {land} = beginRead()
        const {balance} = await clientBackendService.getUserBalance({userId})
        if (land(userId)) dispatch(setUserBalance(balance))
        return {error: null}
      },
      [clientBackendService, dispatch, ownId],
    ),
  )
  return {isLoading, fetchWalletBalance}
}
