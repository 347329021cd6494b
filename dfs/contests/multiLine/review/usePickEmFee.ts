import {type FeeLimit, useEntryFee} from '@dfs/contests/useEntryFee'
import {useSelected} from '@dfs/store'
import {selectMultiLinePrizeProperties} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useSendGAEntryFeeEvents} from '@dfs/useCases/attribution/useSendGAEntryFeeEvents'
import {useConfigService} from '@dfs/useCases/useService'
import type Decimal from 'decimal.js'
import {useState} from 'react'
import {feePills} from './rules'

const DEFAULT_FEES = [1000, 2000, 5000]

/** The fee that the player types or chooses, and the most that they may stake. */
export function usePickEmFee(contest: ContestView, limit: FeeLimit) {
  const configService = useConfigService()
  const {sendEntryFeePillEvent} = useSendGAEntryFeeEvents()
  const {minEntryFee} = useSelected(selectMultiLinePrizeProperties, contest)
  const fee = useEntryFee({contest, minEntryFee, ...limit})
  const [wasCut, setWasCut] = useState(false)

  return {
    ...fee,
    setExceededMax: setWasCut,
    // The limit of changed picks may come after a fee was chosen.
    hasExceededMax: wasCut || fee.isAboveMax,
    choosePill(amount: Decimal) {
      fee.choose(amount)
      sendEntryFeePillEvent({amount})
    },
    pills: feePills(
      configService.getValue(
        'defaults.multiLine.defaultEntryFees',
        DEFAULT_FEES,
      ),
      limit.maxEntryFee,
    ),
  }
}
