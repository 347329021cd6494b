import {answered} from '@dfs/errors/answered'
import {useGetLeaderboard} from '@dfs/useCases/lobby/useGetLeaderboard'
import {useRead} from '@platform/reads/useRead'
import {useNewestPass} from './useNewestPass'

/** The newest standings of a contest; those that were there stay until others come. */
export function useStandings({
  contestId,
  entryPass,
}: {
  contestId: string
  entryPass?: number
}) {
  const {getLeaderboard} = useGetLeaderboard({contestId})
  const pass = useNewestPass(contestId, entryPass)
  const {answer: leaderboard, isLoading} = useRead({
    key: pass ? ['fantasy', 'standings', contestId] : undefined,
    refresh: pass,
    ask: async () => answered(await getLeaderboard(pass)).leaderboard,
  })
  return {isLoading, leaderboard}
}
