import {permissions} from './index.web'

test('a question for the place that nobody answers ends by itself', async () => {
  jest.useFakeTimers()
  const value = {
    geolocation: {getCurrentPosition: () => {}},
    permissions: {query: async () => ({state: 'prompt'})},
  }
  Object.defineProperty(globalThis, 'navigator', {value, configurable: true})
  const answer = permissions.request('location')
  await jest.advanceTimersByTimeAsync(12_000)
  await expect(answer).resolves.toBe('denied')
  jest.useRealTimers()
})
