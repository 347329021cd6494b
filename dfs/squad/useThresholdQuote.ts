import {useGetSquadEntryThresholds} from '@dfs/useCases/squad/useGetSquadEntryThresholds'
import {useState} from 'react'

/** The milestones for the picks. A failure stands until another quote has come. */
export function useThresholdQuote(contestId: string) {
  const {error, ...quote} = useGetSquadEntryThresholds({contestId})
  const [hadFailed, setHadFailed] = useState(false)
  if (!quote.isLoading && hadFailed !== !!error) setHadFailed(!!error)
  return {...quote, hasFailed: quote.isLoading ? hadFailed : !!error}
}
