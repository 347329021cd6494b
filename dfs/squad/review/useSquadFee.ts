/*
 * Combines the shared fee state with the squad's own limits, preset amounts and typing mode. The
 * minimum comes from the active statistic in the store and the maximum from its own hook; both
 * feed useEntryFee, whose result is returned with the additions made here. When a limit changes,
 * an effect chooses the sole possible fee, or opens typing if the pills offer too little.
 */
import {useEntryFee} from '@dfs/contests/useEntryFee'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {useSelected} from '@dfs/store'
import {selectSquadActiveStatisticProperties} from '@dfs/store/selectors'
import {useGetSquadMaxEntryFee} from '@dfs/useCases/squad/useGetSquadMaxEntryFee'
import {useConfigService} from '@dfs/useCases/useService'
import {useEffect, useEffectEvent, useState} from 'react'

const DEFAULT_FEES = [100, 500, 1000, 2000]

const areFees = (value: unknown): value is number[] =>
  Array.isArray(value) &&
  value.length > 0 &&
  value.every(fee => typeof fee === 'number')

/** The fee that the player chooses or types, in cents. */
export function useSquadFee(contestId: string) {
  const configService = useConfigService()
  const {minEntryFee} = useSelected(selectSquadActiveStatisticProperties, {
    contestId,
  })
  const limit = useGetSquadMaxEntryFee({contestId})
  const {maxEntryFee, isLoading} = limit
  const contest = {contestId, contestRenderType: ContestRenderTypes.squad}
  const fee = useEntryFee({contest, minEntryFee, ...limit})
  const {entryFee} = fee
  const [isCustom, setIsCustom] = useState(false)

  const fees = configService.getAndValidateValue({
    key: `${ContestTypes.squad}.entryFeeValues`,
    defaultValue: DEFAULT_FEES,
    validator: areFees,
  })
  const pills = fees.filter(amount => amount <= maxEntryFee)

  const preset = useEffectEvent(() => {
    // A limit that is 0 or not there yet leaves nothing to preset. With the default fees, a lower
    // minimum and no fee chosen, a maximum of 900 leaves the pills 100 and 500 and opens typing,
    // while 1000 leaves three and doesn't.
    if (!maxEntryFee || !minEntryFee) return
    if (minEntryFee === maxEntryFee) fee.choose(maxEntryFee, 'max')
    // Too little of a choice.
    else if (!entryFee && pills.length <= 2) setIsCustom(true)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: other limits leave another choice
  useEffect(() => preset(), [minEntryFee, maxEntryFee])

  const isFee = (amount: number) => !!entryFee?.eq(amount)
  return {
    ...fee,
    /** Whether the player's maximum is on its way. */
    isLoading,
    isCustom,
    startTyping: () => setIsCustom(true),
    stopTyping() {
      fee.keepWithinLimits()
      setIsCustom(false)
    },
    pills,
    isFee,
    isOther: !!entryFee && !fees.some(isFee),
  }
}
