/*
 * Runs the real contest stream on fake timers and a mocked fetch, through one reconnection and a
 * pause.
 */
import {eventSubscriptionManager} from './streams'

const fetchMock = jest.spyOn(globalThis, 'fetch')

test('a stream that the server ends opens again, one that we close does not', async () => {
  jest.useFakeTimers()
  fetchMock.mockImplementation(
    async () =>
      new Response('event: contestUpdated\ndata: {"contestId":"c1"}\n\n', {
        headers: {'Content-Type': 'text/event-stream'},
      }),
  )
  const heard = jest.fn()
  eventSubscriptionManager.init({
    config: {apiUrl: 'https://api.test', tenantId: 'quorin'},
  })
  eventSubscriptionManager.subscribe({event: 'contestUpdated', callback: heard})
  const onOpened = jest.fn()
  // Added before the first await, so the first opening is heard too.
  eventSubscriptionManager.onOpened(onOpened)
  await jest.advanceTimersByTimeAsync(1500)
  expect(fetchMock).toHaveBeenCalledTimes(2)
  const event = [{contestId: 'c1'}]
  expect(heard.mock.calls).toEqual([event, event])
  expect(onOpened).toHaveBeenCalledTimes(2)

  eventSubscriptionManager.pauseUpdates()
  // Far longer than the reconnection above took, so a stream still alive would show itself.
  await jest.advanceTimersByTimeAsync(60_000)
  expect(fetchMock).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
