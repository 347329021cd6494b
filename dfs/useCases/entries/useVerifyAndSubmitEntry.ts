import {formatThresholds, type Threshold} from '@dfs/contests/submission'
import {findEarlier} from '@dfs/entries/findEarlier'
import {type NewEntry, sendEntry} from '@dfs/entries/sendEntry'
import type {FantasySelections} from '@dfs/entries/sentEntries'
import type {SubmitEntryResult} from '@dfs/entries/settleEntry'
import {askForAnotherEntry} from '@dfs/entries/tellEntry'
import {type ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {offlineError} from '@dfs/errors/offlineError'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {type Attempt, makeAttempts} from '@dfs/services/makeAttempts'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useLeaving} from '@platform/navigation'
import type Decimal from 'decimal.js'
import isEmpty from 'lodash/isEmpty'
import {useEffect, useRef} from 'react'
import {useXpoint} from '../geolocation/useXpoint'
import {useVerification} from '../verification/useVerification'
import {useCheckSufficientFunds} from '../wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'

export type PaidEntry = {
  contestId: string
  contestType: ContestTypes
  contestRenderType: ContestRenderTypes
  selections?: FantasySelections
  /** In cents. */
  entryFee?: Decimal | null
  prizeType?: PickEmPrizeTypes
  /** What a squad was quoted. */
  thresholds?: readonly Threshold[] | null
  /** What multi-line picks were quoted, unchanged. */
  prizesPerGroup?: PrizesPerGroup
}

type Placed<Success> = Extract<SubmitEntryResult, {success: Success}> & {
  /** It is about an earlier press whose answer got lost; this one has placed nothing. */
  isEarlier: boolean
}

export type EntryOutcomes = {
  onInsufficientFunds?: (answer: {sufficientFunds: boolean}) => unknown
  onError?: (result: {error: Error | null}) => unknown
  onPending?: (result: Placed<false>) => unknown
  onSuccess?: (result: Placed<true>) => unknown
}

const beginEntry = makeAttempts()

const goOn = (next: () => Promise<void>) => next()

/** What a press sends; nothing while a part of it is missing. */
function entryOf({
  contestId,
  contestType,
  contestRenderType,
  selections,
  entryFee,
  prizeType = PickEmPrizeTypes.default,
  thresholds,
  prizesPerGroup,
}: PaidEntry): Omit<NewEntry, 'xpointToken'> | undefined {
  if (!selections || !entryFee) return
  const contest = {contestId, contestType, contestRenderType}
  const entry = {...contest, selections, entryFee, prizeType}
  switch (contestType) {
    case ContestTypes.squad:
      if (!thresholds) return
      return {...entry, thresholds: formatThresholds(thresholds)}
    case ContestTypes.multiLine:
      if (!prizesPerGroup) return
      return {...entry, prizesPerGroup}
    default:
      // A new type may have terms of its own, which go along.
      contestType satisfies 'evergreen' | 'pickEm' | 'progressiveElimination'
      return entry
  }
}

type Entry = NonNullable<ReturnType<typeof entryOf>>

/**
 * The whole way of a paid entry from one press: enough money, a known player, an
 * allowed place, then the entry itself.
 */
export function useVerifyAndSubmitEntry(options: PaidEntry & EntryOutcomes) {
  const {checkSufficientFunds} = useCheckSufficientFunds()
  const {verification} = useVerification({onSuccess: goOn})
  const {xpointCheck} = useXpoint()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {isBusy, run} = useOneAtATime()

  // Nothing is paid for a player who has gone back before the entry was sent, nor for picks that
  // are gone by then: a lost press may turn out to have entered them.
  const attempt = useRef<Attempt>(undefined)
  const hasPicks = !isEmpty(options.selections)
  const giveUp = () => void attempt.current?.giveUp()
  // biome-ignore lint/correctness/useExhaustiveDependencies: as soon as they go
  useEffect(() => giveUp, [hasPicks])
  useLeaving(giveUp)

  /** Ends when the player sees what came of it, which may take longer than anybody waits for. */
  const telling = useRef<Promise<void>>(undefined)
  const tell = (result: SubmitEntryResult, {isEarlier = false} = {}) => {
    const show = async () => {
      switch (result.is) {
        case 'undone':
          return options.onError?.({error: result.error})
        case 'done':
          return options.onSuccess?.({...result, isEarlier})
        case 'pending':
        case 'unknown':
          return options.onPending?.({...result, isEarlier})
      }
    }
    telling.current = show().then(
      () => {},
      failure => void handleNetworkError(failure),
    )
    return telling.current
  }
  const fail = (error: Error) => tell({is: 'undone', error})
  const place = async <Result>(own: Attempt, work: () => Promise<Result>) => {
    const result = await own.place(work)
    await telling.current
    return result
  }

  async function locateAndPlace(own: Attempt, entry: Entry): Promise<void> {
    if (!own.isWanted()) return
    const check = await xpointCheck()
    if (check.outcome !== 'allowed') return
    const xpointToken = check.xpointResult.jwt ?? ''
    await place(own, () => sendEntry({...entry, xpointToken}, tell))
  }

  async function checkAndPlace(own: Attempt, entry: Entry): Promise<void> {
    const funds = await checkSufficientFunds({
      amount: entry.entryFee,
      includeBonusFunds: true,
    })
    if (!own.isWanted()) return
    if (funds.error) return fail(funds.error)
    if (!funds.sufficientFunds) {
      // The known balance may be older, and a deposit is to bring just what is missing.
      start(fetchWalletBalance())
      start(() => options.onInsufficientFunds?.(funds))
      return
    }

    // The screen that asks who the player is may go on long after this press ended.
    let isSamePress = true
    await verification(() =>
      isSamePress
        ? locateAndPlace(own, entry)
        : run(() => locateAndPlace(own, entry)),
    )
    isSamePress = false
  }

  const verifyAndSubmitEntry = () =>
    run(async () => {
      const entry = entryOf(options)
      if (!entry) return
      const own = beginEntry()
      if (!own) {
        return fail(
          new NetworkingError({
            message: 'Another entry is being placed.',
            errorCode: 'localErrors.entryUnderWay',
          }),
        )
      }
      attempt.current = own
      const offline = await offlineError()
      if (offline) return fail(offline)

      const earlier = await place(own, () =>
        findEarlier(entry, result => tell(result, {isEarlier: true})),
      )
      if (earlier === 'unknown' && own.isWanted()) {
        askForAnotherEntry(() => run(() => checkAndPlace(own, entry)))
      } else if (earlier === 'none') return checkAndPlace(own, entry)
    })

  return {verifyAndSubmitEntry, isLoading: isBusy}
}
