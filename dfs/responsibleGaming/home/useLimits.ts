import {wasRefused} from '@dfs/errors/wasRefused'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useFetchResponsibleGamingLimits} from '@dfs/useCases/limits/useFetchResponsibleGamingLimits'
import {useSetResponsibleGamingLimits} from '@dfs/useCases/limits/useSetResponsibleGamingLimits'
import {useLatest} from '@platform/async/latest'
import {lookUp} from '@platform/async/lookUp'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'
import type {LimitValue} from '../choices'

export type LimitName =
  'monthlyDepositRestriction' | 'entryFeeLimit' | 'contestEntryLimit'

/** Before each look for a limit whose answer was lost, in milliseconds. */
const PAUSES = [0, 1000, 2000]

/** What players hold against themselves. The server judges each change. */
export function useLimits() {
  const userId = useStoreSelector(selectUserId)
  const {fetchResponsibleGamingLimits} = useFetchResponsibleGamingLimits()
  const setters = useSetResponsibleGamingLimits()
  const latest = useLatest()
  const [held, setHeld] = useState<
    Partial<Record<LimitName, LimitValue>> | 'loading' | 'failed'
  >('loading')

  const load = async () => {
    setHeld('loading')
    const answer = await latest(fetchResponsibleGamingLimits)
    if (answer) setHeld(answer.error ? 'failed' : answer)
  }
  const loadAnew = useEffectEvent(load)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another player has other limits
  useEffect(() => start(loadAnew()), [userId])

  const send = {
    monthlyDepositRestriction: setters.setMonthlyDepositRestrictions,
    entryFeeLimit: setters.setEntryFeeLimit,
    contestEntryLimit: setters.setContestEntryLimitForUser,
  }

  const save = async (
    name: LimitName,
    limit: LimitValue,
  ): Promise<'saved' | 'unknown' | {refusal: unknown}> => {
    const isWanted = rememberPlayer()
    const {error} = await send[name]({limit})
    if (!error) return 'saved'
    if (wasRefused(error)) return {refusal: error}
    const look = async () => {
      const answer = await fetchResponsibleGamingLimits()
      if (answer.error) throw answer.error
      return (answer[name] ?? null) === limit || undefined
    }
    const outcome = await lookUp({look, pauses: PAUSES, isWanted})
    return typeof outcome === 'object' ? 'saved' : 'unknown'
  }

  return {held, retry: () => start(load()), save}
}
