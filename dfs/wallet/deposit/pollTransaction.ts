import {PaymentTransactionStatuses} from '@dfs/enums/payments'

export type DepositOutcome = 'completed' | 'pending' | 'left' | {error: unknown}

const wait = (ms: number, signal: AbortSignal) =>
  new Promise<void>(resolve => {
    const end = () => {
      clearTimeout(timer)
      signal.removeEventListener('abort', end)
      resolve()
    }
    const timer = setTimeout(end, ms)
    signal.addEventListener('abort', end)
  })

/**
 * Asks for a deposit after each delay until it has come. A failed one counts as pending
 * too: only support can tell what became of the money.
 */
export async function pollTransaction({
  delays,
  read,
  signal,
}: {
  /** Milliseconds. */
  delays: readonly number[]
  read: () => Promise<{error: unknown; status?: string}>
  /** Ends when the player leaves. */
  signal: AbortSignal
}): Promise<DepositOutcome> {
  for (const delay of delays) {
    if (!signal.aborted) await wait(delay, signal)
    if (signal.aborted) return 'left'
    const {error, status} = await read()
    if (signal.aborted) return 'left'
    if (error) return {error}
    if (status === PaymentTransactionStatuses.completed) return 'completed'
  }
  return signal.aborted ? 'left' : 'pending'
}
