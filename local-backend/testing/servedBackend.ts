import {type RunningBackend, startBackend} from '../server'

/**
 * One for all tests of a file, there once they begin. What an `afterAll` still asks of it
 * is written before this.
 */
export function servedBackend(): RunningBackend {
  const server = {} as RunningBackend
  beforeAll(async () => {
    Object.assign(server, await startBackend({port: 0}))
  })
  afterAll(() => server.close())
  return server
}
