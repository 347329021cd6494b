/*
 * Checks the stream listener from outside: a fake server plays the other end, and the tests look
 * at the requests it got, the streams it holds open and the callbacks that ran. Fake timers make
 * pauses exact to the millisecond, and tests move time with `pass`. App phase and network are
 * mocked too; the listeners they are given become `changePhase` and `comeOnline`, so a test must
 * mount before it uses either. Two small tables check the helpers for interests without a server.
 */
import {appState} from '@platform/appState'
import {StreamServer, settle} from '@platform/eventStreams/testing/StreamServer'
import {network} from '@platform/network'
import {act, render} from '@testing-library/react-native'
import {areArrayContentsEqual, formatInterests} from './interests'
import {
  type ListenerProps,
  ServerSentEventListener,
} from './ServerSentEventListener'

/** With characters that only Base64url has. */
function token(claims: object): string {
  const text = JSON.stringify({...claims, name: '???>>>ü'})
  return `x.${Buffer.from(text).toString('base64url')}.x`
}
/**
 * Token expiry is told in whole seconds, while `Date.now()` gives milliseconds. Under the fake
 * timers this clock moves with `pass`, so a token can age within a test.
 */
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds

const CONTEST = 'https://contest.test/live'
const GROUP = 'https://group.test/live'

let server: StreamServer
let changePhase: (phase: 'active' | 'background') => void = () => {}
let comeOnline: () => void = () => {}
let good: string

