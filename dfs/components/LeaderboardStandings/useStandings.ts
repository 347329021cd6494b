import type {LeaderboardData} from '@dfs/services/clientBackend/documents/leaderboard'
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {useSSEListener} from '@dfs/useCases/signals/useSSEListener'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'

type Standings = NonNullable<LeaderboardData['leaderboard']>

/** The answer for an earlier scoring may come last. */
const newestOf = (held: Standings | null, found: Standings) =>
  held?.contestId === found.contestId && held.pass > found.pass ? held : found

/** The newest standings of a contest; a failed refresh leaves those that were there. */
export function useStandings({
  contestId,
  entryPass,
}: {
  contestId: string
  entryPass?: number
}) {
  const {isLoading, getLeaderboard} = useGetLeaderboard({contestId})
  const [leaderboard, setLeaderboard] = useState<Standings | null>(null)

  const read = useEffectEvent((pass: number | undefined) => {
    if (!pass) return
    start(async () => {
      const answer = await getLeaderboard(pass)
      const found = 'leaderboard' in answer ? answer.leaderboard : null
      if (found) setLeaderboard(held => newestOf(held, found))
    })
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another contest has other standings
  useEffect(() => read(entryPass), [contestId, entryPass])

  useSSEListener('leaderboardCreatedEvent', event => {
    if (event.contestId !== contestId) return
    read(Number.parseInt(String(event.pass), 10))
  })

  return {isLoading, leaderboard}
}
