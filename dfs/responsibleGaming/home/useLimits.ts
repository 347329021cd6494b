/*
 * Reads the player's limits and saves changes to them. A save ends as saved, refused or unknown:
 * when an error isn't a refusal, the limits are read again to see whether the change arrived after
 * all.
 */
import {answered} from '@dfs/errors/answered'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {useFetchResponsibleGamingLimits} from '@dfs/useCases/limits/useFetchResponsibleGamingLimits'
import {useSetResponsibleGamingLimits} from '@dfs/useCases/limits/useSetResponsibleGamingLimits'
import {lookUp} from '@platform/async/lookUp'
import {wasRefused} from '@platform/http/refusals'
import {useRead} from '@platform/reads/useRead'
import type {LimitValue} from '../choices'

export type LimitName =
  'monthlyDepositRestriction' | 'entryFeeLimit' | 'contestEntryLimit'

/** Before each look for a limit whose answer was lost, in milliseconds. */
const PAUSES = [0, 1000, 2000]

/** What players hold against themselves. The server judges each change. */
export function useLimits() {
  const {fetchResponsibleGamingLimits} = useFetchResponsibleGamingLimits()
  const setters = useSetResponsibleGamingLimits()
  const {answer, hasFailed, readNow} = useRead({
    key: ['fantasy', 'limits'],
    ask: async () => answered(await fetchResponsibleGamingLimits()),
  })

  const send = {
    monthlyDepositRestriction: setters.setMonthlyDepositRestrictions,
    entryFeeLimit: setters.setEntryFeeLimit,
    contestEntryLimit: setters.setContestEntryLimitForUser,
  }

  const save = async (
    name: LimitName,
    limit: LimitValue,
  ): Promise<'saved' | 'unknown' | {refusal: unknown}> => {
    // Taken before the request, so it stands for the player who asked for the change.
    const isWanted = rememberPlayer()
    const {error} = await send[name]({limit})
    if (!error) return 'saved'
    if (wasRefused(error)) return {refusal: error}
    const look = async () => {
      const limits = answered(await fetchResponsibleGamingLimits())
      // A missing limit counts as null, so a removed limit can match too. A mismatch gives
      // undefined, not false.
      return (limits[name] ?? null) === limit || undefined
    }
    const outcome = await lookUp({look, pauses: PAUSES, isWanted})
    return typeof outcome === 'object' ? 'saved' : 'unknown'
  }

  // An answer already held wins over a later failure, so failed shows only when there is nothing
  // to display.
  return {
    held: answer ?? (hasFailed ? 'failed' : 'loading'),
    retry: readNow,
    save,
  } as const
}
