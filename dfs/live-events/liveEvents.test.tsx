/*
 * Drives the listener component against a StreamServer and checks what reaches the server and the
 * callbacks. Tests mount the component, let the server send events or close streams, move the
 * clock with pass, and then read the server's requests, open streams and posts. A new server and a
 * token good for a day are set up before each test. Time is faked, so pauses and limits are
 * checked to the millisecond.
 */
import {appState} from '@platform/appState'
import {StreamServer, settle} from '@platform/eventStreams/testing/StreamServer'
import {act, render} from '@testing-library/react-native'
import {areArrayContentsEqual, formatInterests} from './interests'
import {
  type ListenerProps,
  ServerSentEventListener,
} from './ServerSentEventListener'
import {isTokenExpired} from './streamTokens'

/** With characters that only Base64url has. */
function token(claims: object): string {
  const text = JSON.stringify({...claims, name: '???>>>ü'})
  return `x.${Buffer.from(text).toString('base64url')}.x`
}
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds

const CONTEST = 'https://contest.test/live'
const GROUP = 'https://group.test/live'

let server: StreamServer
/**
 * Holds the component's own listener while it is subscribed, so that a test can play the system.
 * Otherwise a call does nothing.
 */
let changePhase: (phase: 'active' | 'background') => void = () => {}
let good: string

beforeEach(() => {
  jest.useFakeTimers()
  // Must follow useFakeTimers, so that the end is counted on the clock that the tests move. A day
  // is far more than the minutes they pass.
  good = token({exp: inSeconds(86_400)})
  server = new StreamServer()
  server.start()
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    return () => {
      changePhase = () => {}
    }
  })
})
afterEach(() => {
  server.stop()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

/**
 * Settles before it returns, so that a test finds the requests that mounting caused. A test of the
 * moment before that has to call render itself.
 */
async function mount(props: ListenerProps) {
  const view = render(<ServerSentEventListener {...props} />)
  await settle()
  return {
    unmount: view.unmount,
    async update(next: ListenerProps) {
      view.rerender(<ServerSentEventListener {...next} />)
      await settle()
    },
  }
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const openUrls = () => server.open.map(({url}) => url)

// Duplicates go and the first place counts, without sorting. A missing list is treated like an
// empty one.
test.each([
  [['b', 'a', 'b'], 'b,a'],
  [[], ''],
  [undefined, ''],
])('interests %j are sent as "%s"', (interests, text) => {
  expect(formatInterests(interests)).toBe(text)
})

test.each([
  [['a', 'b'], ['a', 'b'], true],
  [['a', 'b'], ['b', 'a'], false],
  [['a'], undefined, false],
  [undefined, undefined, true],
])('%j and %j hold the same: %s', (a, b, isSame) => {
  expect(areArrayContentsEqual(a, b)).toBe(isSame)
})

test('a token counts as expired a minute early, or when it can’t be read', () => {
  // With the margin of 60 s, an end in 90 s is still 30 s off, while one in 50 s has passed by 10
  // s. An exp of 0 is falsy, so it counts as no end, just like a missing exp.
  const cases = [
    [token({exp: inSeconds(90)}), false],
    [token({exp: inSeconds(50)}), true],
    [token({exp: 0}), false],
    [token({}), false],
    ['x.%%%.x', true],
    ['one part', true],
    [undefined, true],
  ] as const
  expect(cases.map(([text]) => isTokenExpired(text))).toEqual(
    cases.map(([, isExpired]) => isExpired),
  )
})

test('the streams open with token and interests once there is a token', async () => {
  const props = {
    contestServiceUrl: CONTEST,
    contestInterests: ['c1', 'c1'],
    groupServiceUrl: GROUP,
    clientBackendUrl: '',
  }
  const {update} = await mount(props)
  expect(server.requests).toEqual([])
  // The lower-case prefix stays as it is, the repeated c1 is sent once, and the empty back-end
  // address opens no stream: toMatchObject also checks the array's length.
  await update({...props, accessToken: `bearer ${good}`})
  expect(server.open).toMatchObject([
    {url: GROUP, authorization: `bearer ${good}`},
    {url: `${CONTEST}?interests=c1`, authorization: `bearer ${good}`},
  ])
  // Another token waits for the next reconnect, other interests don't.
  await update({...props, accessToken: token({})})
  expect(server.requests).toHaveLength(2)
  await update({...props, accessToken: good, contestInterests: ['c2']})
  expect(openUrls()).toEqual([GROUP, `${CONTEST}?interests=c2`])
})

test('each event reaches the callback of its name with its body', async () => {
  const onContestUpdated = jest.fn()
  const onGroupUpdated = jest.fn()
  const onClientBackendContestUpdated = jest.fn()
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    groupServiceUrl: GROUP,
    clientBackendUrl: 'https://backend.test',
    onContestUpdated,
    onGroupUpdated,
    onClientBackendContestUpdated,
  })
  await server.sendEvent('contestUpdated', {contestId: 'c1'}, 'contest.test')
  // Neither this body nor the next event, which has no callback here, may disturb the stream: the
  // contest callback ends with its one call for c1.
  await server.sendEvent('contestUpdated', 'no JSON', 'contest.test')
  await server.sendEvent('questionCreated', {}, 'contest.test')
  await server.sendEvent('groupUpdated', {groupId: 'g1'}, 'group.test')
  await server.sendEvent('cbeContestUpdated', {contestId: 'c2'}, 'backend.test')
  expect(onContestUpdated.mock.calls).toEqual([[{contestId: 'c1'}]])
  expect(onGroupUpdated.mock.calls).toEqual([[{groupId: 'g1'}]])
  expect(onClientBackendContestUpdated.mock.calls).toEqual([
    [{contestId: 'c2'}],
  ])
})

test('failed streams are reported at once and open again together after a pause', async () => {
  const onReconnect = jest.fn()
  const onConnectionFailed = jest.fn()
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    groupServiceUrl: GROUP,
    onReconnect,
    onConnectionFailed,
  })
  await server.close('contest')
  expect(onConnectionFailed).toHaveBeenCalledTimes(1)
  await pass(299)
  // The group fails 299 ms into the contest's pause and joins it instead of starting its own, so 1
  // ms later both open. Both are still reported with a pause of 300.
  await server.close('group')
  expect(onConnectionFailed).toHaveBeenCalledTimes(2)
  expect(openUrls()).toEqual([])
  await pass(1)
  expect(openUrls()).toEqual([GROUP, CONTEST])
  await pass(1000)
  expect(onReconnect.mock.calls).toEqual([
    ['group', 300],
    ['contest', 300],
  ])
})

