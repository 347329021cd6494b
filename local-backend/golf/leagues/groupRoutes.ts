/*
 * Answers questions about groups, memberships, matchups and standings, both as plain routes and as
 * GraphQL operations. Handlers pick groups from the world's map, seasonOf plays a league through
 * when matchups or standings are wanted, and the record functions shape the answer. The GraphQL
 * operations skip group ids that don't exist, while routes with a groupId in their path refuse
 * them through groupOf.
 */
import type {FastifyRequest} from 'fastify'
import type {Area, Backend} from '../../Backend'
import {ownerOf, visitorOf} from '../../http/bearer'
import {notFound} from '../../http/Refusal'
import {asksFor, listOf} from '../../http/read'
import {groupIdsOf} from '../golfWorld'
import {addGolfOperations, textIn, textsIn} from '../graphql/golfOperations'
import type {Group} from './group'
import {groupOf} from './groupOf'
import {
  groupRecord,
  matchupRecords,
  membershipRecord,
  standingRecords,
} from './records'
import {seasonOf} from './season'

/** A league that still gathers its players has no matchups. */
function matchupsOf({world}: Backend, group: Group, contestIds: string[] = []) {
  if (group.type !== 'matchup' || group.status === 'registration') return []
  // The season is played in full before weeks are filtered, because the pairings of a playoff week
  // follow from the weeks before it.
  return seasonOf(world.golf, group)
    .weeks.filter(({contest}) => asksFor(contestIds, contest.id))
    .flatMap(week => matchupRecords(world, group, week))
}

function addGroupOperations(backend: Backend): void {
  // An unknown id becomes an empty array, which flatMap removes, so the result can be shorter than
  // the list of ids. An id given twice gives its group twice.
  const groupsWith = (ids: string[]) =>
    ids.flatMap(id => backend.world.golf.groups.get(id) ?? [])

  const withMemberships = (ids: string[]) => ({
    groups: groupsWith(ids).map(group => ({
      _id: group.id,
      memberships: group.members.map(member => {
        const raw = membershipRecord(backend.world, group.id, member)
        // The answer carries the membership in two shapes: flat under raw, and with the user
        // nested.
        const {_id, userId, displayName, avatarURL} = raw
        return {_id, displayName, raw, user: {_id: userId, avatarURL}}
      }),
    })),
  })

  addGolfOperations(backend, {
    GetLeagueMembershipsForStandings: ({variables}) =>
      withMemberships([textIn(variables, 'leagueId')]),

    GetGroupsMembershipsForStandings: ({variables}) =>
      withMemberships(textsIn(variables, 'groupIds')),

    GetMatchupsForGroupAndContest: ({variables}) => {
      const contestIds = textsIn(variables, 'contestIds')
      // Without a userId all matchups stay. With one, either side must be that user; a bye or an
      // undecided side has no member record, hence the optional access.
      const userId = textIn(variables, 'userId')
      return {
        groups: groupsWith(textsIn(variables, 'ids')).map(group => ({
          _id: group.id,
          matchups: matchupsOf(backend, group, contestIds).filter(
            ({details: {homeMember, awayMember}}) =>
              !userId ||
              homeMember?.user._id === userId ||
              awayMember?.user._id === userId,
          ),
        })),
      }
    },
  })
}

export const groupRoutes: Area = (app, backend) => {
  addGroupOperations(backend)
  // A function and not a list, so that each request sees the groups that were added after the
  // routes were set up.
  const all = () => [...backend.world.golf.groups.values()]

  const groups = async (request: FastifyRequest) => {
    const {query} = request
    const contestIds = listOf(query, 'contestIds')
    const ids = listOf(query, 'groupIds')
    // Somebody unknown still gets an answer here, not a refusal.
    const userId = visitorOf(backend, request)?.id ?? ''
    const own = groupIdsOf(backend.world.golf, userId)
    // Who names nothing asks for their own.
    const isOwn = ids.length === 0 && contestIds.length === 0
    // Types and statuses narrow the caller's own groups as well: they don't count as naming
    // something. A group id or a contest id does, and lifts the limit to own groups.
    return {
      groups: all()
        .filter(
          ({id, type, status, royale}) =>
            (isOwn ? own.includes(id) : asksFor(ids, id)) &&
            asksFor(listOf(query, 'types'), type) &&
            asksFor(listOf(query, 'statuses'), status) &&
            // Only royales belong to a contest.
            asksFor(contestIds, royale?.contestId),
        )
        .map(groupRecord),
    }
  }
  const group = async (request: FastifyRequest) => ({
    group: groupRecord(groupOf(backend, request)),
  })
  // Both versions share their handlers, so a change to an answer reaches v1 and v2 alike.
  for (const version of ['v1', 'v2']) {
    app.get(`/api/${version}/groups`, groups)
    app.get(`/api/${version}/groups/:groupId`, group)
  }

  // Without a userId every member of the wanted groups is listed, group by group; with one, only
  // that player's memberships remain.
  const memberships = (wanted: Group[], userId?: string) => ({
    memberships: wanted.flatMap(({id, members}) =>
      members
        .filter(member => !userId || member.userId === userId)
        .map(member => membershipRecord(backend.world, id, member)),
    ),
  })

  // Fastify prefers a fixed segment to a parameter, so "memberships" isn't taken for a groupId.
  app.get('/api/v2/groups/memberships', async ({query}) => {
    const ids = listOf(query, 'groupIds')
    const statuses = listOf(query, 'groupStatuses')
    // The ids are tested with includes, so an empty list gives no memberships instead of
    // everybody's.
    return memberships(
      all().filter(
        ({id, status}) => ids.includes(id) && asksFor(statuses, status),
      ),
    )
  })

  app.get('/api/v2/groups/memberships/:userId', async request => {
    const {id} = ownerOf(backend, request)
    const statuses = listOf(request.query, 'groupStatuses')
    return memberships(
      all().filter(({status}) => asksFor(statuses, status)),
      id,
    )
  })

  app.get('/api/v2/groups/:groupId/memberships/:userId', async request => {
    const {userId} = request.params as {userId: string}
    // The list helper does the work for a single group. A missing group and a missing membership
    // share the code usr.39 and differ in what they name.
    const found = memberships([groupOf(backend, request)], userId)
    const [membership] = found.memberships
    if (!membership) throw notFound('Membership', 'usr.39')
    return {membership}
  })

  app.get('/api/v2/groups/:groupId/matchups', async request => ({
    matchups: matchupsOf(backend, groupOf(backend, request)),
  }))

  app.get(
    '/api/v2/groups/:groupId/matchups/contests/:contestId',
    async request => {
      const {contestId} = request.params as {contestId: string}
      const group = groupOf(backend, request)
      return {matchups: matchupsOf(backend, group, [contestId])}
    },
  )

  app.get(
    '/api/v2/groups/:groupId/seasonLongLeaderboards/types/:type',
    async request => {
      // The type chooses nothing: it goes back to the caller beside the same standings.
      const {type} = request.params as {type: string}
      const group = groupOf(backend, request)
      const standings = standingRecords(seasonOf(backend.world.golf, group))
      return {leaderboard: {type, groupId: group.id, details: {standings}}}
    },
  )
}
