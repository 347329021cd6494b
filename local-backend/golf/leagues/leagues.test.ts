/** @jest-environment node */
import {startTestBackend} from '../../testing/client'
import {golfPlayer, listenTo} from '../testing'

const server = startTestBackend()
afterAll(() => server.close())
// The tests share one backend, so each begins with a reset.
beforeEach(() => server.call('POST', '/control/reset'))

/**
 * Two places and a minimum of two let one league show both refusals: too few players at the start,
 * and no room for a third. The schema in managing.ts doesn't know league and userManaged, and
 * v.object drops such keys.
 */
const newLeague = {
  group: {
    type: 'matchup',
    groupName: 'Sunday Four',
    accessLevel: 'inviteOnly',
    details: {
      contestSchedule: {
        regularSeasonSchedule: ['golf-7', 'golf-8'],
        playoffSchedule: ['golf-12'],
      },
      league: 'pga',
    },
    registrationSettings: {
      maxUsers: 2,
      minUsers: 2,
      joinable: true,
      leaveable: false,
    },
  },
  userManaged: true,
}

test('a league is made, filled by its code and started', async () => {
  // Listening starts before anybody joins, so that the membershipCreated event is caught.
  const events = listenTo(server)
  const manager = await golfPlayer(server, 'rookie@pelto.test')
  const friend = await golfPlayer(server, 'ace29@pelto.test')
  const {createdGroup} = await manager.call('POST', '/api/v2/groups', newLeague)
  const groupId = createdGroup._id
  const url = `/api/v2/groups/${groupId}`
  const start = () =>
    manager.call('PATCH', `${url}/status`, {newStatus: 'active'})
  // Whoever makes a league is also its first member: one player against a minimum of 2.
  expect(await start()).toMatchObject({code: 'group.26'})

  const {code} = await manager.call('POST', '/api/v2/users/invites', {
    type: 'public',
    groupId,
  })
  expect(code).toMatch(/^\d{6}$/)
  expect((await friend.join(code)).invite.groupId).toBe(groupId)
  expect(events.last('membershipCreated')).toMatchObject({
    groupId,
    userId: friend.userId,
  })
  const third = await golfPlayer(server, 'ace28@pelto.test')
  // The manager and the friend fill both places, so a valid code no longer helps.
  expect(await third.join(code)).toMatchObject({code: 'usr.60'})

  // The friend is a member but not the manager, which is refused before the body or the status is
  // looked at.
  const refused = await friend.call('PATCH', `${url}/status`, {
    newStatus: 'active',
  })
  expect(refused.status).toBe(403)
  expect((await start()).group.status).toBe('active')
  const {groups} = await friend.ask('GetMatchupsForGroupAndContest', {
    ids: [groupId],
    contestIds: ['golf-7'],
    userId: friend.userId,
  })
  // Two members make one pairing a week, and the friend is in it.
  expect(groups[0].matchups).toHaveLength(1)
  // Even an empty schedule counts as a change of details, which a started league refuses. A new
  // name alone would pass.
  const late = {details: {contestSchedule: {}}}
  expect(await manager.call('PATCH', url, late)).toMatchObject({
    code: 'group.41',
  })
})

test.each([
  ['an unknown code', '999999', 'usr.41'],
  ['an own league', '112358', 'usr.58'],
])('joining by %s is refused', async (_, code, refusal) => {
  const player = await golfPlayer(server)
  expect(await player.join(code)).toMatchObject({code: refusal})
})

test('a finished league is renewed once, with its players', async () => {
  const player = await golfPlayer(server)
  const renew = (id: string) => player.get(`/api/v2/groups/${id}/renew`)
  // The type is checked before the status, so group.50 also shows that this is a matchup league,
  // only not a completed one.
  expect(await renew('league-fairway')).toMatchObject({code: 'group.50'})
  const {newGroup} = await renew('league-winter')
  expect(newGroup).toMatchObject({
    status: 'registration',
    details: {previousGroupIds: ['league-winter']},
  })
  const {memberships} = await player.get(
    `/api/v2/groups/memberships?groupIds=${newGroup._id}`,
  )
  // The players are carried over by the renewal itself; nobody has joined by a code.
  expect(memberships).toHaveLength(6)
  // The old league bears no mark of its renewal. It is refused because the new one lists it in
  // previousGroupIds.
  expect(await renew('league-winter')).toMatchObject({code: 'group.53'})
})

test('who has just signed up sees royales and no league', async () => {
  const player = await golfPlayer(server, 'rookie@pelto.test')
  const variables = {
    currentContestId: 'golf-6',
    avatarBaseUrl: 'https://pictures',
    shouldShowRepeatedGroups: false,
    minGameCount: 3,
  }
  // Asks for the screen anew on each call, so the same helper shows the cards before and after
  // registering.
  const actions = async () => {
    const {HomeRoyaleControl} = await player.ask('GetHomeScreen', variables)
    return HomeRoyaleControl.homeRoyaleCards.map(
      (card: {royaleCenterButtonActionVariant: string}) =>
        card.royaleCenterButtonActionVariant,
    )
  }
  const {HomeGroupCardControl} = await player.ask('GetHomeScreen', variables)
  expect(HomeGroupCardControl).toEqual({
    cardDisplayVariant: 'welcomeVideo',
    groupCards: [],
  })
  expect(await actions()).toEqual(['reserveAndGoToPlay', 'reserve'])

  // The answer is passed on as it comes, since it holds a createdEntry on success and a code on
  // refusal.
  const register = async (groupId: string) => {
    const inputs = {contestId: 'golf-6', groupIds: [groupId]}
    const answer = await player.ask('registerForPeltoRoyaleGroups', {inputs})
    return answer.registerForPeltoRoyaleGroups
  }
  expect((await register('royale-6-1')).createdEntry.type).toBe('subContest')
  await register('royale-6-2')
  expect(await actions()).toEqual(['goToPlay', 'alreadyReserved'])
  // Both royales belong to golf-6. Registering for the second was possible after the first;
  // repeating the first is what gets refused.
  expect(await register('royale-6-1')).toMatchObject({code: 'contest.25'})
})
