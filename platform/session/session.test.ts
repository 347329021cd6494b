/*
 * Drives `createSession` against a simulated device: a browser is one map that several windows
 * share, each with a session of its own. A write through one window makes the others look, as in a
 * real browser. The tests slow down, break or hang the device, then compare what a window knows,
 * what its listeners heard and what the map holds. Much of the work goes on after a call has
 * returned, so several tests wait for `settled` before they compare.
 */
import {start} from '@platform/async/start'
import type {Answer} from '@platform/http/answers'
import {inTurn} from '@platform/windows/inTurn'
import {createSession, RECORD} from './createSession'
import type {Session} from './exchange'

/**
 * Only the middle part carries anything: the claims, with `exp` in seconds. Here 30 seconds left
 * count as ending soon, and 3600 don't. Calls at different moments give different tokens, so a
 * test that compares has to keep the object.
 */
const token = (secondsLeft: number, uid = 'ann') => {
  const claims = {uid, exp: Date.now() / 1000 + secondsLeft}
  return `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`
}
const of = (userId: string): Session => ({
  userId,
  accessToken: token(30, userId),
  refreshToken: `${userId} once`,
})
/**
 * Has no `userId`: a renewal puts these tokens over the session it holds and keeps that one's
 * player.
 */
const fresh = {accessToken: token(3600), refreshToken: 'next'}
const good: Answer = {status: 200, data: fresh}
const refusal: Answer = {status: 401, data: {code: 'auth.3'}}

let browsers = 0

/** A browser's windows, which hear of each other's writes as real ones do. */
function browser(kept?: Session) {
  browsers += 1
  // Part of each lock's name, so that the windows of one browser wait for each other but not for
  // those of another test.
  const own = browsers
  const storage = new Map<string, string>()
  // Goes straight to the map, past the delay, the failure and the news to other windows.
  const write = (session: Session) =>
    storage.set(RECORD, JSON.stringify(session))
  if (kept) write(kept)
  const all: {look(): Promise<unknown>}[] = []
  const device = {isBroken: false, delay: async () => {}}

  function create() {
    // Never resolves, as `startAnew` promises where it does something: `follow` stops there, and
    // the window keeps its old player.
    const startAnew = jest.fn(() => new Promise<void>(() => {}))
    const window = createSession({
      place: {
        async getItem(key) {
          await device.delay()
          return storage.get(key) ?? null
        },
        async setItem(key, text) {
          await device.delay()
          if (device.isBroken) throw new Error('The disk is full')
          storage.set(key, text)
          // The writer itself hears nothing, just as storage events only reach other windows.
          for (const other of all) if (other !== window) start(other.look())
        },
      },
      windows: {
        alone: (name, work) => inTurn(`${own} ${name}`, work),
        startAnew,
      },
    })
    const seen: string[] = []
    window.onChange(({why, now}) => seen.push(`${why} ${now?.userId}`))
    all.push(window)
    // Added to the session itself. A spread copy would read the `renewal` accessor once and keep
    // that value, and wouldn't be the object that `all` holds.
    return Object.assign(window, {seen, startAnew})
  }
  async function open() {
    const window = create()
    await window.open()
    return window
  }
  // Null when nothing was ever written, `{}` after a sign-out.
  const holds = () => JSON.parse(storage.get(RECORD) ?? 'null')
  return {create, open, holds, write, device}
}
type Window = ReturnType<ReturnType<typeof browser>['create']>

