/** @jest-environment node */
import {get, type IncomingMessage} from 'node:http'
import tokens from '../developmentTokens.json'
import {servedBackend} from '../testing/servedBackend'

const server = servedBackend()

/**
 * Resolves as soon as the response's head is there; the body of a stream stays open, so waiting
 * for its end would never finish.
 */
const connect = (path: string, authorization?: string) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    const headers = authorization ? {authorization} : {}
    get(`${server.url}${path}`, {headers}, resolve).on('error', reject)
  })

/** Waits until the stream has said this many events. */
async function hear(stream: IncomingMessage, count: number) {
  let text = ''
  // Leaving a plain loop would destroy the stream, and a second `hear` on it would have nothing
  // left to read.
  for await (const chunk of stream.iterator({destroyOnReturn: false})) {
    text += chunk
    // An event may be split between chunks, so the whole text is matched anew each time. The
    // opening `: open` has no event line and isn't counted.
    const events = [...text.matchAll(/event: (.*)\ndata: (.*)\n\n/g)]
    if (events.length >= count)
      return events.map(([, name, data]) => [name, data])
  }
  throw new Error('The stream ended')
}

test('a listener hears its own interests, and a heartbeat on the contest stream', async () => {
  const bearer = `Bearer ${tokens.anonymous}`
  const stream = await connect('/streams/contest?interests=c1,c2', bearer)
  expect(await hear(stream, 2)).toEqual([
    ['config', '[{"heartbeat":30000}]'],
    ['heartbeat', '{}'],
  ])
  const tell = (interest: string) =>
    server.backend.streams.publish({
      kind: 'contest',
      event: 'contestUpdated',
      data: {contestId: interest},
      interest,
    })
  // Publishing returns how many listeners were told: this stream asked for c1 and c2, so c3
  // reaches nobody and c2 reaches one.
  expect([tell('c3'), tell('c2')]).toEqual([0, 1])
  // c3 was published first, so hearing c2 alone shows that c3 was held back.
  expect(await hear(stream, 1)).toEqual([
    ['contestUpdated', '{"contestId":"c2"}'],
  ])
  stream.destroy()
})

test('only the golf updates open without a token', async () => {
  const refused = await connect('/streams/group')
  expect(refused.statusCode).toBe(401)
  refused.destroy()
  const open = await connect('/api/v1/contests/updates/quorin')
  expect(open.statusCode).toBe(200)
  open.destroy()
})
