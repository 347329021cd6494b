/*
 * Runs the real analytics service behind its manager, with fake timers and a mocked fetch, and
 * judges it by the events that get posted. The tests move the clock by whole seconds and count or
 * read the bodies. They cover the rhythm of the beats, the change of session at a sign-out, and
 * what a 401 answer sets off.
 */
import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import {fakeTokens} from '@services/testing/fakes'
import {AnalyticsManager} from './AnalyticsManager'
import {AnalyticsService} from './AnalyticsService'

type Posted = {
  type: {name: string}
  clientContext: {userId: string | null; clientSessionId: string}
}

const fetchMock = jest.spyOn(globalThis, 'fetch')
const posted = () =>
  fetchMock.mock.calls.map(
    ([, options]) => JSON.parse(String(options?.body)).events[0] as Posted,
  )
/**
 * Makes a new Response for each call, since the body of one can be read only once.
 */
const answerWith = (status: number) =>
  fetchMock.mockImplementation(async () => new Response('', {status}))
/**
 * The async variant also lets promise callbacks run between timers, which the awaits inside the
 * service need.
 */
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000)

function setUp(tokens: Parameters<typeof fakeTokens>[0] = {anon: 'anonymous'}) {
  const refreshSession = jest.fn(async () => {})
  const analyticsManager = new AnalyticsManager({
    analyticsService: new AnalyticsService({
      tokenManager: fakeTokens(tokens),
      deviceInfoManager: {getDeviceInfo: async () => ({})} as DeviceInfoManager,
    }),
  })
  const open = (userId: string | null) =>
    analyticsManager.init({
      config: {apiUrl: 'https://api.test'},
      userId,
      networkingManager: {
        refreshSession,
      } as Partial<NetworkingManager> as NetworkingManager,
    })
  return {analyticsManager, open, refreshSession}
}

beforeEach(() => {
  jest.useFakeTimers()
  // This forgets the calls but keeps the implementation, so the next line replaces a status or
  // delay left by the test before.
  fetchMock.mockClear()
  answerWith(200)
})
afterEach(() => {
  // Some tests leave a heartbeat running; its interval must not outlive them.
  jest.clearAllTimers()
  jest.useRealTimers()
})

test('a session beats after 30 seconds and then every minute', async () => {
  const {analyticsManager, open} = setUp()
  open('user-1')
  analyticsManager.setHeartbeat({userId: 'user-1'})
  // The second call replaces the first run. If both went on, each count below would grow twice as
  // fast.
  analyticsManager.setHeartbeat({userId: 'user-1'})
  await seconds(29)
  expect(posted().map(({type}) => type.name)).toEqual(['ClientSessionCreatedB'])
  // Counted from the start, the checks fall at 30, 89, 90 and 150 seconds. The session event is
  // the first of the posts, so the beats at 30, 90 and 150 make 2, 3 and 4.
  for (const [wait, count] of [
    [1, 2],
    [59, 2],
    [1, 3],
    [60, 4],
  ] as const) {
    await seconds(wait)
    expect(posted()).toHaveLength(count)
  }
  analyticsManager.clearHeartbeat()
  await seconds(300)
  expect(posted()).toHaveLength(4)
})

test('after a sign-out the beats name nobody, in a session of its own', async () => {
  const {analyticsManager, open} = setUp()
  open('user-1')
  // The same user again opens no second session, so only one creation event is expected for
  // user-1.
  open('user-1')
  analyticsManager.setHeartbeat({userId: 'user-1'})
  await seconds(30)
  open(null)
  analyticsManager.setHeartbeat({userId: null})
  // The new run beats after 30 and 90 seconds; with the creation event that makes the three posts
  // without a user.
  await seconds(90)
  const events = posted().map(({clientContext}) => clientContext)
  expect(events.map(({userId}) => userId)).toEqual([
    'user-1',
    'user-1',
    null,
    null,
    null,
  ])
  expect(new Set(events.map(({clientSessionId}) => clientSessionId)).size).toBe(
    2,
  )
  expect(analyticsManager.getClientSessionId()).toBe(events[4]?.clientSessionId)
})

test('what waits when the player signs out is never sent', async () => {
  const tokens = {access: 'of user-1', anon: 'anonymous'}
  const {analyticsManager, open} = setUp(tokens)
  open('user-1')
  const session = analyticsManager.getClientSessionId()
  // The session id changes at once, while the first event is still waiting. That event then finds
  // another id than its own and is dropped before the post.
  analyticsManager.endSession()
  expect(analyticsManager.getClientSessionId()).not.toBe(session)
  await seconds(1)
  expect(posted().map(({clientContext}) => clientContext)).toMatchObject([
    {userId: null, clientSessionId: analyticsManager.getClientSessionId()},
  ])
})

test('refused beats renew the session once, then the run goes on', async () => {
  const {analyticsManager, open, refreshSession} = setUp()
  open('user-1')
  await seconds(1)
  // So slow that the second beat starts before the first is answered.
  fetchMock.mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 70_000))
    return new Response('', {status: 401})
  })
  refreshSession.mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 80_000))
    answerWith(200)
  })
  analyticsManager.setHeartbeat({userId: 'user-1'})
  // Beats start at 30 and 90 seconds. The first 401 comes at 100 and starts a renewal that lasts
  // until 180; the second comes at 160 and is ignored. The interval restarts at 180, so the next
  // beat is due at 240.
  await seconds(30 + 70 + 80)
  expect(refreshSession).toHaveBeenCalledTimes(1)
  expect(posted()).toHaveLength(3)
  await seconds(59)
  expect(posted()).toHaveLength(3)
  await seconds(1)
  expect(posted()).toHaveLength(4)
  await seconds(60)
  expect(posted()).toHaveLength(5)
})

test('a run outlives a renewal that fails', async () => {
  const {analyticsManager, open, refreshSession} = setUp()
  open(null)
  answerWith(401)
  refreshSession.mockRejectedValue(new Error('offline'))
  analyticsManager.setHeartbeat({userId: null})
  // The failed renewal at 30 seconds still restarts the interval, so a second beat is refused at
  // 90.
  await seconds(30 + 60)
  expect(refreshSession).toHaveBeenCalledTimes(2)
})

test('a run that ends during a renewal stays ended', async () => {
  const {analyticsManager, open, refreshSession} = setUp()
  open(null)
  answerWith(401)
  refreshSession.mockImplementation(async () =>
    analyticsManager.clearHeartbeat(),
  )
  analyticsManager.setHeartbeat({userId: null})
  await seconds(300)
  expect(refreshSession).toHaveBeenCalledTimes(1)
  // The creation event and a single beat: once stopped, the run sets no new interval after the
  // renewal.
  expect(posted()).toHaveLength(2)
})

test('the first event goes out with a session that was renewed meanwhile', async () => {
  const tokens = {access: 'expired'}
  const {open} = setUp(tokens)
  open('user-1')
  // Lets the first event get under way without time passing, so that the token changes while it
  // waits.
  await jest.advanceTimersByTimeAsync(0)
  tokens.access = 'renewed'
  await seconds(1)
  expect(fetchMock.mock.calls[0]?.[1]?.headers).toMatchObject({
    Authorization: 'Bearer renewed',
  })
})
