import {useSSEListener} from '@dfs/useCases/signals/useSSEListener'
import {useState} from 'react'

/**
 * A contest has a leaderboard for each of its scorings, counted from 1. The newest that a
 * screen knows of or a live event has told; 0 before the first.
 */
export function useNewestPass(contestId: string, known = 0): number {
  const [told, tell] = useState<Record<string, number>>({})
  useSSEListener('leaderboardCreatedEvent', event => {
    const pass = Number.parseInt(String(event.pass), 10)
    tell(before => {
      const last = before[contestId] ?? 0
      const isNewer = event.contestId === contestId && pass > last
      return isNewer ? {...before, [contestId]: pass} : before
    })
  })
  return Math.max(known, told[contestId] ?? 0)
}
