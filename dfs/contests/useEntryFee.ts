import type {EntryFeeInputHandle} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {
  type AtLimit,
  atLimit,
  dollars,
  type Fee,
} from '@dfs/components/EntryFeeInput/typedFee'
import {useAppDispatch, useSelected} from '@dfs/store'
import {selectEntryFee} from '@dfs/store/selectors/picks'
import {setEntryFee} from '@dfs/store/slices/entryFees'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {keyboard} from '@platform/keyboard'
import Decimal from 'decimal.js'
import {useMemo, useRef, useState} from 'react'

/** The most that the player may stake on their picks. */
export type FeeLimit = {
  /** In cents; 0 while none is known. */
  maxEntryFee: number
  /** The player has staked all that is allowed on these picks. */
  hasNothingLeft: boolean
  /** Until it has come, the maximum is that of other picks. */
  isLoading: boolean
}

/** What the player means to stake on their picks, in cents, within what they may. */
export function useEntryFee({
  contest,
  minEntryFee = 1,
  maxEntryFee,
  hasNothingLeft,
  isLoading,
}: FeeLimit & {contest: ContestView; minEntryFee?: number}) {
  const dispatch = useAppDispatch()
  const cents = useSelected(selectEntryFee, contest)
  const entryFee = useMemo(
    () => (cents === undefined ? null : new Decimal(cents)),
    [cents],
  )
  const field = useRef<EntryFeeInputHandle>(null)
  const [cuts, setCuts] = useState<{count: number; limit?: AtLimit['limit']}>({
    count: 0,
  })
  const [isCut, setIsCut] = useState(false)

  const set = (fee: Fee, limit?: AtLimit['limit']) => {
    dispatch(setEntryFee({...contest, entryFee: fee?.toNumber()}))
    setIsCut(!!limit)
    if (limit) setCuts(({count}) => ({count: count + 1, limit}))
  }
  /** What a fee is cut to, which must not be what was left for other picks. */
  const limits = {minEntryFee, maxEntryFee: isLoading ? 0 : maxEntryFee}
  /** Puts a limit in the place of a fee beyond it. Tells whether it did. */
  const keepWithinLimits = (): boolean => {
    const cut = atLimit(entryFee, {min: minEntryFee, max: limits.maxEntryFee})
    if (!cut) return false
    set(cut.fee, cut.limit)
    field.current?.updateEntryFeeRaw(cut.text)
    return true
  }

  const isUsedUp =
    hasNothingLeft || (maxEntryFee > 0 && maxEntryFee < minEntryFee)
  return {
    minEntryFee,
    maxEntryFee,
    /** For the field in which a fee is typed. */
    limits,
    entryFee,
    /** Not even the least fee is allowed any more. */
    isUsedUp,
    mayBePaid: !!entryFee?.gt(0) && !isUsedUp && !isLoading,
    /** The limit that last took the place of a fee. */
    lastLimit: cuts.limit,
    /** How often one did. Then the player hasn't chosen the fee, and has to see it first. */
    cuts: cuts.count,
    /** The fee is such a limit now. */
    isCut,
    isAboveMax:
      !!entryFee && limits.maxEntryFee > 0 && entryFee.gt(limits.maxEntryFee),
    /** The field in which a fee is typed, while there is one. */
    field,
    /** For what is typed. */
    set,
    /** With the limit, if that leaves no other choice. */
    choose(fee: Decimal.Value, limit?: AtLimit['limit']) {
      const chosen = new Decimal(fee)
      set(chosen, limit)
      field.current?.updateEntryFeeRaw(dollars(chosen))
    },
    keepWithinLimits,
    /** A press that changes the amount pays nothing: the player hasn't seen it yet. */
    pay(place: () => void) {
      keyboard.dismiss()
      if (!keepWithinLimits()) place()
    },
  }
}
