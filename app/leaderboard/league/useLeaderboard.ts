import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useReduxWith} from '@app/store'
import {selectLeague} from '@app/store/selectors'
import {mayHaveMore, usePagedLoad} from '@app/ui/usePagedLoad'
import {managers} from '@services/registry/managers'
import type {GolfLeaderboardUser, Group} from '@services/shared/records'

type Leaderboard = {
  users: GolfLeaderboardUser[]
  /** By user id; a league's members have names of their own. */
  names: Record<string, string | undefined>
}

type LeaderboardPage = Partial<Leaderboard> & {
  _metadata?: {hasMoreResults?: boolean}
  error?: unknown
}

const EMPTY: Leaderboard = {users: [], names: {}}

export const mergeLeaderboard = (
  held: Leaderboard,
  {users, names}: LeaderboardPage,
): Leaderboard => ({
  users: [...held.users, ...(users ?? [])],
  names: {...held.names, ...names},
})

/** Nothing for a group that doesn't exist. */
async function namesIn(
  groupId: string,
  known: Group | undefined,
): Promise<Leaderboard['names'] | undefined> {
  const groupManager = managers.get('groupManager')
  const {group, error} = known
    ? {group: known}
    : await groupManager.getGroup({groupId})
  if (error && error.statusCode !== 404) throw new Error('No group came')
  if (!group) return undefined
  if (group.type !== res.Groups.Type.Matchup) return {}
  const {memberships = []} = await groupManager.getGroupMemberships({
    groupIds: [groupId],
  })
  return Object.fromEntries(
    memberships.map(({userId, displayName}) => [userId, displayName]),
  )
}

/** The players of a group by their place, as of one scoring. */
export function useLeaderboard({
  groupId,
  contestId,
  type,
  pass,
}: {
  groupId: string
  contestId: string
  type: string
  pass: string | number | undefined
}) {
  const group = useReduxWith(selectLeague, groupId)
  const count =
    useConfig()?.defaults?.settings?.leaderboardCount ??
    res.Pagination.Leaderboard
  const isComplete = groupId && contestId && type && pass

  return usePagedLoad({
    subject: isComplete ? [contestId, groupId, type].join() : undefined,
    version: pass,
    none: EMPTY,
    load: async (page): Promise<LeaderboardPage> => {
      const [board, names] = await Promise.all([
        managers.get('contestManager').getLeaderboardPaginated({
          contestId,
          groupId,
          type,
          pass: pass ?? '',
          page,
          count,
        }),
        // The first page brings everybody's.
        page === 1 ? namesIn(groupId, group) : {},
      ])
      if (!names) return {}
      const {leaderboard, _metadata, error} = board
      return {users: leaderboard?.users, names, _metadata, error}
    },
    merge: mergeLeaderboard,
    mayLoadMore: ({users}, last) =>
      mayHaveMore(last, {shown: users.length, count}),
  })
}
