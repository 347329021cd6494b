import {formatThresholds, type Threshold} from '@dfs/contests/submission'
import {askForAnotherEntry} from '@dfs/entries/askForAnotherEntry'
import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import type {SubmitEntryResult} from '@dfs/entries/confirmEntry'
import type {FantasySelections} from '@dfs/entries/createEntry'
import {
  knownEntries,
  type LostEntry,
  lostEntryWith,
} from '@dfs/entries/lostEntries'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {offlineError} from '@dfs/errors/offlineError'
import {tellError} from '@dfs/errors/tellError'
import type {CreatedEntry, PrizesPerGroup} from '@dfs/services/ContestService'
import {type Attempt, makeAttempts} from '@dfs/services/makeAttempts'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {batch, store} from '@dfs/store'
import {setHasPlayed} from '@dfs/store/slices/settings'
import {whileSent} from '@dfs/wallet/openPayments'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import type Decimal from 'decimal.js'
import {useEffect, useRef} from 'react'
import {useXpoint} from '../geolocation/useXpoint'
import {useClientBackendService} from '../useService'
import {useVerification} from '../verification/useVerification'
import {useCheckSufficientFunds} from '../wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'
import {useSubmitEntry} from './useSubmitEntry'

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

type Outcome<Name> = Extract<SubmitEntryResult, {outcome: Name}>

export type EntryOutcomes = {
  onInsufficientFunds?: (answer: {sufficientFunds: boolean}) => unknown
  onError?: (result: {error: Error | null}) => unknown
  onPending?: (result: Outcome<'pending'>) => unknown
  onSuccess?: (
    result: Outcome<'accepted'> & {
      /** Of an earlier press whose answer was lost; this one has placed nothing. */
      isEarlier: boolean
    },
  ) => unknown
}

/** For what the server does late; two and a half minutes in all, as configured. */
const LATE_PAUSES = [8, 16, 32, 64]

const beginEntry = makeAttempts()

const goOn = (next: () => Promise<void>) => next()

/** What a press sends; nothing while a part of it is missing. */
function entryOf({
  contestId,
  contestType,
  selections,
  entryFee,
  prizeType = PickEmPrizeTypes.default,
  thresholds,
  prizesPerGroup,
}: PaidEntry) {
  if (!selections || !entryFee) return
  const entry = {contestId, contestType, selections, entryFee, prizeType}
  switch (contestType) {
    case ContestTypes.squad:
      return thresholds && {...entry, thresholds: formatThresholds(thresholds)}
    case ContestTypes.multiLine:
      return prizesPerGroup && {...entry, prizesPerGroup}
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
  const clientBackendService = useClientBackendService()
  const {checkSufficientFunds} = useCheckSufficientFunds()
  const {verification} = useVerification({onSuccess: goOn})
  const {xpointCheck} = useXpoint()
  const {submitEntry, findLostEntry, awaitDecision} = useSubmitEntry()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {isBusy, run} = useOneAtATime()

  // Nothing is paid for a player who has gone back before the entry was sent.
  const attempt = useRef<Attempt>(undefined)
  useEffect(() => () => void attempt.current?.giveUp(), [])

  const fail = (error: Error) => start(() => options.onError?.({error}))

  function finish(
    result: SubmitEntryResult,
    {entryFee, isEarlier = false}: {entryFee: Decimal; isEarlier?: boolean},
  ): void {
    switch (result.outcome) {
      case 'refused':
        fail(result.error)
        return
      case 'accepted': {
        const {profile, wallet} = store.getState().user
        const currentBalance = wallet?.currentBalance ?? 0
        const setup = LibrarySetup.getInstance()
        start(() =>
          setup.onSubmitEntrySuccess({profile, currentBalance, entryFee}),
        )
        start(() => options.onSuccess?.({...result, isEarlier}))
        break
      }
      case 'pending':
        start(() => options.onPending?.(result))
        if (result.entry) start(followPending(result.entry))
    }
    start(fetchWalletBalance())
    // As long as nobody knows whether it was placed, the player may want to do it again.
    if (!result.entry) return
    batch(() => {
      store.dispatch(setHasPlayed())
      // The wheel keeps its picks for the next spin.
      if (options.contestRenderType !== ContestRenderTypes.wheels) {
        clearEnteredPicks(options)
      }
    })
  }

  /** The entry lists show an entry only once it is accepted; a refusal returns its fee. */
  async function followPending(entry: CreatedEntry): Promise<void> {
    const isSamePlayer = rememberPlayer()
    const result = await awaitDecision(entry, [2, 4, ...LATE_PAUSES])
    if (result.outcome !== 'refused' || !isSamePlayer()) return
    tellError(result.error)
    start(fetchWalletBalance())
  }

  async function locateAndPlace(own: Attempt, entry: Entry): Promise<void> {
    if (!own.isWanted()) return
    const [place, known] = await Promise.all([
      xpointCheck(),
      knownEntries(clientBackendService),
    ])
    if (place.outcome !== 'allowed') return
    const xpointToken = place.xpointResult.jwt ?? ''
    const result = await own.place(() =>
      whileSent('entry', () => submitEntry({...entry, xpointToken, known})),
    )
    if (result) finish(result, entry)
    const lost = lostEntryWith(entry)
    if (lost) start(find(lost, LATE_PAUSES))
  }

  /** Tells of a lost entry once it is there. Resolves to whether it is. */
  async function find(
    lost: LostEntry,
    pauses: readonly number[],
  ): Promise<boolean> {
    const found = await findLostEntry(lost, pauses)
    const isThere = !!found.entry || found.outcome === 'refused'
    if (isThere && lost.isSamePlayer()) {
      finish(found, {entryFee: lost.sent.entryFee, isEarlier: true})
    }
    return isThere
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

      const lost = lostEntryWith(entry)
      if (!lost) return checkAndPlace(own, entry)
      const isThere = await own.place(() => find(lost, [0]))
      if (isThere || !own.isWanted()) return
      askForAnotherEntry(() => run(() => checkAndPlace(own, entry)))
    })

  return {verifyAndSubmitEntry, isLoading: isBusy}
}
