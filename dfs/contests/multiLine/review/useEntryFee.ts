/*
 * Holds the stake for one contest as local state and returns it with the maximum that
 * useGetMultiLineMaxEntryFee reports. The fee changes in two ways: setEntryFee is handed out as it
 * is, while choosePill also writes the text field and sends an analytics event. A new prize type
 * or a new quote drops the fee and has the limit read again.
 */
import type {EntryFeeInputHandle} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useSendGAEntryFeeEvents} from '@dfs/useCases/attribution/useSendGAEntryFeeEvents'
import {useGetMultiLineMaxEntryFee} from '@dfs/useCases/contests/useGetMultiLineMaxEntryFee'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import type Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {feePills} from './rules'

const DEFAULT_FEES = [1000, 2000, 5000]

/** The fee that the player chooses or types, in cents, and the most that they may stake. */
export function useEntryFee(
  contest: ContestView,
  prizeType: PickEmPrizeTypes,
  prizesPerGroup: PrizesPerGroup | undefined,
) {
  const configService = useConfigService()
  const {sendEntryFeePillEvent} = useSendGAEntryFeeEvents()
  const limit = useGetMultiLineMaxEntryFee({...contest, prizesPerGroup})
  // A maximum of 0 counts as none known, so isOverMax stays false until it is above 0.
  const {maxEntryFee} = limit
  const [entryFee, setEntryFee] = useState<Decimal | null>(null)
  const [wasCut, setWasCut] = useState(false)
  // The field keeps its own text, so code here that sets the fee must write to both.
  const feeInput = useRef<EntryFeeInputHandle>(null)
  // The limit of changed picks may come after a fee was chosen.
  const isOverMax = !!entryFee && maxEntryFee > 0 && entryFee.gt(maxEntryFee)

  // As an effect event it sees the latest limit without making that a dependency, which would
  // reset the fee whenever the limit object changed.
  const startOver = useEffectEvent(() => {
    setEntryFee(null)
    feeInput.current?.updateEntryFeeRaw('')
    start(limit.getMaxEntryFee())
  })
  // Compared as text, an equal quote in a new object does not clear the fee.
  const quoted = JSON.stringify(prizesPerGroup)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another prize or quote has another limit
  useEffect(() => startOver(), [prizeType, quoted])

  return {
    limit,
    entryFee,
    feeInput,
    setEntryFee,
    choosePill(fee: Decimal) {
      setEntryFee(fee)
      // Cents become whole units here: 2550 is written as "25.5".
      feeInput.current?.updateEntryFeeRaw(fee.div(100).toFixed())
      sendEntryFeePillEvent({amount: fee})
    },
    isOverMax,
    setExceededMax: setWasCut,
    hasExceededMax: wasCut || isOverMax,
    pills: feePills(
      configService.getValue(
        'defaults.multiLine.defaultEntryFees',
        DEFAULT_FEES,
      ),
      maxEntryFee,
    ),
  }
}