/**
 * Needs real timers; under fake ones it would wait until somebody moves the clock.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 5))

test('a player who was signed in still is after a restart', async () => {
  const {open, holds} = browser()
  const first = await open()
  expect(first.now()).toBeUndefined()
  const ann = of('ann')
  first.begin(ann)
  expect(first.now()).toEqual(ann)
  await settled()
  expect((await open()).now()).toEqual(ann)
  await first.end()
  expect(holds()).toEqual({})
})

test('a session of an earlier version is taken over once', async () => {
  const {create, holds} = browser()
  const find = jest.fn(async () => of('ann'))
  const forget = jest.fn(async () => expect(holds().userId).toBe('ann'))
  const launch = async () => {
    const window = create()
    window.takeOverFrom({find, forget})
    await window.open()
    await settled()
    return window
  }
  const first = await launch()
  expect([first.now()?.userId, holds().userId]).toEqual(['ann', 'ann'])
  await first.end()
  // The sign-out has left `{}`, which isn't null, so `find` isn't asked again and ann doesn't come
  // back.
  expect((await launch()).now()).toBeUndefined()
  expect([find.mock.calls.length, forget.mock.calls.length]).toEqual([1, 1])
})

test('who signs in while the device is read has the last word', async () => {
  const {create, device} = browser(of('ann'))
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  device.delay = () => held
  const window = create()
  // Not awaited: the read has to hang while ben signs in. It then finds `isRead` set and drops
  // ann.
  const opening = window.open()
  window.begin(of('ben'))
  release()
  expect(await opening).toMatchObject({userId: 'ben'})
})

test.each<[string, (window: Window) => unknown]>([
  ['comes in', window => window.enter(of('ben'))],
  ['leaves', window => window.end()],
  ['has to leave', window => window.lose()],
  ['is no longer known', window => window.renew(async () => refusal)],
  ['is known anew', window => window.renew(async () => good)],
])('the device knows before the player that somebody %s', async (_, act) => {
  const {open, holds} = browser(of('ann'))
  const window = await open()
  const kept: unknown[] = []
  // Taken inside the listener, at the very moment of the change. Nobody is `{}` on both sides.
  window.onChange(({now}) => kept.push([holds(), now ?? {}]))
  // The refused renewal rejects after it has ended the session; here only the order counts.
  await Promise.resolve(act(window)).catch(() => {})
  await settled()
  expect(kept).toHaveLength(1)
  for (const [held, seen] of kept as unknown[][]) expect(held).toEqual(seen)
})

test('a device that hangs keeps nobody out', async () => {
  jest.useFakeTimers()
  const {open, device} = browser()
  const window = await open()
  // Set after `open`, whose read would hang as well.
  device.delay = () => new Promise(() => {})
  const entering = window.enter(of('ann'))
  await jest.advanceTimersByTimeAsync(3000)
  expect(await entering).toBe(true)
  expect(window.now()?.userId).toBe('ann')
  jest.useRealTimers()
})

test('an older write never lands on a newer one, and what fails is tried again', async () => {
  jest.useFakeTimers()
  const {open, holds, device} = browser()
  const window = await open()
  // The first write takes 50 ms, the second none. Without turns ben could land first and be
  // covered by ann.
  const delays = [50, 0]
  device.delay = () =>
    new Promise(resolve => setTimeout(resolve, delays.shift() ?? 0))
  window.begin(of('ann'))
  window.begin(of('ben'))
  await jest.advanceTimersByTimeAsync(100)
  expect(holds().userId).toBe('ben')

  device.isBroken = true
  const ending = window.end()
  // `end` stops waiting after 3000 ms, while the attempts to save go on.
  await jest.advanceTimersByTimeAsync(3000)
  await ending
  // The device still holds ben, but `isSaved` is false, so `follow` returns before it reads him
  // back.
  window.look()
  await jest.advanceTimersByTimeAsync(100)
  expect(window.now()).toBeUndefined()
  device.isBroken = false
  await jest.advanceTimersByTimeAsync(30_000)
  expect(holds()).toEqual({})
  jest.useRealTimers()
})

test.each<[string, (window: Window) => unknown, string]>([
  ['signed out', window => window.end(), 'elsewhere undefined'],
  ['renewed', window => window.renew(async () => good), 'elsewhere ann'],
])('who is %s in one window is so in the others', async (_, act, news) => {
  const {open} = browser(of('ann'))
  const [here, there] = [await open(), await open()]
  await act(here)
  await settled()
  expect(there.seen).toEqual(['read ann', news])
  expect(there.now()).toEqual(here.now())
})

test('another player in one window makes the others start anew', async () => {
  const {open, holds} = browser(of('ann'))
  const [here, there] = [await open(), await open()]
  here.begin(of('ben'))
  await settled()
  expect(there.startAnew).toHaveBeenCalledTimes(1)
  // It may live a moment longer.
  there.renew(async () => good)
  await settled()
  // The other window still takes ann for its player; had it saved its renewal, ben would be gone.
  expect(holds().userId).toBe('ben')
})

test('a token that counts once is renewed once for all windows', async () => {
  const {open} = browser(of('ann'))
  const [here, there] = [await open(), await open()]
  const send = jest.fn(async () => good)
  // A second request would be refused, as with a refresh token that is already spent.
  send.mockResolvedValueOnce(good).mockResolvedValue(refusal)
  // Calls in one window share `session.renewal`. The other window gets its turn later, finds that
  // its token is no longer the outdated one, and sends nothing.
  const tokens = await Promise.all([
    here.freshAccessToken(send),
    here.renew(send).then(() => here.now()?.accessToken),
    there.freshAccessToken(send),
  ])
  expect(new Set(tokens)).toEqual(new Set([fresh.accessToken]))
  expect(send).toHaveBeenCalledTimes(1)
})

test('a token that was refused before its time is renewed', async () => {
  const window = await browser(of('ann')).open()
  window.begin({...of('ann'), accessToken: token(3600, 'ann')})
  const refused = window.now()?.accessToken
  const send = jest.fn(async () => good)
  // The second time the refused token is no longer the current one, so the new one comes back
  // without a request.
  for (const _ of [1, 2]) {
    expect(await window.freshAccessToken(send, refused)).toBe(fresh.accessToken)
  }
  expect(send).toHaveBeenCalledTimes(1)
})

test('the next player waits for no renewal of the last one', async () => {
  const window = await browser(of('ann')).open()
  start(window.renew(() => new Promise(() => {})))
  await settled()
  // Another `userId` drops the pending renewal in `take`; else the call below would wait for it
  // forever. With 3600 seconds left, ben needs none of his own.
  window.begin({...of('ben'), accessToken: token(3600, 'ben')})
  const send = jest.fn(async () => good)
  expect(await window.freshAccessToken(send)).toBe(window.now()?.accessToken)
})

test('a log-out in one window outlives a renewal that the other has begun', async () => {
  const {open, holds} = browser(of('ann'))
  const [here, there] = [await open(), await open()]
  let answer = (_: Answer) => {}
  const renewing = here.renew(
    () =>
      new Promise(resolve => {
        answer = resolve
      }),
  )
  // Lets the request go out before the other window signs out.
  await settled()
  await there.end()
  answer(good)
  // Resolves although the new tokens are dropped: there is no player left to renew for.
  await renewing
  expect([here.now(), there.now(), holds()]).toEqual([undefined, undefined, {}])
})

test('who signs in while the renewal of another player is being saved stays', async () => {
  const {open, holds, device} = browser(of('ann'))
  const window = await open()
  await window.renew(async () => {
    // Counts from the answer on: step 1 is the read in `follow`, step 2 the saving of ann's new
    // tokens.
    let steps = 0
    device.delay = async () => {
      steps += 1
      // The device has been read, and is written now.
      if (steps === 2) window.begin(of('ben'))
    }
    return good
  })
  await settled()
  // The tokens for ann do land, but ben's own write waits for its turn and comes after them.
  expect([window.now()?.userId, holds().userId]).toEqual(['ben', 'ben'])
})

test.each<[string, Answer, string[]]>([
  ['the API refuses', refusal, ['read ann', 'lost undefined']],
  ['a firewall answers', {status: 403, data: '<html>'}, ['read ann']],
  ['a gateway answers', {status: 404, data: ''}, ['read ann']],
  [
    'only half a session comes',
    {status: 200, data: {accessToken: 'a', refreshToken: ''}},
    ['read ann'],
  ],
])('a renewal to which %s', async (_, answer, seen) => {
  const window = await browser(of('ann')).open()
  // These words tell the error from the one for a missing session.
  await expect(window.renew(async () => answer)).rejects.toThrow('not renewed')
  expect(window.seen).toEqual(seen)
})

test('a refused token ends nothing when another window has a newer one', async () => {
  const {open, write} = browser(of('ann'))
  const window = await open()
  // No window is told, so `lose` has to find the newer token by looking. The second time the
  // device has nothing newer, and the session ends.
  write({...fresh, userId: 'ann'})
  await window.lose()
  expect(window.now()).toMatchObject(fresh)
  await window.lose()
  expect(window.now()).toBeUndefined()
})
