/*
 * Checks, against one served backend, how a league that was just made or joined is picked out of
 * the player's leagues. Each test signs in first, because myLeagueIds compares the user of the
 * session with the one it is asked about. The second test makes its own leagues and then looks for
 * them by name and size, by code and by invite id.
 */
import {
  configureFor,
  managers,
  signIn,
  signOut,
} from '@app/live/testing/golfSide'
import {session} from '@platform/session'
import {waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {findCreated} from './create/findCreated'
import {publicInvite} from './invitation/publicInvite'
import {findJoinedLeague} from './join/findJoinedLeague'
import {myNewLeagues} from './myNewLeagues'

afterAll(signOut)
const server = servedBackend()
beforeAll(() => configureFor(server))

test('leagues are looked for only while their player is there', async () => {
  await signIn(server)
  // The spy still calls the real method, so the first look-up is answered by the server while the
  // calls are counted.
  const ask = jest.spyOn(managers.groupManager, 'getAllMembershipsForUser')
  await expect(myNewLeagues('player-1', [])).resolves.toEqual(expect.any(Array))
  // Somebody else is signed in now while player-1 is still asked for. The rejection has to come
  // before the group manager is called, which is why the count stays at one.
  await signIn(server, 'ace1@pelto.test')
  await expect(myNewLeagues('player-1', [])).rejects.toThrow('Signed out')
  expect(ask).toHaveBeenCalledTimes(1)
})

test('of all gathering leagues just the one that was made or joined is found', async () => {
  await signIn(server)
  const {userId: manager} = session.now()!
  const create = async (groupName: string) => {
    const {createdGroup} = await managers.groupManager.createGroup({
      type: 'matchup',
      accessLevel: 'inviteOnly',
      groupName,
      manager,
      registrationSettings: {minUsers: 4, maxUsers: 4},
      userManaged: true,
    })
    // An invite has a result only in the state 'done'; in other states the league goes on without
    // one.
    const invite = await publicInvite(createdGroup!._id)
    return {
      id: createdGroup!._id,
      invite: invite?.state === 'done' ? invite.result : undefined,
    }
  }
  const [eagles, birdies] = [await create('Eagles'), await create('Birdies')]

  const made = async (groupName: string, groupSize: number, known: string[]) =>
    (await findCreated({groupName, groupSize, contestIds: undefined}, known))
      ?._id
  // A size of 4 matches the maxUsers given above. The next three lines each spoil one condition:
  // the size, the id not being known yet, and the name.
  expect(await made('Birdies', 4, [])).toBe(birdies.id)
  expect(await made('Birdies', 8, [])).toBeUndefined()
  expect(await made('Birdies', 4, [birdies.id])).toBeUndefined()
  expect(await made('Bogeys', 4, [])).toBeUndefined()

  expect(await findJoinedLeague({code: birdies.invite?.code})).toBe(birdies.id)
  expect(await findJoinedLeague({inviteId: eagles.invite?._id})).toBe(eagles.id)
  expect(await findJoinedLeague({code: '000000'})).toBeUndefined()
})

test('who is in several leagues is looked for in all at once', async () => {
  await signIn(server)
  const {faults, requests} = server.backend
  const path = '/api/*/users/invites'
  // Requests up to here, such as those of signing in, are left out of the count below.
  const since = requests.find().at(-1)?.number
  // While the answers are held back, a second request can only show up if it doesn't wait for the
  // answer to the first.
  const answer = faults.hold({path})
  const looking = findJoinedLeague({code: '000000'})
  await waitFor(() =>
    expect(requests.find({path, since}).length).toBeGreaterThan(1),
  )
  answer()
  await looking
})
