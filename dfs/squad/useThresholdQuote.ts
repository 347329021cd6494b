/*
 * Passes the threshold query on, but replaces its raw error with hasFailed, which is judged from
 * the error and the loading state together.
 */
import {useGetSquadEntryThresholds} from '@dfs/useCases/squad/useGetSquadEntryThresholds'
import {useStandingFailure} from '@dfs/useCases/useStandingFailure'

/** The milestones for the picks. */
export function useThresholdQuote(contestId: string) {
  const {error, ...quote} = useGetSquadEntryThresholds({contestId})
  const {isLoading} = quote
  return {...quote, hasFailed: useStandingFailure({isLoading, error})}
}
