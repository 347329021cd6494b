import type {Amount} from '@dfs/formats/decimals'
import {useGetSquadEntryThresholds} from '@dfs/useCases/squad/useGetSquadEntryThresholds'
import {start} from '@platform/async/start'
import {useIsInSight} from '@platform/navigation'
import {useState} from 'react'
import type {MarkedThreshold} from '../thresholds'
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
  const quote = useGetSquadEntryThresholds({contestId})
  const {isLoading, error, getSquadEntryThresholds} = quote
  const {showThresholdsChangedPopUp} = useSquadPopUps()
  const isInSight = useIsInSight()
  const [shown, setShown] = useState<readonly MarkedThreshold[] | null>(
    quoted ?? null,
  )
  const [mustAccept, setMustAccept] = useState(false)
  const [areRefused, setAreRefused] = useState(false)

  const fresh = quote.thresholds
  if (fresh && !shown) setShown(fresh)
  const hasMoved =
    areRefused || (!!fresh && !!shown && thresholdsDiffer(shown, fresh))
  const areKnown = !mustAccept && !hasMoved && !isLoading

  return {
    shown,
    /** What an entry may be placed for; nothing until the player knows what it must reach now. */
    accepted: areKnown ? shown : null,
    /** One message at a time: what moves meanwhile is told when this one is accepted. */
    isDue: hasMoved && !!fresh && !isLoading && isInSight && !mustAccept,
    /** Asks the player to accept what has moved. */
    ask() {
      if (!fresh) return
      setShown(fresh)
      setAreRefused(false)
      setMustAccept(true)
      showThresholdsChangedPopUp({
        thresholds: fresh,
        contestId,
        entryFee,
        acceptEntry: () => setMustAccept(false),
      })
    },
    isLoading,
    hasFailed: !!error,
    /** After the server refused the shown ones. */
    refuse() {
      setAreRefused(true)
      start(getSquadEntryThresholds())
    },
    tryAgain: getSquadEntryThresholds,
  }
}
