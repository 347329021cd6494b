import {wasRefused} from '@dfs/errors/wasRefused'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {useMemo} from 'react'
import {keepOpen, openPayments} from '../openPayments'

let last: Promise<unknown> = Promise.resolve()

/** Waits for the acts before, also for those of a screen that its player has left. */
function inTurn<Result>(act: () => Promise<Result>): Promise<Result> {
  const turn = last.then(act, act)
  last = turn
  return turn
}

export function useOpenWithdrawal() {
  const {withdrawalCreate, cancelWithdrawal} = useWithdrawal()
  return useMemo(() => {
    const callOff = async () => {
      const {withdrawalId} = openPayments()
      if (!withdrawalId) return
      const {error} = await cancelWithdrawal(withdrawalId)
      // The server no longer holds what it refuses to call off.
      if (error && !wasRefused(error)) return error
      keepOpen({withdrawalId: undefined})
    }
    return {
      /** For what its player has left. Without an answer, the next creation tries again. */
      callOff: () => inTurn(callOff),
      create: (wanted: Parameters<typeof withdrawalCreate>[0]) =>
        inTurn(async () => {
          const error = await callOff()
          if (error) return {error}
          const request = await withdrawalCreate(wanted)
          if (!request.error) keepOpen({withdrawalId: request._id})
          return request
        }),
    }
  }, [withdrawalCreate, cancelWithdrawal])
}
