/*
 * Drives single streams and the reconnecting source against a `server` that takes the place of
 * `fetch`, under faked timers. A test opens a stream, lets pending promises run, then feeds, ends
 * or refuses it through `server`, whose `requests` and `open` lists show what was asked for and
 * what is still live. Time moves only where a test advances it, so pauses are measured to the
 * millisecond.
 */
import {ReconnectingEventSource} from '.'
import {EventSourceUtil} from './EventSourceUtil'
import {StreamServer, settle} from './testing/StreamServer'

let server: StreamServer
beforeEach(() => {
  // Fakes `Date` too, which `Pauses` reads to tell how long a stream lasted, so advancing the
  // timers also ages an open stream.
  jest.useFakeTimers()
  server = new StreamServer()
  server.start()
})
afterEach(() => {
  server.stop()
  jest.useRealTimers()
})

const options = {bearerToken: 'Bearer abc', interests: '', patience: 5000}

test.each([
  ['https://x.test/live', 'a,b', 'https://x.test/live?interests=a,b'],
  ['https://x.test/live?v=2', 'a&b', 'https://x.test/live?v=2&interests=a%26b'],
  ['https://x.test/live', '', 'https://x.test/live'],
])('the token stays out of the address (%s, %s)', (url, interests, asked) => {
  // The request goes out before `create` returns, so it can be checked without settling first.
  EventSourceUtil.create(url, {...options, interests})
  expect(server.requests).toMatchObject([
    {url: asked, authorization: 'Bearer abc'},
  ])
})

test('without an address nothing opens', () => {
  expect(EventSourceUtil.create('', options)).toBeUndefined()
  expect(EventSourceUtil.kill(undefined)).toBeUndefined()
  expect(server.requests).toEqual([])
})

test('events arrive whole, however the network cuts them', async () => {
  const stream = EventSourceUtil.create('https://x.test', options)!
  const heard: string[] = []
  // Added before the handler that counts, so its throw would silence that one if `tell` let it
  // through.
  stream.addEventListener('score', () => {
    throw new Error('a broken handler')
  })
  stream.addEventListener('score', ({data}) => heard.push(data))
  // The two UTF-8 bytes of "é", sent apart: the decoder has to hold the first until the second
  // arrives.
  const [first, rest] = [new Uint8Array([0xc3]), new Uint8Array([0xa9])]
  await server.send([
    'event: sco',
    're\ndata: {"name":"Ren',
    first,
    rest,
    '"}\n\n: a comment\n\nevent: other\ndata: 1\n\nevent: score\r\ndata: 2\r\n\r\n',
  ])
  expect(heard).toEqual(['{"name":"René"}', '2'])
})

test.each([
  ['refuses', {status: 401, kind: 'text/event-stream'}, 401],
  ['answers with a page', {status: 200, kind: 'text/html'}, 200],
  ['cannot be reached', undefined, undefined],
])('a server that %s is one error', async (_, answer, status) => {
  server.answer = answer
  const stream = EventSourceUtil.create('https://x.test', options)!
  const onerror = jest.fn()
  stream.onerror = onerror
  await settle()
  expect(onerror).toHaveBeenCalledTimes(1)
  // A page with status 200 still fails, on its content type, and reports the 200. An unreachable
  // server gave no answer, so there is no status.
  expect(onerror.mock.calls[0][0].status).toBe(status)
})

test('an ended stream reports an error, a closed one is silent', async () => {
  for (const [end, errors] of [
    ['server', 1],
    ['app', 0],
  ] as const) {
    const stream = EventSourceUtil.create('https://x.test', options)!
    const onerror = jest.fn()
    const onScore = jest.fn()
    stream.onerror = onerror
    stream.addEventListener('score', onScore)
    await settle()
    if (end === 'server') await server.close()
    else {
      // Killing aborts the signal, and `end` returns early once that is aborted, so `onerror`
      // stays quiet.
      EventSourceUtil.kill(stream)
      await settle()
      expect(server.open).toEqual([])
    }
    expect(onerror).toHaveBeenCalledTimes(errors)
  }
})

test('a source told to reconnect waits longer each time, and anew after one that lasted', async () => {
  const source = new ReconnectingEventSource('https://x.test')
  source.addEventListener('state', ({data, target}) => {
    // The source never reopens by itself; this listener asks for it after each end or failed try.
    if (data === ReconnectingEventSource.CLOSED) target.reconnect()
  })
  await settle()
  server.answer = undefined
  await server.close()

  // The stream closed at age 0, so the pauses start at 1000 and double with each refused try. The
  // third refusal has already taken 8000 as the next one.
  for (const pause of [1000, 2000, 4000]) {
    const before = server.requests.length
    await jest.advanceTimersByTimeAsync(pause - 1)
    expect(server.requests).toHaveLength(before)
    await jest.advanceTimersByTimeAsync(1)
    expect(server.requests).toHaveLength(before + 1)
  }

  server.answer = {status: 200, kind: 'text/event-stream'}
  await jest.advanceTimersByTimeAsync(8000)
  // Something on the way may close each as soon as it opens.
  await server.close()
  let before = server.requests.length
  // A stream that opened and closed at once resets nothing, so the pause doubles from 8000 to
  // 16,000.
  await jest.advanceTimersByTimeAsync(15_999)
  expect(server.requests).toHaveLength(before)
  // The first millisecond opens the stream and the other 5000 bring it exactly to the age that
  // counts as lasting, so the next pause is 1000 again.
  await jest.advanceTimersByTimeAsync(5001)
  await server.close()
  before = server.requests.length
  await jest.advanceTimersByTimeAsync(1000)
  expect(server.requests).toHaveLength(before + 1)
})

test('each opening is told, and no event that did not come', async () => {
  const source = new ReconnectingEventSource('https://x.test')
  const onScore = jest.fn()
  const opened = jest.fn()
  source.addEventListener('score', onScore)
  source.addEventListener('state', ({data}) => {
    if (data === ReconnectingEventSource.OPEN) opened()
  })
  await settle()
  expect(opened).toHaveBeenCalledTimes(1)
  await server.close()
  source.reconnect()
  await jest.advanceTimersByTimeAsync(1000)
  expect(opened).toHaveBeenCalledTimes(2)
  expect(onScore).not.toHaveBeenCalled()
})

test('closing a source also ends a reconnect that was on its way', async () => {
  const source = new ReconnectingEventSource('https://x.test')
  await settle()
  source.reconnect()
  source.close()
  // Longer than the longest pause of 30,000, so a reconnect that survived `close` would show up as
  // a second request.
  await jest.advanceTimersByTimeAsync(60_000)
  expect(server.requests).toHaveLength(1)
  expect(source.readyState).toBe(ReconnectingEventSource.CLOSED)
})