beforeEach(() => {
  jest.useFakeTimers()
  // Made after the fake clock has started. A day of validity outlasts the minutes that the tests
  // let pass, so this token isn't renewed for its age.
  good = token({exp: inSeconds(86_400)})
  server = new StreamServer()
  server.start()
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    // Once the listener has unsubscribed, a phase change reaches nobody.
    return () => {
      changePhase = () => {}
    }
  })
  jest.spyOn(network, 'onReturn').mockImplementation(listener => {
    comeOnline = listener
    return () => {}
  })
})
afterEach(() => {
  server.stop()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

async function mount(props: ListenerProps) {
  const view = render(<ServerSentEventListener {...props} />)
  await settle()
  return {
    unmount: view.unmount,
    // Takes the full props, not just the changed ones: what is left out becomes undefined.
    async update(next: ListenerProps) {
      view.rerender(<ServerSentEventListener {...next} />)
      await settle()
    },
  }
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const openUrls = () => server.open.map(({url}) => url)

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

test('the streams open with token and interests once there is a token', async () => {
  const props = {
    contestServiceUrl: CONTEST,
    contestInterests: ['c1', 'c1'],
    groupServiceUrl: GROUP,
    clientBackendUrl: '',
  }
  const {update} = await mount(props)
  expect(server.requests).toEqual([])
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

test('while other interests are being opened the old ones are still heard', async () => {
  const onContestUpdated = jest.fn()
  const props = {
    accessToken: good,
    contestServiceUrl: CONTEST,
    contestInterests: ['c1'],
    onContestUpdated,
  }
  const {update} = await mount(props)
  // The new request stays unanswered until `opened` is called, so the event below can only arrive
  // through the old stream.
  const opened = server.holdAnswers()
  await update({...props, contestInterests: ['c1', 'c2']})
  await server.sendEvent('contestUpdated', {contestId: 'c1'}, 'interests=c1')
  expect(onContestUpdated).toHaveBeenCalledTimes(1)
  opened()
  await settle()
  expect(openUrls()).toEqual([`${CONTEST}?interests=c1,c2`])
})

test('each event reaches the callback of its name with its body', async () => {
  const onContestUpdated = jest.fn()
  const onGroupUpdated = jest.fn()
  const onProcessContestClosed = jest.fn()
  const onClientBackendContestUpdated = jest.fn()
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    groupServiceUrl: GROUP,
    clientBackendUrl: 'https://backend.test',
    onContestUpdated,
    onGroupUpdated,
    onProcessContestClosed,
    onClientBackendContestUpdated,
  })
  await server.sendEvent('contestUpdated', {contestId: 'c1'}, 'contest.test')
  // A body that can't be parsed is dropped, so the callback stays at one call. The event after it
  // has no callback here and must do no harm.
  await server.sendEvent('contestUpdated', 'no JSON', 'contest.test')
  await server.sendEvent('questionCreated', {}, 'contest.test')
  await server.sendEvent('groupUpdated', {groupId: 'g1'}, 'group.test')
  await server.sendEvent('processedContestClosed', 'null', 'group.test')
  await server.sendEvent('cbeContestUpdated', {contestId: 'c2'}, 'backend.test')
  expect(onContestUpdated.mock.calls).toEqual([[{contestId: 'c1'}]])
  expect(onGroupUpdated.mock.calls).toEqual([[{groupId: 'g1'}]])
  // Its listeners may look into it.
  expect(onProcessContestClosed.mock.calls).toEqual([[{}]])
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
  // The group stream fails one millisecond before the contest's pause of 300 ends. It doesn't
  // start a pause of its own, which would last until 599, but joins the reopening at 300.
  await pass(299)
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

test('a server that stays down is asked less and less often, and at once after it was up', async () => {
  await mount({accessToken: good, contestServiceUrl: CONTEST})
  const {answer} = server
  server.answer = undefined
  await server.close()
  // At a steady 300 milliseconds this minute would bring about 200 requests. Fewer than ten, the
  // first one included, show that the pauses grow.
  await pass(60_000)
  expect(server.requests.length).toBeLessThan(10)

  server.answer = answer
  await pass(30_000)
  await server.close()
  expect(openUrls()).toEqual([])
  // The time that the stream was up has reset the pause: it is 300 again, not the long one reached
  // while the server was down.
  await pass(300)
  expect(openUrls()).toEqual([CONTEST])
})

test('whose news are soon old is back soon after the server', async () => {
  const longestPause = 3000
  await mount({accessToken: good, contestServiceUrl: CONTEST, longestPause})
  const {answer} = server
  server.answer = undefined
  await server.close()
  await pass(60_000)
  server.answer = answer
  // `longestPause` caps the growing pause, so wherever in a pause the server returns, the next
  // attempt is at most 3000 milliseconds away.
  await pass(longestPause)
  expect(openUrls()).toEqual([CONTEST])
})

test('what closes each stream as it opens is asked less and less often', async () => {
  const onReopened = jest.fn()
  await mount({accessToken: good, contestServiceUrl: CONTEST, onReopened})
  // 600 rounds of 100 milliseconds. Neither an opening nor a heartbeat right after it may count as
  // recovery, or the pauses would start from the shortest again and again.
  for (let time = 0; time < 60_000; time += 100) {
    await server.sendEvent('heartbeat', '')
    await server.close()
    await pass(100)
  }
  expect(onReopened.mock.calls.length).toBeLessThan(10)
})

test('a joined contest is followed though its first request hangs', async () => {
  const props = {accessToken: good, contestServiceUrl: CONTEST}
  const {update} = await mount({...props, contestInterests: ['c1']})
  // The release function is thrown away, so the request for `c1,c2` hangs for good. The listener
  // must give it up by itself and ask again within the six seconds below.
  server.holdAnswers()
  await update({...props, contestInterests: ['c1', 'c2']})
  server.holdAnswers()()
  await pass(6000)
  expect(openUrls()).toEqual([`${CONTEST}?interests=c1,c2`])
})

test('one stream that opens doesn’t hurry another that is refused', async () => {
  server.refusing = 'contest'
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    groupServiceUrl: GROUP,
  })
  await pass(60_000)
  // Both streams count here. If the group's opening reset the contest's pause, the refused stream
  // would be asked about every 300 milliseconds, some 200 times.
  expect(server.requests.length).toBeLessThan(20)
})

test('after a break, and only then, the listener hears that it missed something', async () => {
  const onReopened = jest.fn()
  await mount({
    accessToken: good,
    contestServiceUrl: CONTEST,
    groupServiceUrl: GROUP,
    onReopened,
  })
  const {answer} = server
  server.answer = undefined
  await server.close('contest')
  await pass(1000)
  // Neither the first opening nor failed attempts count as a reopening; the one that ends the
  // break does.
  expect(onReopened).not.toHaveBeenCalled()
  server.answer = answer
  await pass(5000)
  expect(onReopened).toHaveBeenCalledTimes(1)
})

test('the listener hears once that other contests are followed', async () => {
  const onFollowing = jest.fn()
  const props = {accessToken: good, contestServiceUrl: CONTEST, onFollowing}
  const open = server.holdAnswers()
  const {update} = await mount({...props, contestInterests: ['c1']})
  expect(onFollowing).not.toHaveBeenCalled()
  open()
  await settle()
  expect(onFollowing).toHaveBeenCalledTimes(1)
  // Active without a background before it leaves the stream as it is, so nothing new is followed.
  changePhase('active')
  await settle()
  expect(onFollowing).toHaveBeenCalledTimes(1)
  await update({...props, contestInterests: ['c1', 'c2']})
  expect(onFollowing).toHaveBeenCalledTimes(2)
})

// The number tells how often `onReopened` must run. The first two cases replace a stream that may
// have lost events unnoticed; the third never was in the background, so its stream is kept.
test.each([
  ['a look away', () => [changePhase('background'), changePhase('active')], 1],
  ['another network', () => comeOnline(), 1],
  ['a look at the notifications', () => changePhase('active'), 0],
])('%s, however short', async (_, leave, missed) => {
  const onReopened = jest.fn()
  await mount({accessToken: good, contestServiceUrl: CONTEST, onReopened})
  leave()
  await settle()
  expect(openUrls()).toEqual([CONTEST])
  expect(onReopened).toHaveBeenCalledTimes(missed)
})

test('the returning network ends a long pause', async () => {
  await mount({accessToken: good, contestServiceUrl: CONTEST})
  const {answer} = server
  server.answer = undefined
  await server.close()
  await pass(60_000)
  server.answer = answer
  // After a minute of failures the next attempt may be far off; the network's return brings it
  // forward.
  comeOnline()
  await settle()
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
  // A pace of 1 isn't taken literally: the limit of silence is 32 seconds. The 15,000 announced
  // further down gives 17,000, two seconds of grace over the pace.
  await server.sendEvent('config', {heartbeat: 1})
  await pass(31_999)
  expect(onReconnect).not.toHaveBeenCalled()
  await pass(1)
  expect(onReconnect).toHaveBeenCalledTimes(1)
  // The new stream has sent nothing yet, and its silence brings no further reconnect, however
  // long. The config and heartbeat below start the watch again.
  await pass(120_000)
  expect(onReconnect).toHaveBeenCalledTimes(1)

  await server.sendEvent('config', [{heartbeat: 15_000}])
  await server.sendEvent('heartbeat', '')
  expect(onContestHeartbeat).toHaveBeenCalledWith()
  await pass(16_999)
  expect(onReconnect).toHaveBeenCalledTimes(1)
  await pass(1)
  expect(onReconnect).toHaveBeenCalledTimes(2)
})

test('a stream without a heartbeat may be silent', async () => {
  await mount({accessToken: good, groupServiceUrl: GROUP})
  await pass(120_000)
  expect(server.requests).toHaveLength(1)
})

test('streams take the token that the app’s own renewal gives', async () => {
  const old = token({exp: inSeconds(30)})
  const freshAccessToken = jest.fn().mockResolvedValue('fresh')
  await mount({
    accessToken: `Bearer ${old}`,
    freshAccessToken,
    contestServiceUrl: CONTEST,
  })
  expect(server.open).toMatchObject([{authorization: 'Bearer fresh'}])

  // A beat right after the opening brings no new request, though the given token is still the old
  // one. A second later a beat does reopen the stream, and as the renewal now fails, the old token
  // has to serve.
  await server.sendEvent('heartbeat', '')
  expect(server.requests).toHaveLength(1)
  freshAccessToken.mockRejectedValue(new Error('offline'))
  await pass(1000)
  await server.sendEvent('heartbeat', '')
  expect(server.open).toMatchObject([{authorization: `Bearer ${old}`}])
})

test('a token that is refused before its time is renewed, but not the new one too', async () => {
  const fresh = token({})
  const freshAccessToken = jest.fn().mockResolvedValue(fresh)
  const props = {freshAccessToken, contestServiceUrl: CONTEST}
  server.answer = {status: 401, kind: 'text/plain'}
  const {update} = await mount({...props, accessToken: good})
  await pass(300)
  expect(server.requests.at(-1)?.authorization).toBe(`Bearer ${fresh}`)
  await update({...props, accessToken: fresh})
  await pass(60_000)
  // The server refuses `fresh` for a minute as well, yet the renewal is asked just once, with the
  // token that was refused first. Otherwise a server that refuses whatever it gets would cause
  // endless renewals.
  expect(freshAccessToken.mock.calls).toEqual([[good]])
})

test('no stream waits for long for a token that doesn’t come', async () => {
  const old = token({exp: inSeconds(30)})
  await mount({
    accessToken: old,
    // Never settles, so only the listener's own time limit can let the stream open.
    freshAccessToken: () => new Promise(() => {}),
    contestServiceUrl: CONTEST,
  })
  await pass(3000)
  expect(server.open).toMatchObject([{authorization: `Bearer ${old}`}])
})

test('a contest that is joined while the token is renewed isn’t called followed too early', async () => {
  const onFollowing = jest.fn()
  const freshAccessToken = jest.fn().mockResolvedValue('fresh')
  const props = {
    accessToken: token({exp: inSeconds(30)}),
    freshAccessToken,
    contestServiceUrl: CONTEST,
    // Notes which stream is open at the moment of the call, so a call that comes too early shows
    // the old interests.
    onFollowing: () => onFollowing(openUrls().at(-1)),
  }
  const open = server.holdAnswers()
  const {update} = await mount({...props, contestInterests: ['c1']})
  // From here on a renewal takes a second. The answer for `c1` arrives in that gap, before `c1,c2`
  // can be asked for with the new token.
  freshAccessToken.mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return 'fresh'
  })
  await update({...props, contestInterests: ['c1', 'c2']})
  open()
  await pass(2000)
  expect(onFollowing).toHaveBeenLastCalledWith(`${CONTEST}?interests=c1,c2`)
})

test('in the background nothing is open, whatever was on its way', async () => {
  const onReconnect = jest.fn()
  await mount({accessToken: good, contestServiceUrl: CONTEST, onReconnect})
  await server.close()
  // The pause after the close is still running, and its end must not open a stream in the
  // background.
  changePhase('background')
  await pass(60_000)
  expect(openUrls()).toEqual([])
  changePhase('active')
  await settle()
  expect(openUrls()).toEqual([CONTEST])
  expect(onReconnect).not.toHaveBeenCalled()
})

test('leaving during a refresh or an error’s pause leaves nothing behind', async () => {
  const view = render(
    <ServerSentEventListener
      accessToken={token({exp: 1})}
      freshAccessToken={async () => 'fresh'}
      contestServiceUrl={CONTEST}
    />,
  )
  // The renewal is still under way; its token comes after the unmount and must not lead to a
  // request.
  view.unmount()
  await settle()
  expect(server.requests).toEqual([])

  const {unmount} = await mount({accessToken: good, contestServiceUrl: CONTEST})
  await server.close()
  unmount()
  // Unmounting has to cancel the pause itself: a timer left over would fire for a listener that is
  // gone.
  expect(jest.getTimerCount()).toBe(0)
  await pass(60_000)
  expect(openUrls()).toEqual([])
})
