/*
 * Makes, changes, starts and renews leagues, and lets players rename themselves or be removed.
 * Handlers find the player or group, read the body, check the rules, change the stored group in
 * place and answer with its record; changes to an existing league are also told to its listeners.
 * Starting moves a league from registration to active, after which its settings and schedule are
 * fixed and members can't be removed here, though names may still change. Renewing adds a new
 * group and leaves the old one as it was.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../../Backend'
import {playerOf} from '../../http/bearer'
import {notFound, Refusal} from '../../http/Refusal'
import {read} from '../../http/read'
import {type GolfWorld, nextId} from '../golfWorld'
import {addMember, removeMember} from '../joinGroup'
import {tellGroup} from '../live'
import type {Group} from './group'
import {groupOf, managedGroupOf} from './groupOf'
import {groupRecord, membershipRecord} from './records'

/**
 * A missing list counts as an empty one, so a schedule sent with playoffs only also empties the
 * regular season.
 */
const Ids = v.optional(v.array(v.string()), [])
const Details = v.object({
  contestSchedule: v.optional(
    v.object({regularSeasonSchedule: Ids, playoffSchedule: Ids}),
  ),
})
const Registration = v.object({
  minUsers: v.optional(v.pipe(v.number(), v.integer(), v.minValue(2))),
  maxUsers: v.optional(v.pipe(v.number(), v.integer(), v.minValue(2))),
  joinable: v.optional(v.boolean()),
  leaveable: v.optional(v.boolean()),
})
const AccessLevel = v.picklist(['inviteOnly', 'public'])

/**
 * The type subContest isn't accepted, so royales can't be made through this route.
 */
const NewGroup = v.object({
  group: v.object({
    type: v.picklist(['standard', 'matchup']),
    groupName: v.string(),
    accessLevel: AccessLevel,
    details: v.optional(Details, {}),
    registrationSettings: v.optional(Registration, {}),
  }),
})
const PlainGroup = v.object({groupName: v.string(), accessLevel: AccessLevel})

const Changes = v.object({
  groupName: v.optional(v.string()),
  registrationSettings: v.optional(Registration),
  details: v.optional(Details),
})

/**
 * The code tells whose name was refused: group.17 for a league, group.18 for a player. "Sunday
 * Four" passes with its 11 characters, while "Jo" is too short.
 */
function checkName(name: string, code: 'group.17' | 'group.18'): string {
  if (/^[\w ]{3,15}$/.test(name)) return name
  throw new Refusal(400, code, 'Letters, numbers, spaces and _ only')
}

/**
 * Everything but registration counts as started, a completed season included.
 */
const hasStarted = ({status}: Group) => status !== 'registration'

type Details = v.InferOutput<typeof Details>

/**
 * One unknown contest refuses the whole schedule, before the caller has stored anything.
 */
function scheduleOf(golf: GolfWorld, {contestSchedule}: Details) {
  const {regularSeasonSchedule = [], playoffSchedule = []} =
    contestSchedule ?? {}
  const isKnown = (id: string) => golf.contests.has(id)
  if (![...regularSeasonSchedule, ...playoffSchedule].every(isKnown)) {
    throw notFound('Contest', 'contest.19')
  }
  return {regularSeasonSchedule, playoffSchedule}
}

/**
 * Stores a group without members; callers add them afterwards. What is given is spread last and
 * replaces a default as a whole, so a given registration must be complete.
 */
function addGroup(
  {world, now}: Backend,
  managerId: string,
  given: Pick<Group, 'name' | 'type' | 'accessLevel'> & Partial<Group>,
): Group {
  const group: Group = {
    id: nextId(world.golf, 'league'),
    status: 'registration',
    managerId,
    members: [],
    registration: {minUsers: 6, maxUsers: 6, joinable: true, leaveable: false},
    schedule: {regularSeasonSchedule: [], playoffSchedule: []},
    seasonYear: now().getUTCFullYear(),
    previousGroupIds: [],
    createdAt: now(),
    ...given,
  }
  world.golf.groups.set(group.id, group)
  return group
}

function change(
  {world: {golf}}: Backend,
  group: Group,
  changes: v.InferOutput<typeof Changes>,
): void {
  const {groupName, registrationSettings, details} = changes
  // Only the name may change after the start.
  if ((registrationSettings || details) && hasStarted(group)) {
    throw new Refusal(400, 'group.41', 'The league has started')
  }
  const size = registrationSettings?.maxUsers
  if (size !== undefined && size < group.members.length) {
    throw new Refusal(400, 'group.16', 'More players than places')
  }
  const schedule = details && scheduleOf(golf, details)
  // The checks above and checkName all throw before the first assignment, so a refused request
  // leaves the group as it was.
  if (groupName !== undefined) group.name = checkName(groupName, 'group.17')
  Object.assign(group.registration, registrationSettings)
  // Details replace both lists of the schedule, even when they name no contests; leaving details
  // out keeps the schedule.
  if (schedule) group.schedule = schedule
}

function start(group: Group): void {
  const {members, registration, schedule} = group
  if (hasStarted(group)) {
    throw new Refusal(400, 'group.41', 'The league has started')
  }
  // Reaching the minimum is enough: two members start a league with a minUsers of 2.
  if (members.length < registration.minUsers) {
    throw new Refusal(400, 'group.26', 'Not enough players')
  }
  if (schedule.regularSeasonSchedule.length === 0) {
    throw new Refusal(400, 'group.29', 'No schedule')
  }
  group.status = 'active'
  registration.joinable = false
}

