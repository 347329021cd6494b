import {res} from '@app/constants/res'
import type {GolfContest} from '@services/shared/records'

/**
 * What an entry starts with, in cents. A royale entry without a balance of its
 * own starts with that of the leagues; a group's is `ContestUtils`'s matter.
 */
export function getDefaultBalance({
  contest,
  entryType,
}: {
  contest: GolfContest | undefined
  entryType: string
}): number | undefined {
  const {defaultBalance, tarnelLiveDefaultBalance} = contest?.contestData ?? {}
  return entryType === res.Wagering.types.subContest
    ? (tarnelLiveDefaultBalance ?? defaultBalance)
    : (defaultBalance ?? 0)
}
