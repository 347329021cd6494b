/*
 * Runs real SessionRenewal objects against holders made of a plain object and a mocked send. Sides
 * that hold the same refresh token meet in the module's shared maps, which is how one exchange can
 * serve several of them.
 */
import type {Answer} from '@platform/http/answers'
import {SessionRenewal} from './SessionRenewal'

const token = (secondsLeft: number) => {
  const claims = {exp: Date.now() / 1000 + secondsLeft}
  return `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`
}
const fresh = {accessToken: token(3600), refreshToken: 'r2'}
const good: Answer = {status: 200, data: fresh}

/** One side of the app, signed in with a token that is about to end. */
function side(answer: Answer = good, refreshToken = 'r1') {
  // Thirty seconds is within the one-minute margin of expiresSoon, so freshAccessToken has to
  // renew. Each side stays registered through later tests, so each gets its own held object and
  // its own listener.
  const held = {accessToken: token(30), refreshToken}
  const send = jest.fn(async () => answer)
  const renewal = new SessionRenewal({
    held: () => held,
    keep: session => Object.assign(held, session),
    send,
  })
  const onLost = jest.fn()
  renewal.onLost(onLost)
  return {held, send, renewal, onLost}
}

test('one exchange serves both sides, their requests and their streams', async () => {
  const golf = side()
  const fantasy = side()
  const tokens = await Promise.all([
    golf.renewal.freshAccessToken(),
    fantasy.renewal.freshAccessToken(),
    fantasy.renewal.start().then(() => fantasy.held.accessToken),
  ])
  expect(new Set(tokens)).toEqual(new Set([fresh.accessToken]))
  expect([golf.held, fantasy.held]).toEqual([fresh, fresh])
  // Which side sends depends on who gets there first, so the calls are added up.
  expect(golf.send.mock.calls.length + fantasy.send.mock.calls.length).toBe(1)
})

test('a side that rests gets the new session too, another player’s doesn’t', async () => {
  const golf = side()
  const fantasy = side()
  const other = side(good, 'other')
  await golf.renewal.start()
  expect(fantasy.held).toEqual(fresh)
  expect(other.held.refreshToken).toBe('other')
})

test('who has signed out during the renewal stays signed out', async () => {
  const golf = side()
  const renewing = golf.renewal.start()
  // This comes while renew still waits for held(). The changed count of sign-outs makes it return
  // before anything is sent, so start resolves and r1 stays.
  golf.renewal.abandon()
  await renewing
  expect(golf.held.refreshToken).toBe('r1')
})

test.each<[string, Answer, number]>([
  ['the API refuses', {status: 401, data: {code: 'auth.3'}}, 1],
  ['a firewall answers', {status: 403, data: '<html>'}, 0],
  ['a gateway answers', {status: 404, data: ''}, 0],
])('when %s, the session is lost %i time(s)', async (_, answer, times) => {
  const golf = side(answer)
  // Without a session in the answer start rejects in all three cases; only the API's own refusal
  // also tells the listeners.
  await expect(golf.renewal.start()).rejects.toThrow('not renewed')
  expect(golf.onLost).toHaveBeenCalledTimes(times)
})
