import type {EntryFeeInputHandle} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {
  type AtLimit,
  atLimit,
  type Fee,
} from '@dfs/components/EntryFeeInput/typedFee'
import {useAppDispatch, useSelected} from '@dfs/store'
import {selectEntryFee} from '@dfs/store/selectors/picks'
import {setEntryFee} from '@dfs/store/slices/entryFees'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {keyboard} from '@platform/keyboard'
import Decimal from 'decimal.js'
import {useMemo, useRef, useState} from 'react'

/** So long a changed amount has to be seen before a press may pay it. */
const SEEN_AFTER_MS = 500

/** What the player means to stake on their picks, in cents, within what they may. */
export function useEntryFee({
  contest,
  minEntryFee = 1,
  maxEntryFee,
  hasNothingLeft,
}: {
  contest: ContestView
  minEntryFee?: number
  /** 0 while it isn't known. */
  maxEntryFee: number
  /** The player has staked all that is allowed on these picks. */
  hasNothingLeft: boolean
}) {
  const dispatch = useAppDispatch()
  const cents = useSelected(selectEntryFee, contest)
  const entryFee = useMemo(
    () => (cents === undefined ? null : new Decimal(cents)),
    [cents],
  )
  const field = useRef<EntryFeeInputHandle>(null)
  const [lastLimit, setLastLimit] = useState<AtLimit['limit']>()
  const limitedAt = useRef(Number.NEGATIVE_INFINITY)

  const set = (fee: Fee, limit?: AtLimit['limit']) => {
    dispatch(setEntryFee({...contest, entryFee: fee?.toNumber()}))
    if (!limit) return
    setLastLimit(limit)
    limitedAt.current = performance.now()
  }
  /** Puts a limit in the place of a fee beyond it. */
  const keepWithinLimits = () => {
    const cut = atLimit(entryFee, {min: minEntryFee, max: maxEntryFee})
    if (!cut) return
    set(cut.fee, cut.limit)
    field.current?.updateEntryFeeRaw(cut.text)
  }

  const isUsedUp =
    hasNothingLeft || (maxEntryFee > 0 && maxEntryFee < minEntryFee)
  return {
    minEntryFee,
    maxEntryFee,
    entryFee,
    /** Not even the least fee is allowed any more. */
    isUsedUp,
    mayBePaid: !!entryFee?.gt(0) && !isUsedUp,
    /** The limit that last took the place of a fee. */
    lastLimit,
    isAboveMax: !!entryFee && maxEntryFee > 0 && entryFee.gt(maxEntryFee),
    /** The field in which a fee is typed, while there is one. */
    field,
    /** For what is typed. */
    set,
    choose(fee: Decimal.Value) {
      const chosen = new Decimal(fee)
      set(chosen)
      field.current?.updateEntryFeeRaw(chosen.div(100).toFixed())
    },
    keepWithinLimits,
    /**
     * The press that leaves the field may change the amount, and then pays nothing: only
     * what the player has seen is paid.
     */
    pay(place: () => void) {
      keyboard.dismiss()
      keepWithinLimits()
      if (performance.now() - limitedAt.current > SEEN_AFTER_MS) place()
    },
  }
}
