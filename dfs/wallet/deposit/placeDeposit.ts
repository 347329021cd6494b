import {PaymentMethod} from '@dfs/enums/payments'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {start} from '@platform/async/start'
import {clock} from '@platform/clock'
import {wasRefused} from '@platform/http/refusals'
import {followMoney} from '../followMoney'
import {
  type DepositUnderWay,
  isRecent,
  type SentDeposit,
  sentDeposits,
} from './sentDeposits'
import {type SettledDeposit, settleDeposit} from './settleDeposit'

/** The server's, to a charge or a capture. */
type Answer = {_id?: string; error: Error | null}

/** What was surely sent, as far as "progress" tells. */
async function settleSent(
  {sent, ...deposit}: DepositUnderWay,
  progress: Partial<SentDeposit>,
  pauses: readonly number[],
  refusal?: Error,
): Promise<SettledDeposit | undefined> {
  await sentDeposits.note(deposit, progress)
  const settled = await settleDeposit(
    {...deposit, sent: {...sent, ...progress}},
    {pauses, refusal, isPress: true},
  )
  if (settled && !settled.isOver) start(followMoney({isFirstLookOver: true}))
  return settled
}

/** Nothing for a player who has gone; the next sign-in tells. */
export async function placeDeposit(
  sent: SentDeposit,
  send: () => Promise<Answer | undefined>,
  /** In milliseconds, before each look whether the money has come. */
  pauses: readonly number[],
): Promise<SettledDeposit | undefined> {
  const isSamePlayer = rememberPlayer()
  const deposit = await sentDeposits.open(sent)
  if (!deposit) return
  // Another window may have begun one at the same moment: nobody could tell them apart.
  const [first = deposit] = (await sentDeposits.list()).filter(isRecent)
  if (first.id !== deposit.id || !isSamePlayer()) {
    await sentDeposits.close(deposit)
    return isSamePlayer() ? unknown(deposit, ['unknown']) : undefined
  }
  return sentDeposits.alone(deposit.id, async () => {
    const answer = await send()
    const error = answer?.error
    return error && wasRefused(error)
      ? settleSent(deposit, {isRefused: true}, pauses, error)
      : settleSent(deposit, {transactionId: answer?._id}, pauses)
  })
}

/** To be awaited before a provider's page opens: whoever pays there may never come back from it. */
export const openPage = (
  deposit: Pick<SentDeposit, 'amount' | 'others'>,
): Promise<DepositUnderWay | undefined> =>
  sentDeposits.open({
    ...deposit,
    method: PaymentMethod.MONEYLINE,
    // Who leaves the page unpaid knows it: only money is news of it.
    told: 'undone',
  })

/** The provider's page has said that the player has paid. */
export async function followPaid(
  page: DepositUnderWay,
  /** Without it nobody can ask what became of the payment. */
  paymentId: string | undefined,
  pauses: readonly number[],
): Promise<SettledDeposit | undefined> {
  const progress = {paymentId, paidAt: clock.now(), told: undefined}
  const settled = await sentDeposits.inTurn(page, deposit =>
    settleSent(deposit, progress, pauses),
  )
  if (getUserId() !== page.userId) return
  // Another window may have found the money and told of it.
  return settled ?? unknown(page, [])
}

const unknown = (
  deposit: DepositUnderWay,
  news: SettledDeposit['news'],
): SettledDeposit => ({
  ...{is: 'unknown', isOver: false, isBalanceNew: false},
  ...{deposit, news},
})
