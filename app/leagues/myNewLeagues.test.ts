import {
  configureFor,
  managers,
  signIn,
  signOut,
} from '@app/live/testing/golfSide'
import {type RunningBackend, startBackend} from '../../local-backend/server'
import {myNewLeagues} from './myNewLeagues'

let server: RunningBackend
beforeAll(async () => {
  server = await startBackend({port: 0})
  await configureFor(server)
})
afterAll(async () => {
  await signOut()
  await server.close()
})

test('leagues are looked for only while their player is there', async () => {
  await signIn(server)
  const ask = jest.spyOn(managers.groupManager, 'getAllMembershipsForUser')
  await expect(myNewLeagues('player-1', [])).resolves.toEqual(expect.any(Array))
  await signIn(server, 'ace1@pelto.test')
  await expect(myNewLeagues('player-1', [])).rejects.toThrow('Signed out')
  expect(ask).toHaveBeenCalledTimes(1)
})
