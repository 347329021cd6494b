import type {LeaderboardData} from '@dfs/services/clientBackend/documents/leaderboard'
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {useSSEListener} from '@dfs/useCases/signals/useSSEListener'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'

/** The newest standings of a contest; a failed refresh leaves those that were there. */
export function useStandings({
  contestId,
  entryPass,
}: {
  contestId: string
  entryPass?: number | null
}) {
  const {isLoading, getLeaderboard} = useGetLeaderboard({contestId})
  const [leaderboard, setLeaderboard] =
    useState<LeaderboardData['leaderboard']>(null)

  const read = useEffectEvent((pass: number | null | undefined) => {
    if (!pass) return
    start(async () => {
      const answer = await getLeaderboard(pass)
      if ('leaderboard' in answer && answer.leaderboard) {
        setLeaderboard(answer.leaderboard)
      }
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
