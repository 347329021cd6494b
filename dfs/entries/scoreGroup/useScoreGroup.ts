import {useNewestPass} from '@dfs/components/LeaderboardStandings/useNewestPass'
import {answered} from '@dfs/errors/answered'
import {useSelected} from '@dfs/store'
import {selectContestEntry} from '@dfs/store/selectors'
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
  // The player's own entry is read again after scorings that nobody heard of.
  const entry = useSelected(selectContestEntry, {contestId})
  const pass = useNewestPass(contestId, Math.max(opened, entry?.pass ?? 0))
  const {answer: group, isLoading} = useRead({
    key: ['fantasy', 'score group', groupId, contestId, score],
    refresh: pass,
    ask: async () =>
      answered(await getLeaderboardScoreGroup({pass, score}))
        .leaderboardScoreGroup,
  })
  return {group, isLoading}
}
