import {UNKNOWN, type Unknown} from '@app/store/known/unknown'

// All amounts are cents.

/** A tournament that doesn't tell what players start with gives none. */
export type Balance = number | undefined | Unknown

/** The least that can be wagered. */
const LEAST = 100
/** Up to here, stakes go in steps of ten dollars; above, of a hundred. */
const SMALL_BALANCE = 10_000

/** An unknown one isn't low. */
export const lowBalance = (balance: Balance): boolean =>
  balance !== UNKNOWN && (!balance || balance < LEAST)

export type WagerRanges = {min: number; step: number; max: number}

export function getRangesForWagering({
  balance,
}: {
  balance: number
}): WagerRanges {
  const step = balance > SMALL_BALANCE ? 10_000 : 1000
  return {min: step, step, max: balance}
}

/**
 * What the slider runs over. The configured limit stands in for the balance, also above it:
 * the server decides on such a stake.
 */
export function stakeRange(
  balance: number | undefined,
  limit: number | undefined,
): WagerRanges {
  const whole = Math.trunc(balance ?? 0)
  const {min, step, max} = getRangesForWagering({balance: whole})
  const most = limit ?? max
  return {min: Math.min(min, most, whole), step, max: most}
}

export const firstStake = (balance: number | undefined, min: number): number =>
  Math.min(Math.trunc(balance ?? 0), min)

export const lessStake = (stake: number, {min, step}: WagerRanges): number =>
  Math.trunc(Math.max(min, stake - step))

export const moreStake = (stake: number, {max, step}: WagerRanges): number =>
  Math.trunc(Math.min(max, stake + step))

/** The stake at a share of the track: the nearest step from the least, or the most. */
export function stakeAt(share: number, {min, step, max}: WagerRanges): number {
  const wanted = min + Math.min(1, Math.max(0, share)) * (max - min)
  const onStep = Math.min(max, min + Math.round((wanted - min) / step) * step)
  return max - wanted < Math.abs(wanted - onStep) ? max : onStep
}
