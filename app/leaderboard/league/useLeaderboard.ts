/*
 * Reads a leaderboard page by page and finds its players' names. The first page asks for the
 * ranking and the names side by side, later pages for the ranking alone, and the users of all
 * pages are joined into one list. Each page carries the ids it was asked with, so the ids returned
 * belong to the rows shown even when the arguments have moved on.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useReduxWith} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {selectLeague} from '@app/store/selectors'
import {mayHaveMore} from '@app/ui/mayHaveMore'
import {isFinal} from '@platform/http/refusals'
import {usePages} from '@platform/reads/usePages'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Group} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import mapValues from 'lodash/mapValues'
import {useMemo} from 'react'

type Names = Record<string, string | undefined>

/** Nothing for a group that doesn't exist. */
async function namesIn(
  groupId: string,
  known: Group | undefined,
): Promise<Names | undefined> {
  const groupManager = managers.get('groupManager')
  // A group already in the store spares the request.
  const {group, error} = known
    ? {group: known}
    : await groupManager.getGroup({groupId})
  // A 404 goes on to the next line and means that there is no group. Any other error fails the
  // whole page, so that it isn't mistaken for an empty board.
  if (error && error.statusCode !== 404) throw new Error('No group came')
  if (!group) return undefined
  // An empty object differs from undefined here: the players are kept and simply have no names
  // from a league.
  if (group.type !== res.Groups.Type.Matchup) return {}
  // Names are an extra: a failure that isFinal accepts counts as no memberships and the ranking
  // still shows, while any other is thrown on and fails the page.
  const {memberships = []} = await answered(
    groupManager.getGroupMemberships({groupIds: [groupId]}),
  ).catch(failure => {
    if (!isFinal(failure)) throw failure
    return {memberships: []}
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

  // The pass is given as refresh and is not part of the key, so a new scoring concerns the same
  // board, while another contest, group or type makes a different one.
  const {pages, ...list} = usePages({
    key: isComplete
      ? ['golf', 'leaderboard', contestId, groupId, type]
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
      // Undefined names mean that the group doesn't exist, and then the ranking's users are
      // dropped too.
      const users = (names && leaderboard?.users) ?? []
      return {users, names, contestId, groupId, _metadata}
    },
    hasMore: (last, pages) =>
      mayHaveMore(last, {
        shown: pages.flatMap(({users}) => users).length,
        count,
      }),
    keepsOthers: true,
  })
  const users = useMemo(() => pages.flatMap(page => page.users), [pages])
  /** Until the first page is there, those of the board before. */
  const shown = pages[0] ?? {contestId, groupId, names: undefined}
  const {soFar: members} = useMembers(shown.groupId)
  /** By user id; a league's members have names of their own, and may change them meanwhile. */
  const names: Names = useMemo(() => {
    // Only ids found in the first page's names get an entry. If that page says "Al" and the
    // store's member now says "Ally", the result is "Ally"; a member the page didn't name is not
    // added.
    const newest = keyBy(members, 'userId')
    return mapValues(
      shown.names,
      (name, userId) => newest[userId]?.displayName ?? name,
    )
  }, [members, shown.names])
  return {
    ...list,
    users,
    names,
    contestId: shown.contestId,
    groupId: shown.groupId,
  }
}
