import {formatThresholds, type Threshold} from '@dfs/contests/submission'
import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import {beginPaidAttempt, type PaidAttempt} from '@dfs/entries/paidAttempt'
import {type ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import type Decimal from 'decimal.js'
import {useEffect, useRef} from 'react'
import {useXpoint} from '../geolocation/useXpoint'
import {useVerification} from '../verification/useVerification'
import {useCheckSufficientFunds} from '../wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'
import {
  type FantasySelections,
  type SubmitEntryResult,
  useSubmitEntry,
} from './useSubmitEntry'

export type PaidEntry = {
  contestId: string
  contestType: ContestTypes
  contestRenderType: ContestRenderTypes
  selections?: FantasySelections | null
  /** In cents. */
  entryFee?: Decimal | null
  prizeType?: PickEmPrizeTypes
  /** What a squad was quoted. */
  thresholds?: readonly Threshold[] | null
  /** What multi-line picks were quoted, unchanged. */
  prizesPerGroup?: PrizesPerGroup | null
}

type Outcomes = {
  onInsufficientFunds?: (answer: {sufficientFunds: boolean}) => unknown
  onError?: (result: {error: Error | null}) => unknown
  onPending?: (result: SubmitEntryResult) => unknown
  onSuccess?: (result: SubmitEntryResult) => unknown
}

const goOn = (next: () => Promise<void>) => next()

/**
 * The whole way of a paid entry from one press: enough money, a known player, an
 * allowed place, then the entry itself.
 */
export function useVerifyAndSubmitEntry(options: PaidEntry & Outcomes) {
  const {checkSufficientFunds} = useCheckSufficientFunds()
  const {verification} = useVerification({onSuccess: goOn})
  const {xpointCheck} = useXpoint()
  const {submitEntry} = useSubmitEntry()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {isBusy, run} = useOneAtATime()

  // Nothing is paid for a player who has gone back before the entry was sent.
  const attempt = useRef<PaidAttempt>(undefined)
  useEffect(() => () => attempt.current?.giveUp(), [])

  async function locateAndPlace(own: PaidAttempt): Promise<void> {
    const {
      contestId,
      contestType,
      selections,
      entryFee,
      prizeType = PickEmPrizeTypes.default,
      thresholds,
      prizesPerGroup,
    } = options
    const isSquad = contestType === ContestTypes.squad
    const isMultiLine = contestType === ContestTypes.multiLine
    if (!selections || !entryFee || (isMultiLine && !prizesPerGroup)) return
    if (!own.isWanted()) return

    const place = await xpointCheck()
    if (place.outcome !== 'allowed') return
    const result = await own.place(() =>
      submitEntry({
        contestId,
        contestType,
        selections,
        entryFee,
        prizeType,
        xpointToken: place.xpointResult.jwt ?? '',
        ...(isSquad &&
          thresholds && {thresholds: formatThresholds(thresholds)}),
        ...(isMultiLine && {prizesPerGroup}),
      }),
    )
    if (result) finish(result, entryFee)
  }

  function finish(result: SubmitEntryResult, entryFee: Decimal): void {
    const {success, error} = result
    if (success === undefined) {
      start(() => options.onError?.({error}))
      return
    }
    if (success) {
      const {profile, wallet} = store.getState().user
      const currentBalance = wallet?.currentBalance ?? 0
      const setup = LibrarySetup.getInstance()
      start(() =>
        setup.onSubmitEntrySuccess({profile, currentBalance, entryFee}),
      )
      start(() => options.onSuccess?.(result))
    } else {
      start(() => options.onPending?.(result))
    }
    clearEnteredPicks(options)
    start(fetchWalletBalance())
  }

  const verifyAndSubmitEntry = () =>
    run(async () => {
      const {contestType, entryFee, thresholds} = options
      if (!entryFee) return
      if (contestType === ContestTypes.squad && !thresholds) return
      const own = beginPaidAttempt()
      if (!own) return
      attempt.current = own

      const funds = await checkSufficientFunds({
        amount: entryFee,
        includeBonusFunds: true,
      })
      if (!own.isWanted()) return
      if (funds.error) {
        start(() => options.onError?.({error: funds.error}))
        return
      }
      if (!funds.sufficientFunds) {
        start(() => options.onInsufficientFunds?.(funds))
        return
      }

      // The screen that asks who the player is may go on long after this press ended.
      let isSamePress = true
      await verification(() =>
        isSamePress ? locateAndPlace(own) : run(() => locateAndPlace(own)),
      )
      isSamePress = false
    })

  return {verifyAndSubmitEntry, isLoading: isBusy}
}
