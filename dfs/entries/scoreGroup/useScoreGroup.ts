import type {ScoreGroup} from '@dfs/services/clientBackend/documents/leaderboard'
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {useSSEListener} from '@dfs/useCases/signals/useSSEListener'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'

export type ScoreGroupPlace = {
  groupId?: string
  contestId: string
  /** Which of the contest's leaderboards, counted from 1. */
  pass: number
  score: number
}

/** Follows the score through the newer leaderboards. */
export function useScoreGroup({
  groupId,
  contestId,
  pass,
  score,
}: ScoreGroupPlace) {
  const {getLeaderboardScoreGroup} = useGetLeaderboard({contestId, groupId})
  const latest = useLatest()
  const [group, setGroup] = useState<ScoreGroup | null>()
  const [isLoading, setIsLoading] = useState(true)

  const read = useEffectEvent(async (wanted: number) => {
    setIsLoading(true)
    const answer = await latest(() =>
      getLeaderboardScoreGroup({pass: wanted, score}),
    )
    if (!answer) return
    setIsLoading(false)
    if ('leaderboardScoreGroup' in answer) {
      setGroup(answer.leaderboardScoreGroup)
    }
  })
  useEffect(() => start(read(pass)), [pass])

  useSSEListener('leaderboardCreatedEvent', event => {
    if (event.contestId !== contestId) return
    return read(Number.parseInt(String(event.pass), 10))
  })

  return {group, isLoading}
}
