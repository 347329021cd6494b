/*
 * Holds an entry fee as a Decimal, null until one is set, along with whether it is being typed and
 * the amounts to offer. Those amounts come from the configuration and are cut to the ones within
 * the maximum. An effect settles the start whenever a limit changes: equal limits set the fee, and
 * two pills or fewer open typing.
 */
import {ContestTypes} from '@dfs/enums/contests'
import {useConfigService} from '@dfs/useCases/useService'
import Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useState} from 'react'

const DEFAULT_FEES = [100, 500, 1000, 2000]

/**
 * The length is checked as well because every() is true for an empty list.
 */
const areFees = (value: unknown): value is number[] =>
  Array.isArray(value) &&
  value.length > 0 &&
  value.every(fee => typeof fee === 'number')

/** The fee that the player chooses or types, in cents. */
export function useEntryFee({
  minEntryFee,
  maxEntryFee,
}: {
  minEntryFee: number
  maxEntryFee: number
}) {
  const configService = useConfigService()
  const [entryFee, setEntryFee] = useState<Decimal | null>(null)
  const [isCustom, setIsCustom] = useState(false)

  const fees = configService.getAndValidateValue({
    key: `${ContestTypes.squad}.entryFeeValues`,
    defaultValue: DEFAULT_FEES,
    validator: areFees,
  })
  const pills = fees.filter(fee => fee <= maxEntryFee)

  const preset = useEffectEvent(() => {
    if (!maxEntryFee || !minEntryFee) return
    if (minEntryFee === maxEntryFee) setEntryFee(new Decimal(maxEntryFee))
    // Too little of a choice.
    else if (pills.length <= 2) setIsCustom(true)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: other limits leave another choice
  useEffect(() => preset(), [minEntryFee, maxEntryFee])

  // Decimals are objects, so amounts are compared with eq; while there is no fee, this is false
  // for any amount.
  const isFee = (fee: number) => !!entryFee?.eq(fee)
  return {
    entryFee,
    setEntryFee,
    isCustom,
    setIsCustom,
    pills,
    isFee,
    isOther: !!entryFee && !fees.some(isFee),
  }
}
