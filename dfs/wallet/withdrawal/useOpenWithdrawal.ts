import {wasRefused} from '@dfs/errors/wasRefused'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {useMemo} from 'react'

/** The request that waits at the server for its player. It takes no other beside it. */
let open: {id: string; isOwn: () => boolean} | undefined
let last: Promise<unknown> = Promise.resolve()

export function keepOpen(id: string): void {
  open = {id, isOwn: rememberPlayer()}
}

/** From here on its money may leave, so nobody may call it off any more. */
export function letGo(): void {
  open = undefined
}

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
      if (!open?.isOwn()) return
      const {error} = await cancelWithdrawal(open.id)
      // The server no longer holds what it refuses to call off.
      if (error && !wasRefused(error)) return error
      open = undefined
    }
    return {
      /** For what its player has left. Without an answer, the next creation tries again. */
      callOff: () => inTurn(callOff),
      create: (wanted: Parameters<typeof withdrawalCreate>[0]) =>
        inTurn(async () => {
          const error = await callOff()
          if (error) return {error}
          const request = await withdrawalCreate(wanted)
          if (!request.error) keepOpen(request._id)
          return request
        }),
    }
  }, [withdrawalCreate, cancelWithdrawal])
}
