import {tellError} from '@dfs/errors/tellError'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'

/** Cancels a withdrawal. A player must know of one that stays open: it blocks the next. */
export function useCallOff() {
  const {cancelWithdrawal} = useWithdrawal()
  return async (withdrawalRequestId: string) => {
    const {error} = await cancelWithdrawal(withdrawalRequestId)
    if (error) tellError(error)
  }
}
