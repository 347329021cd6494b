import {getUserId} from '@dfs/services/signedInUser'
import {useAppDispatch} from '@dfs/store'
import {setUserBalance} from '@dfs/store/slices/user'
import {makeCurrentRead} from '../currentRead'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

const readNewest = makeCurrentRead(getUserId)

export function useFetchWalletBalance() {
  const clientBackendService = useClientBackendService()
  const dispatch = useAppDispatch()

  const [fetchWalletBalance, isLoading] = useAsyncCallback(async () => {
    await readNewest(
      () => clientBackendService.getUserBalance({userId: getUserId() ?? ''}),
      ({balance}) => dispatch(setUserBalance(balance)),
    )
    return {error: null}
  }, [clientBackendService, dispatch])
  return {isLoading, fetchWalletBalance}
}
