import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {
  type OpenPayments,
  type SentPayment,
  setOpenPayments,
} from '@dfs/store/slices/settings'
import {sleep} from '@platform/async/timing'
import without from 'lodash/without'

/** What the player has begun. It outlives the app, which may end before it does. */
export const openPayments = (): OpenPayments =>
  store.getState().settings.openPayments?.[getUserId() ?? ''] ?? {}

export function keepOpen(payments: OpenPayments): void {
  const userId = getUserId()
  if (userId) store.dispatch(setOpenPayments({userId, ...payments}))
}

/** When the app ends before the answer comes, `useLostPayments` tells of it later. */
export async function whileSent<Answer>(
  payment: SentPayment,
  send: () => Promise<Answer>,
): Promise<Answer> {
  const isSamePlayer = rememberPlayer()
  const sent = () => openPayments().sent ?? []
  keepOpen({sent: [...sent(), payment]})
  try {
    return await send()
  } finally {
    if (isSamePlayer()) keepOpen({sent: without(sent(), payment)})
  }
}

/** In milliseconds, before each look for what hadn't come in time. */
const LATE = [0, 3000, 10_000, 30_000, 60_000]

export async function readLate(read: () => Promise<unknown>): Promise<void> {
  const isSamePlayer = rememberPlayer()
  for (const pause of LATE) {
    await sleep(pause)
    if (!isSamePlayer()) return
    await read()
  }
}
