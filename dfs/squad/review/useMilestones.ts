import type {Amount} from '@dfs/formats/decimals'
import {useIsInSight} from '@platform/navigation'
import {useState} from 'react'
import type {MarkedThreshold} from '../thresholds'
import {useThresholdQuote} from '../useThresholdQuote'
import {thresholdsDiffer} from './thresholdsDiffer'
import {useSquadPopUps} from './useSquadPopUps'

/**
 * The milestones that an entry is placed for. New ones take their place at once, and
 * the player has to accept them before anything is paid.
 */
export function useMilestones({
  contestId,
  quoted,
  entryFee,
}: {
  contestId: string
  /** What the player saw before the review. */
  quoted: readonly MarkedThreshold[] | null | undefined
  entryFee: Amount
}) {
  const quote = useThresholdQuote(contestId)
  const {showThresholdsChangedPopUp} = useSquadPopUps()
  const isInSight = useIsInSight()
  const [shown, setShown] = useState<readonly MarkedThreshold[] | null>(
    quoted ?? null,
  )
  const [mustAccept, setMustAccept] = useState(false)
  const [isRefreshing, setIsRefreshing] = useState(false)

  const adopt = (thresholds: readonly MarkedThreshold[]) => {
    setShown(thresholds)
    setMustAccept(true)
    showThresholdsChangedPopUp({
      thresholds,
      contestId,
      entryFee,
      acceptEntry: () => setMustAccept(false),
    })
  }

  const fresh = quote.thresholds
  if (fresh && !shown) setShown(fresh)
  const hasMoved = !!fresh && !!shown && thresholdsDiffer(shown, fresh)
  // One message at a time: what moves meanwhile is told when this one is accepted.
  const isDue = hasMoved && isInSight && !mustAccept && !isRefreshing

  /** After the server refused the shown ones. Resolves to an error when there are no new ones. */
  const refresh = async (): Promise<Error | null> => {
    setIsRefreshing(true)
    const {thresholds, error} = await quote.getSquadEntryThresholds()
    if (thresholds) adopt(thresholds)
    setIsRefreshing(false)
    return error
  }

  return {
    shown,
    isDue,
    /** Asks the player to accept what has moved. */
    ask: () => fresh && adopt(fresh),
    isLoading: quote.isLoading,
    hasFailed: quote.hasFailed,
    isRefreshing,
    /** Whether the player knows what the squad must reach now. */
    areSettled: !mustAccept && !isRefreshing && !hasMoved && !quote.isLoading,
    refresh,
    tryAgain: quote.getSquadEntryThresholds,
  }
}
