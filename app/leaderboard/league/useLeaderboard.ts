import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useReduxWith} from '@app/store'
import {selectLeague} from '@app/store/selectors'
import {mayHaveMore} from '@app/ui/mayHaveMore'
import {usePages} from '@platform/reads/usePages'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group} from '@services/shared/records'
import {useMemo} from 'react'

const NO_NAMES = {}

type Names = Record<string, string | undefined>

/** Nothing for a group that doesn't exist. */
async function namesIn(
  groupId: string,
  known: Group | undefined,
): Promise<Names | undefined> {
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

  const {pages, ...list} = usePages({
    key: isComplete
      ? ['golf leaderboard', contestId, groupId, type]
      : undefined,
    refresh: pass,
    ask: async page => {
      const [{leaderboard, _metadata}, names] = await Promise.all([
        answered(
          managers.get('contestManager').getLeaderboardPaginated({
            contestId,
            groupId,
            type,
            pass: pass ?? '',
            page,
            count,
          }),
        ),
        // The first page brings everybody's.
        page === 1 ? namesIn(groupId, group) : {},
      ])
      return {users: (names && leaderboard?.users) ?? [], names, _metadata}
    },
    hasMore: (last, pages) =>
      mayHaveMore(last, {
        shown: pages.flatMap(({users}) => users).length,
        count,
      }),
  })
  const users = useMemo(() => pages.flatMap(page => page.users), [pages])
  /** By user id; a league's members have names of their own. */
  const names: Names = pages[0]?.names ?? NO_NAMES
  return {...list, users, names}
}