test('a server that stays down is asked less and less often', async () => {
  await mount({accessToken: good, contestServiceUrl: CONTEST})
  // With a fixed pause of 300 ms this loop would see a new stream nearly every second, about 60 in
  // all. Fewer than ten requests show that the pause grows.
  for (let second = 0; second < 60; second++) {
    if (server.open.length) await server.close()
    await pass(1000)
  }
  expect(server.requests.length).toBeLessThan(10)

  // A minute without a failure takes the pause back to its start, so 300 ms are enough again.
  await pass(60_000)
  await server.close()
  await pass(300)
  expect(openUrls()).toEqual([CONTEST])
})

test('silence reconnects once, at the pace that the server announced', async () => {
  const onReconnect = jest.fn()
  const onContestHeartbeat = jest.fn()
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    onReconnect,
    onContestHeartbeat,
  })
  // An announced pace of 1 doesn't cut the wait to nearly nothing: the reconnect comes after
  // 32,000 ms.
  await server.sendEvent('config', {heartbeat: 1})
  await pass(31_999)
  expect(onReconnect).not.toHaveBeenCalled()
  await pass(1)
  expect(onReconnect).toHaveBeenCalledTimes(1)
  await pass(120_000)
  expect(onReconnect).toHaveBeenCalledTimes(1)

  // The body may also come wrapped in an array. Its 15,000 ms lead to a limit of 17,000, which
  // leaves a late heartbeat 2,000 ms.
  await server.sendEvent('config', [{heartbeat: 15_000}])
  await server.sendEvent('heartbeat', '')
  expect(onContestHeartbeat).toHaveBeenCalledWith()
  await pass(16_999)
  expect(onReconnect).toHaveBeenCalledTimes(1)
  await pass(1)
  expect(onReconnect).toHaveBeenCalledTimes(2)
})

test('an expiring token is refreshed for the streams alone', async () => {
  const old = token({exp: inSeconds(30)})
  server.postAnswer = {accessToken: 'fresh'}
  await mount({
    apiUrl: 'https://api.test/',
    accessToken: `Bearer ${old}`,
    anonToken: 'anon',
    refreshToken: 'Bearer again',
    contestServiceUrl: CONTEST,
  })
  // The slash that ends apiUrl isn't doubled. Both tokens lose their prefix in the body, while the
  // anonymous one gains it in the header.
  expect(server.posts).toEqual([
    {
      url: 'https://api.test/api/v1/sessions',
      authorization: 'Bearer anon',
      body: {
        authentication: {
          type: 'refresh',
          credentials: {refreshToken: 'again', accessToken: old},
        },
      },
    },
  ])
  expect(server.open).toMatchObject([{authorization: 'Bearer fresh'}])

  await server.sendEvent('heartbeat', '')
  expect(server.requests).toHaveLength(1)
  // This answer has no access token. The prop still holds the expiring one, so the heartbeat a
  // second later leads to another refresh, and the stream falls back to the token at hand.
  server.postAnswer = {code: 'core.9'}
  await pass(1000)
  await server.sendEvent('heartbeat', '')
  expect(server.open).toMatchObject([{authorization: `Bearer ${old}`}])
})

test('in the background nothing is open, whatever was on its way', async () => {
  const onReconnect = jest.fn()
  await mount({accessToken: good, contestServiceUrl: CONTEST, onReconnect})
  await server.close()
  // The close has started a pause of 300 ms. Going to the background must cancel it, or a stream
  // would open within the next minute.
  changePhase('background')
  await pass(60_000)
  expect(openUrls()).toEqual([])
  changePhase('active')
  await settle()
  expect(openUrls()).toEqual([CONTEST])
  expect(onReconnect).not.toHaveBeenCalled()
})

test('leaving during a refresh or an error’s pause leaves nothing behind', async () => {
  const tokens = {anonToken: 'a', refreshToken: 'r', apiUrl: 'https://api.test'}
  const expired = token({exp: 1})
  // Rendered without mount, whose settle would let the refresh finish before the component leaves.
  const view = render(
    <ServerSentEventListener
      {...tokens}
      accessToken={expired}
      contestServiceUrl={CONTEST}
    />,
  )
  view.unmount()
  await settle()
  expect(server.requests).toEqual([])

  const {unmount} = await mount({accessToken: good, contestServiceUrl: CONTEST})
  await server.close()
  unmount()
  expect(jest.getTimerCount()).toBe(0)
  await pass(60_000)
  expect(openUrls()).toEqual([])
})
