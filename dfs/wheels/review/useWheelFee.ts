/*
 * Fits the shared stake hook to wheels by adding presets, the case of a sole possible stake, and
 * whether the player is typing. The amount stays in the shared hook, and isFixed and isForced are
 * worked out anew on each render, so they follow the limits.
 */
import {type FeeLimit, useEntryFee} from '@dfs/contests/useEntryFee'
import {useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmMinEntryFee,
} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useConfigService} from '@dfs/useCases/useService'
import {useEffect, useEffectEvent, useState} from 'react'
import {DEFAULT_FEES, feePresets, onlyFee} from './entryFee'

/** What the player stakes: one of the presets or an amount of their own. */
export function useWheelFee(contest: ContestView, limit: FeeLimit) {
  const configService = useConfigService()
  const ownMinimum = useSelected(selectPickEmMinEntryFee, contest)
  // The contest's own minimum steps in only when the prize properties leave theirs undefined.
  const {minEntryFee = ownMinimum} = useSelected(
    selectMultiLinePrizeProperties,
    contest,
  )
  const {maxEntryFee} = limit
  const presets = feePresets(
    configService.getValue<unknown>(
      'defaults.wheels.defaultEntryFees',
      DEFAULT_FEES,
    ),
  )
  const fee = useEntryFee({contest, minEntryFee, ...limit})
  const {entryFee} = fee
  const [isTyping, setIsTyping] = useState(false)
  // Presets 100 and 500 with limits of 1 to 300 give a fee of 300 and isForced; limits of 100 to
  // 100 give isFixed.
  const only = onlyFee(presets, {minEntryFee, maxEntryFee})
  const isFixed = !!only?.isFixed
  const isForced = !!only && !isFixed

  const chooseOnlyFee = useEffectEvent(() => {
    if (only && !entryFee) fee.choose(only.fee, 'max')
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: for other limits
  useEffect(() => chooseOnlyFee(), [minEntryFee, maxEntryFee])

  return {
    ...fee,
    presets: presets.filter(preset => preset <= maxEntryFee),
    isOwnAmount: !!entryFee && !presets.some(preset => entryFee.eq(preset)),
    isFixed,
    /** Typing is all that is left. */
    isForced,
    isTyping: isTyping || isForced,
    startTyping: () => setIsTyping(true),
    // While isForced holds, the returned isTyping stays true even after this.
    stopTyping() {
      fee.keepWithinLimits()
      setIsTyping(false)
    },
  }
}

export type WheelFee = ReturnType<typeof useWheelFee>