/** The next season, with the same players and without a schedule. */
function renew(backend: Backend, league: Group): Group {
  const {golf} = backend.world
  if (league.type !== 'matchup') {
    throw new Refusal(400, 'group.52', 'Only leagues are renewed')
  }
  if (league.status !== 'seasonCompleted') {
    throw new Refusal(400, 'group.50', 'The season is not over')
  }
  // The old league isn't marked, so its id is searched for in all groups. Each renewal passes on
  // the whole chain: if B renews A and C renews B, then C lists both A and B.
  const isRenewed = [...golf.groups.values()].some(({previousGroupIds}) =>
    previousGroupIds.includes(league.id),
  )
  if (isRenewed) throw new Refusal(400, 'group.53', 'Already renewed')
  // The registration is copied because start changes it in place, which would otherwise reach the
  // old league too. It also left joinable off, so that is turned on again.
  const next = addGroup(backend, league.managerId ?? '', {
    name: league.name,
    type: league.type,
    accessLevel: league.accessLevel,
    registration: {...league.registration, joinable: true},
    seasonYear: league.seasonYear + 1,
    previousGroupIds: [...league.previousGroupIds, league.id],
  })
  // Names chosen in the old league move along; a player without one is still shown by username.
  for (const {userId, displayName} of league.members) {
    addMember(golf, next, userId).displayName = displayName
  }
  return next
}

export const managing: Area = (app, backend) => {
  app.post('/api/v2/groups', async request => {
    const {id} = playerOf(backend, request)
    const {group} = read(NewGroup, request.body)
    const {golf} = backend.world
    // The schedule and the name are both checked before addGroup stores anything, so a refusal
    // leaves no half-made league.
    const schedule = scheduleOf(golf, group.details)
    const created = addGroup(backend, id, {
      name: checkName(group.groupName, 'group.17'),
      type: group.type,
      accessLevel: group.accessLevel,
      schedule,
    })
    // Merged here instead of being given to addGroup, so that settings that weren't sent keep
    // their defaults: sending only a maxUsers of 8 leaves minUsers at 6.
    Object.assign(created.registration, group.registrationSettings)
    // The manager plays too and counts towards minUsers.
    addMember(golf, created, id)
    return {createdGroup: groupRecord(created)}
  })

  app.post('/api/v1/groups', async request => {
    const {id} = playerOf(backend, request)
    const {groupName, accessLevel} = read(PlainGroup, request.body)
    const name = checkName(groupName, 'group.17')
    // Starts from the defaults of six places and no contests, so a schedule must be set before
    // start accepts the group.
    const created = addGroup(backend, id, {name, type: 'standard', accessLevel})
    addMember(backend.world.golf, created, id)
    return {createdGroup: groupRecord(created)}
  })

  app.patch('/api/v2/groups/:groupId', async request => {
    const group = managedGroupOf(backend, request)
    change(backend, group, read(Changes, request.body))
    tellGroup(backend, 'groupUpdated', group.id)
    return {group: groupRecord(group)}
  })

  app.patch('/api/v2/groups/:groupId/status', async request => {
    const group = managedGroupOf(backend, request)
    // The result isn't needed: reading serves to refuse any status but active.
    read(v.object({newStatus: v.literal('active')}), request.body)
    start(group)
    tellGroup(backend, 'groupStatusUpdated', group.id, {newStatus: 'active'})
    return {group: groupRecord(group)}
  })

  app.get('/api/v2/groups/:groupId/renew', async request => {
    const league = managedGroupOf(backend, request)
    // This GET adds a league, so a repeated call isn't answered with the same one but refused by
    // renew. The event is published directly because tellGroup uses one id for both the data and
    // the listeners, and here they differ.
    const next = renew(backend, league)
    // Its players listen to the league that they know.
    backend.streams.publish({
      kind: 'group',
      event: 'groupCreated',
      data: {groupId: next.id},
      interest: league.id,
    })
    return {newGroup: groupRecord(next)}
  })

  app.patch('/api/v2/groups/:groupId/memberships/:userId', async request => {
    const {id: userId} = playerOf(backend, request)
    const group = groupOf(backend, request)
    const {displayName} = read(
      v.object({displayName: v.string()}),
      request.body,
    )
    // The member is looked up by who is asking, and the path must agree. Not even the manager
    // renames somebody else.
    const member = group.members.find(known => known.userId === userId)
    if (!member || userId !== (request.params as {userId: string}).userId) {
      throw new Refusal(403, 'core.4', 'That is another player')
    }
    member.displayName = checkName(displayName, 'group.18')
    tellGroup(backend, 'membershipUpdated', group.id, {
      userId,
      memberId: member.id,
    })
    return {membership: membershipRecord(backend.world, group.id, member)}
  })

  app.delete('/api/v1/groups/:groupId/user/:userId', async request => {
    const {id} = playerOf(backend, request)
    const group = groupOf(backend, request)
    const {userId} = request.params as {userId: string}
    const member = group.members.find(known => known.userId === userId)
    if (!member) throw notFound('Membership', 'usr.39')
    // Players may take themselves out of a leaveable league. The manager may take out anybody,
    // themselves included, whatever leaveable says.
    const mayLeave = userId === id && group.registration.leaveable
    if (!mayLeave && group.managerId !== id) {
      throw new Refusal(403, 'core.4', 'This league can not be left')
    }
    // This holds for the manager as well.
    if (hasStarted(group)) {
      throw new Refusal(400, 'group.41', 'The league has started')
    }
    removeMember(backend.world.golf, group, member)
    tellGroup(backend, 'membershipDeleted', group.id, {
      userId,
      memberId: member.id,
    })
    return {}
  })
}
