/*
 * Sends a request through useAsyncCallback to a wire-level test server and checks what the action
 * resolves to and how often the crash reporter is told. The reply of each row runs while its
 * request is under way, so the abort or the sign-out comes before the answer does. A session is
 * entered anew for each row, because one of them ends it.
 */
import {networkingService} from '@dfs/networking'
import {type WireAnswer, WireServer} from '@dfs/networking/testing/WireServer'
import {crashReporter} from '@platform/crashReporter'
import {session} from '@platform/session'
import {act} from '@testing-library/react-native'
import {renderUseCase} from './renderUseCase'
import {useAsyncCallback} from './useAsyncCallback'

const server = new WireServer()
beforeAll(() => server.open())
afterAll(() => server.close())

const ask = (controller: AbortController) =>
  networkingService.get<{error?: Error}>({url: '/x', signal: controller.signal})

test.each<
  [
    string,
    (request: AbortController) => Promise<WireAnswer>,
    Error | null,
    number,
  ]
>([
  [
    'given up',
    async request => {
      request.abort()
      return {isLost: true}
    },
    null,
    0,
  ],
  ['lost', async () => ({isLost: true}), expect.any(Error), 1],
  [
    'of a player who signs out',
    async () => {
      await session.end()
      return {body: {}}
    },
    expect.any(Error),
    0,
  ],
])(
  'a request that is %s is a failure only when nobody wanted that',
  async (_, reply, error, records) => {
    const recordError = jest.spyOn(crashReporter, 'recordError')
    // Unless something restores it in between, spyOn hands back the spy of the row before, so its
    // count has to begin at zero here.
    recordError.mockReset()
    await session.enter({userId: 'u', accessToken: 'a', refreshToken: 'r'})
    networkingService.setBaseURL({url: server.url})
    const controller = new AbortController()
    server.answer = () => reply(controller)
    const {result} = renderUseCase(() => useAsyncCallback(ask, []))
    const answer = await act(() => result.current[0](controller))
    expect(answer).toEqual({error})
    expect(recordError).toHaveBeenCalledTimes(records)
  },
)
