import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getContestKey} from '@dfs/contests/contestKey'
import {getModalId} from '@dfs/navigation/modalId'
import {openModalV2} from '@dfs/navigation/modals'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {start} from '@platform/async/start'
import {Navigation, useIsInSight} from '@platform/navigation'
import {keep, recall} from '@platform/visit'
import {useEffect, useEffectEvent, useRef} from 'react'

/** Opens the review, and by itself as soon as no further pick fits in. */
export function useOpenReview(
  contest: ContestView,
  {isWheel, legs, maxLegs}: {isWheel: boolean; legs: number; maxLegs: number},
): () => void {
  const screen = isWheel
    ? NAVIGATION_SCREENS.WHEELS.REVIEW_ENTRY
    : NAVIGATION_SCREENS.MULTI_LINE.REVIEW_ENTRY
  const isInSight = useIsInSight()
  const isDue = useRef(false)

  const open = () =>
    start(async () => {
      await Navigation.dismissAllOverlays()
      openModalV2({screen, props: {...contest}})
    })

  const bar = `picks bar of ${getContestKey(contest)}`
  useEffect(() => {
    // A reload opens nothing: the player may have closed the review before.
    isDue.current = legs >= maxLegs && !recall(bar)
    return keep(bar, () => true)
  }, [bar, legs, maxLegs])

  const openWhenDue = useEffectEvent(() => {
    if (!isDue.current) return
    // A player who changes the entry in the review has it before them.
    const isOpen = Navigation.isOpen(getModalId(screen))
    if (!isInSight && !isOpen) return
    isDue.current = false
    if (!isOpen) open()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: one that came due out of sight waits
  useEffect(() => openWhenDue(), [legs, maxLegs, isInSight])

  return open
}
