import {useNewestPass} from '@dfs/components/LeaderboardStandings/useNewestPass'
import {answered} from '@dfs/errors/answered'
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {useRead} from '@platform/reads/useRead'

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
  pass: opened,
  score,
}: ScoreGroupPlace) {
  const {getLeaderboardScoreGroup} = useGetLeaderboard({contestId, groupId})
  const pass = useNewestPass(contestId, opened)
  const {answer: group, isLoading} = useRead({
    key: ['score group', groupId, contestId, score],
    refresh: pass,
    ask: async () =>
      answered(await getLeaderboardScoreGroup({pass, score}))
        .leaderboardScoreGroup,
  })
  return {group, isLoading}
}
