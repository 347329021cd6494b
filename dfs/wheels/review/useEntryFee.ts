/*
 * Holds the stake twice, as a Decimal in cents and as the text of the field in dollars, and keeps
 * the two in step. The minimum comes from the store and the maximum from the caller. Choosing a
 * preset, typing, or an effect that finds a sole possible stake can set the amount.
 */
import {useSelected} from '@dfs/store'
import {selectPickEmMinEntryFee} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useConfigService} from '@dfs/useCases/useService'
import Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useState} from 'react'
import {
  DEFAULT_FEES,
  type FeeLimit,
  feePresets,
  inDollars,
  onlyFee,
  typeFee,
} from './entryFee'

/** What the player stakes: one of the presets or an amount of their own. */
export function useEntryFee({
  contest,
  maxEntryFee,
}: {
  contest: ContestView
  /** In cents; 0 until it is known. */
  maxEntryFee: number
}) {
  const configService = useConfigService()
  const minEntryFee = useSelected(selectPickEmMinEntryFee, contest)
  const limits = {minEntryFee, maxEntryFee}
  const presets = feePresets(
    configService.getValue<unknown>(
      'defaults.wheels.defaultEntryFees',
      DEFAULT_FEES,
    ),
  )

  const [entryFee, setEntryFee] = useState<Decimal | null>(null)
  const [typed, setTyped] = useState('')
  const [isTyping, setIsTyping] = useState(false)
  const [isForced, setIsForced] = useState(false)
  const [isFixed, setIsFixed] = useState(false)
  const [limit, setLimit] = useState<FeeLimit>('chooseCustomAmount')

  // Writes the amount and its text together, so that the field opens with the chosen preset.
  const set = (fee: Decimal) => {
    setEntryFee(fee)
    setTyped(inDollars(fee))
  }

  // An amount already present is kept. As an effect event it reads the latest presets and amount,
  // though the effect below runs just when a limit changes.
  const chooseOnlyFee = useEffectEvent(() => {
    const only = entryFee ? undefined : onlyFee(presets, limits)
    if (!only) return
    set(only.fee)
    if (only.isFixed) {
      setIsFixed(true)
    } else {
      setIsTyping(true)
      setIsForced(true)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: for other limits
  useEffect(() => chooseOnlyFee(), [minEntryFee, maxEntryFee])

  return {
    ...limits,
    presets: presets.filter(preset => preset <= maxEntryFee),
    entryFee,
    isOwnAmount: !!entryFee && !presets.some(preset => entryFee.eq(preset)),
    typed,
    isTyping,
    isForced,
    isFixed,
    limit,
    choose(preset: number) {
      set(new Decimal(preset))
      setIsTyping(false)
    },
    type(text: string) {
      // Refused text gives no result, and then both the text and the amount stay as they were.
      const next = typeFee(text, limits)
      if (!next) return
      setTyped(next.text)
      setEntryFee(next.fee)
      if (next.limit) setLimit(next.limit)
    },
    startTyping: () => setIsTyping(true),
    stopTyping: () => setIsTyping(false),
  }
}

export type EntryFee = ReturnType<typeof useEntryFee>
