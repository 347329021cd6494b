import {networkingService} from '@dfs/networking'
import {WireServer} from '@dfs/networking/testing/WireServer'
import {crashReporter} from '@platform/crashReporter'
import {act} from '@testing-library/react-native'
import {renderUseCase} from './renderUseCase'
import {useAsyncCallback} from './useAsyncCallback'

const server = new WireServer()
beforeAll(() => server.open())
afterAll(() => server.close())

const ask = (controller: AbortController) =>
  networkingService.get<{error?: Error}>({url: '/x', signal: controller.signal})

test.each([
  ['given up', true, null, 0],
  ['lost', false, expect.any(Error), 1],
])(
  'a request that is %s is a failure only when nobody wanted that',
  async (_, isGivenUp, error, records) => {
    const recordError = jest.spyOn(crashReporter, 'recordError')
    recordError.mockReset()
    networkingService.setBaseURL({url: server.url})
    const controller = new AbortController()
    server.answer = () => {
      if (isGivenUp) controller.abort()
      return {isLost: true}
    }
    const {result} = renderUseCase(() => useAsyncCallback(ask, []))
    const answer = await act(() => result.current[0](controller))
    expect(answer).toEqual({error})
    expect(recordError).toHaveBeenCalledTimes(records)
  },
)
