/*
 * Fetches a contest's standings, either the whole leaderboard or the group of players at one
 * score. Both requests build on the same description of contest, pass and group, so they can't
 * drift apart. The pass is given with each call, while contest and group are fixed by the hook's
 * arguments.
 */
import {LeaderboardTypes} from '@dfs/enums/contests'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService, useConfigService} from '../useService'

/** The standings of a free contest; each pass of a contest has its own. */
export function useGetLeaderboard({
  contestId,
  groupId,
}: {
  contestId: string
  /** Everybody's, unless a group is named. */
  groupId?: string
}) {
  const clientBackendService = useClientBackendService()
  const configService = useConfigService()

  // The default group is looked up at the time of the call, and only if no groupId was given; a
  // group that is named wins.
  const whose = useCallback(
    (pass: number) => ({
      groupId: groupId ?? (configService.getDefaultSetting().groupId as string),
      type: LeaderboardTypes.scoreGroups,
      pass,
      contestId,
    }),
    [configService, contestId, groupId],
  )

  const [getLeaderboard, isLoadingAll] = useAsyncCallback(
    async (pass: number) => {
      const {leaderboard} = await clientBackendService.getContestLeaderboard(
        whose(pass),
      )
      return {leaderboard, error: null}
    },
    [clientBackendService, whose],
  )

  // Adds the score to the shared query, so pass 2 with score 40 asks for the players at 40 in that
  // pass.
  const [getLeaderboardScoreGroup, isLoadingGroup] = useAsyncCallback(
    async ({pass, score}: {pass: number; score: number}) => {
      const {leaderboardScoreGroup} =
        await clientBackendService.getContestLeaderboardScoreGroup({
          ...whose(pass),
          score,
        })
      return {leaderboardScoreGroup, error: null}
    },
    [clientBackendService, whose],
  )

  return {
    isLoading: isLoadingAll || isLoadingGroup,
    getLeaderboard,
    getLeaderboardScoreGroup,
  }
}
