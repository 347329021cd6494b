import {useEntryFee} from '@dfs/contests/useEntryFee'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {useSelected} from '@dfs/store'
import {selectMultiLinePrizeProperties} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useSendGAEntryFeeEvents} from '@dfs/useCases/attribution/useSendGAEntryFeeEvents'
import {useGetMultiLineMaxEntryFee} from '@dfs/useCases/contests/useGetMultiLineMaxEntryFee'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import type Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useState} from 'react'
import {feePills} from './rules'

const DEFAULT_FEES = [1000, 2000, 5000]

/** The fee that the player types or chooses, and the most that they may stake. */
export function usePickEmFee(
  contest: ContestView,
  prizesPerGroup: PrizesPerGroup | undefined,
) {
  const configService = useConfigService()
  const {sendEntryFeePillEvent} = useSendGAEntryFeeEvents()
  const {prizeType, minEntryFee} = useSelected(
    selectMultiLinePrizeProperties,
    contest,
  )
  const limit = useGetMultiLineMaxEntryFee({...contest, prizesPerGroup})
  const fee = useEntryFee({contest, minEntryFee, ...limit})
  const [wasCut, setWasCut] = useState(false)

  const renewLimit = useEffectEvent(() => start(limit.getMaxEntryFee()))
  const quoted = JSON.stringify(prizesPerGroup)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another prize or quote has another limit
  useEffect(() => renewLimit(), [prizeType, quoted])

  return {
    ...fee,
    limit,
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
