/*
 * Drives reads for stores, single screens and growing lists through lost connections, refusals,
 * presses and changes of player. Timers run only while `pass` moves the fake clock, so a test
 * decides exactly what overlaps: it starts something, passes part of its delay, then interferes.
 * The reads share one client for the whole file, hence the subjects of each test have keys of
 * their own. The first test throws dice over everything at once; each of the others holds a few
 * rules still, with fixed delays and outcomes.
 */
import {start} from '@platform/async/start'
import {type Connection, network} from '@platform/network'
import {session} from '@platform/session'
import {dice, seeds} from '@platform/testing/dice'
import {act, renderHook} from '@testing-library/react-native'
import {useLayoutEffect} from 'react'
import {readMissed, readNow, readSoon} from '.'
import {makeNews} from './news'
import {usePages} from './usePages'
import {useRead} from './useRead'

let connect = (_: Connection) => {}
beforeEach(() => {
  jest.useFakeTimers()
  const listeners = new Set<(connection: Connection) => void>()
  connect = connection => {
    // Goes through a copy: a listener that is added while the news is given out would otherwise be
    // called in the same round.
    for (const listener of [...listeners]) listener(connection)
  }
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  })
  signIn('ann')
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const signIn = (userId: string) =>
  void session.begin({userId, accessToken: userId, refreshToken: userId})
/**
 * The async advance lets promises settle between timers, and `act` lets React draw what came of
 * them, so the hooks' results can be looked at right after it.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

type Contest = {_id: string; version: number; owner: string}

/**
 * A contest changes all the time and is read by two paths, over a connection that comes and
 * goes, by players who come and go.
 */
test.each(seeds(12))(
  'whatever the order, the newest stands (SEED=%i)',
  async seed => {
    const {next: random, oneOf} = dice(seed)
    // The code under test draws from the same dice, so a seed replays its random delays as well as
    // the steps.
    jest.spyOn(Math, 'random').mockImplementation(random)

    let version = 1
    /** The newest that an event has said: no answer may undo it. */
    let told = 0
    let isOnline = true
    let isCalm = false
    jest
      .spyOn(network, 'fetch')
      .mockImplementation(async () => ({isConnected: isOnline}))
    const news = makeNews<Contest>()
    const player = () => session.now()?.userId ?? ''
    const held: {contest?: Contest} = {}
    const wrong: unknown[] = []
    let asked = 0

    // The owner is noted before the waiting and the version in the middle of it. A change during
    // the second wait therefore makes the answer old before it arrives: it found 3, the contest is
    // at 4, and `news` has to lay the 4 over it if an event told of it.
    const ask = async () => {
      const owner = player()
      asked++
      const wait = () =>
        new Promise(resolve => setTimeout(resolve, random() * 1500))
      return news.read(async () => {
        await wait()
        const found = {_id: 'c', version, owner}
        await wait()
        // Being offline counts at the moment of answering, so a connection that goes during the
        // waits loses the answer too. On top of that, three in ten are lost until it is calm.
        if (!isOnline || (!isCalm && random() < 0.3)) throw new Error('lost')
        return [found]
      })
    }
    const take = ([contest]: Contest[]) => {
      // Collected and not thrown: `asking` calls `take` inside its `try`, so an error from here
      // would be taken for a failed answer and asked again.
      if (contest?.owner !== player() || contest.version < told) {
        wrong.push({contest, told, player: player()})
      }
      held.contest = contest
    }
    // The paths have different keys, so they are read independently and may overtake each other,
    // though both bring the same record. The seed in the key keeps the runs apart.
    const read = (when: typeof readNow, path: string) =>
      void when({key: ['golf', path, seed], ask, take})
    const screen = () =>
      renderHook(() => useRead({key: ['golf', 'screen', seed], ask: ask, take}))

    let shown: ReturnType<typeof screen> | undefined = screen()
    const steps = {
      change() {
        version++
        // Some events say what has changed, others only that something has.
        if (held.contest && random() < 0.5) {
          // Only an event that names the version raises the bar. After one that merely says
          // something has changed, an older answer may still be taken, as long as the read that
          // follows brings the newest.
          told = version
          news.tell('c', {version})
          held.contest = {...held.contest, version}
        }
        read(readSoon, oneOf(['contest', 'list']))
      },
      press: () => read(readNow, oneOf(['contest', 'list'])),
      pull: () => void shown?.result.current.readNow(),
      enter() {
        shown ??= screen()
      },
      leave() {
        shown?.unmount()
        shown = undefined
      },
      connection() {
        isOnline = !isOnline
        connect({isConnected: isOnline})
      },
      player() {
        // What one player is told says nothing to the next.
        told = 0
        held.contest = undefined
        // The dice may pick the player who is already there, so signing in again as the same one
        // is covered too.
        act(() => signIn(oneOf(['ann', 'ben'])))
        read(readNow, 'contest')
      },
    }
    for (let step = 0; step < 80; step++) {
      const name = random() < 0.5 ? 'change' : oneOf(Object.keys(steps))
      steps[name as keyof typeof steps]()
      // A step comes at most 900 ms after the last, while an answer may take up to 3000: several
      // steps usually fall within one answer.
      await pass(random() * 900)
    }

    isCalm = true
    isOnline = true
    connect({isConnected: true})
    // This last change leaves one more read to do after all the disorder. Whatever was pausing or
    // on its way has 90 seconds to land, and then the store must hold this version for the player
    // of now.
    steps.change()
    await pass(90_000)
    expect(wrong).toEqual([])
    expect(held.contest).toEqual({_id: 'c', version, owner: player()})

    // Nothing goes on by itself.
    asked = 0
    // A minute of silence, with the screen still open if the dice left it so: a retry that
    // outlived its answer would show up here as another question.
    await pass(60_000)
    expect(asked).toBe(0)
    shown?.unmount()
  },
)

test.each([
  ['a slow answer', 2500, 1500, 5],
  ['five changes a second', 50, 200, 5],
])(
  '%s keeps nothing back, and a busy subject rests',
  async (name, wait, pause, most) => {
    const landed = jest.fn()
    const ask = jest.fn(() => new Promise(resolve => setTimeout(resolve, wait)))
    for (let time = 0; time < 15_000; time += pause) {
      start(readSoon({key: ['golf', name], ask, take: landed}))
      await pass(pause)
    }
    // Over 15 seconds the first row sends 10 events and the second 75, yet 5 questions are the
    // most allowed. At least 3 answers must land as well: events that keep coming may not void the
    // answer on its way again and again.
    expect(ask.mock.calls.length).toBeLessThanOrEqual(most)
    expect(landed.mock.calls.length).toBeGreaterThanOrEqual(most - 2)
  },
)

class Refused extends Error {
  readonly statusCode = 403
}

test('a failure stands until a press or an answer, and only a refusal ends the asking', async () => {
  // Taken one by one. The first failure is tried again by itself, the refusal ends that, and each
  // press below takes one of the last two.
  const outcomes: (Error | string)[] = [
    new Error('lost'),
    new Refused('no'),
    new Error('lost'),
    'leagues',
  ]
  const ask = jest.fn(async () => {
    await new Promise(resolve => setTimeout(resolve, 100))
    const outcome = outcomes.shift()
    if (outcome instanceof Error) throw outcome
    return outcome
  })
  const seen: unknown[] = []
  const {result} = renderHook(() => {
    const read = useRead({key: ['golf', 'leagues'], ask})
    const {isLoading, hasFailed, answer} = read
    const shown = isLoading ? 'spinner' : hasFailed ? 'failure' : answer
    // Only changes are noted. Two tries that both fail thus read as a single 'failure', and a
    // spinner flashing up between them would be caught.
    if (shown !== seen.at(-1)) seen.push(shown)
    return read
  })
  await pass(60_000)
  expect(ask).toHaveBeenCalledTimes(2)
  expect(seen).toEqual(['spinner', 'failure'])

  // A press doesn't wait for the next try.
  for (const _ of ['lost', 'leagues']) {
    act(() => void result.current.readNow())
    await pass(50)
    // The answer takes 100 ms, so the first 50 show the spinner and these 100 bring the outcome.
    // The second press falls in the pause after 'lost' and must cut it short.
    await pass(100)
  }
  expect(seen.slice(2)).toEqual(['spinner', 'failure', 'spinner', 'leagues'])
})

test('a press is seen at once, also while the app tries by itself', async () => {
  const lost = async () => {
    await new Promise(resolve => setTimeout(resolve, 5000))
    throw new Error('lost')
  }
  const ask = jest.fn(async () => 'leagues')
  ask.mockImplementationOnce(lost).mockImplementationOnce(lost)
  const seen: unknown[] = []
  const {result} = renderHook(() => {
    const read = useRead({key: ['golf', 'slow leagues'], ask})
    const {isLoading, hasFailed, answer} = read
    seen.push(isLoading ? 'spinner' : hasFailed ? 'failure' : answer)
    return read
  })
  // The first try fails at 5000 ms and the second is under way by 8000. It would fail by 13,000 at
  // the latest, which the 5000 ms after the press cover: that failure must not show through.
  await pass(8000)
  expect(ask).toHaveBeenCalledTimes(2)
  expect(seen.at(-1)).toBe('failure')
  act(() => void result.current.readNow())
  await pass(0)
  expect(seen.at(-1)).toBe('spinner')
  const before = seen.length
  await pass(5000)
  expect(seen.slice(before)).not.toContain('failure')
  expect(seen.at(-1)).toBe('leagues')
})

test('after a failure the newest scoring is read, not the one that was asked for then', async () => {
  const ask = jest.fn(async (scoring: number) => scoring)
  ask.mockRejectedValueOnce(new Error('lost'))
  const {result, rerender} = renderHook(
    ({scoring}: {scoring: number}) =>
      useRead({
        key: ['golf', 'scored screen'],
        // Each drawing makes a new `ask` with its own scoring. A retry that kept the function of
        // the failed try would bring 1 here.
        ask: () => ask(scoring),
        refresh: scoring,
      }),
    {initialProps: {scoring: 1}},
  )
  await pass(0)
  rerender({scoring: 2})
  await pass(0)
  expect(result.current.answer).toBe(2)

  const take = jest.fn()
  ask.mockRejectedValue(new Error('lost'))
  for (const scoring of [1, 2]) {
    start(readSoon({key: ['golf', 'scored'], ask: () => ask(scoring), take}))
    await pass(4000)
  }
  ask.mockImplementation(async scoring => scoring)
  await pass(30_000)
  expect(take).toHaveBeenLastCalledWith(2)
})

test('a list grows on whatever happens to its pages, without a gap', async () => {
  const players = ['a', 'b']
  const lost = new Set<number>()
  const ask = async (page: number) => {
    await new Promise(resolve => setTimeout(resolve, 100))
    // `delete` is true only the first time, so a lost page fails once and is found when it is
    // asked for again.
    if (lost.delete(page)) throw new Error('lost')
    return players.slice(2 * page - 2, 2 * page)
  }
  const {result, rerender} = renderHook(
    ({scoring}: {scoring: number}) =>
      usePages({
        key: ['golf', 'standings'],
        ask,
        // A full page promises another. With two players page 1 is full and page 2 comes back
        // empty, which ends the list; with five, page 3 holds only 'e' and ends it.
        hasMore: ({length}) => length === 2,
        refresh: scoring,
      }),
    {initialProps: {scoring: 1}},
  )
  const rows = () => result.current.pages.flat().join('')
  const more = () => act(() => result.current.readMore())
  await pass(100)
  await more()
  await pass(100)
  expect([rows(), result.current.hasMore]).toEqual(['ab', false])

  // The end is reached while the list is read again.
  players.push('c', 'd', 'e')
  rerender({scoring: 2})
  // Asked for while page 1 is still being read again. The old end of the list no longer holds, so
  // page 2 has to follow the new page 1.
  await more()
  await pass(300)
  expect([rows(), result.current.hasMore]).toEqual(['abcd', true])

  lost.add(3)
  await more()
  await pass(100)
  expect(result.current).toMatchObject({hasFailed: true, isPaging: false})
  rerender({scoring: 3})
  await pass(2000)
  expect([rows(), result.current.hasFailed]).toEqual(['abcde', false])
})

test('a list without a key asks for nothing, and shares no failure', async () => {
  const ask = jest.fn(async () => Promise.reject(new Error('lost')))
  const {result} = renderHook(() =>
    [1, 2].map(() => usePages({key: undefined, ask, hasMore: () => true})),
  )
  act(() => {
    result.current[0]!.readMore()
    start(result.current[0]!.readNow())
  })
  await pass(5000)
  expect(ask).not.toHaveBeenCalled()
  // Both lists lack a key. Were they kept under a common one, what the first is made to do would
  // show in the second.
  expect(result.current[1]).toMatchObject({hasFailed: false, isLoading: false})
})

test('a list may report its end whenever it is drawn', async () => {
  const ask = jest.fn(async (page: number) => page)
  const {result} = renderHook(() => {
    const list = usePages({
      key: ['golf', 'eager'],
      ask,
      hasMore: page => page < 3,
    })
    // Without a list of dependencies the effect runs after every drawing, also while a page is
    // still on its way. No page may come twice or be left out for it.
    useLayoutEffect(list.readMore)
    return list
  })
  await pass(100)
  expect(result.current.pages).toEqual([1, 2, 3])
})

test('another list’s rows stay until this one’s are there, but not when none is asked for', async () => {
  const {result, rerender} = renderHook(
    ({name}: {name?: string}) =>
      usePages({
        key: name ? ['golf', name] : undefined,
        ask: async () => name,
        hasMore: () => true,
        keepsOthers: true,
      }),
    {initialProps: {name: 'a'} as {name?: string}},
  )
  await pass(100)
  rerender({name: 'b'})
  expect(result.current).toMatchObject({
    pages: ['a'],
    isOther: true,
    isLoading: true,
  })
  // The rows on show are still those of 'a', so this must not count as a wish for more of 'b'.
  // Every page of 'b' would be 'b' again, so a second one would be seen below.
  act(() => result.current.readMore())
  await pass(100)
  await pass(100)
  expect(result.current).toMatchObject({pages: ['b'], isOther: false})
  rerender({})
  expect(result.current.pages).toEqual([])
})

test('whoever reads anew gets the newest, though the screen is left and the clock set back', async () => {
  let version = 1
  const take = jest.fn()
  const subject = {
    key: ['golf', 'clock'] as const,
    ask: async () => {
      const found = version
      await new Promise(resolve => setTimeout(resolve, 100))
      return found
    },
  }
  const {unmount} = renderHook(() => useRead(subject))
  await pass(100)
  // The stored answer is now dated an hour ahead, and by its age it would pass for fresh. The
  // client's `staleTime` of minus infinity makes it stale all the same.
  jest.setSystemTime(Date.now() - 3_600_000)
  version++
  const reading = readNow({...subject, take})
  await pass(50)
  // Halfway through the read its only screen goes. The read has to live on for `readNow`, which
  // watches the subject itself until it is done.
  unmount()
  await pass(100)
  expect(await reading).toBe(2)
  expect(take.mock.calls).toEqual([[2]])
})

test('who presses and leaves takes no other’s read along', async () => {
  const ask = jest.fn(async () => 'found')
  ask.mockImplementationOnce(async () => {
    await new Promise(resolve => setTimeout(resolve, 100))
    throw new Error('lost')
  })
  const subject = {key: ['golf', 'left'] as const, ask}
  const reading = readNow(subject)
  await pass(0)
  const {result, unmount} = renderHook(() => useRead(subject))
  start(result.current.readNow())
  // The screen joins a read that is already going, presses and leaves at once. The first reader
  // still waits and must get its answer, not a cancellation.
  unmount()
  await pass(100)
  expect(await reading).toBe('found')
})

test('an opened screen and a pull ask at once, and from the top', async () => {
  const lost = new Set([2])
  const asked: number[] = []
  const ask = async (page: number) => {
    asked.push(page)
    // Stays lost until the set is cleared, so the list keeps pausing on page 2. The pull must not
    // continue there but begin with page 1.
    if (lost.has(page)) throw new Error('lost')
    return page
  }
  const open = () =>
    renderHook(() =>
      usePages({key: ['golf', 'pulled'], ask, hasMore: last => last < 2}),
    )
  const {result} = open()
  await pass(0)
  act(() => result.current.readMore())
  await pass(0)
  asked.length = 0
  act(() => void result.current.readNow())
  await pass(0)
  expect(asked.slice(0, 1)).toEqual([1])

  lost.clear()
  open()
  await pass(0)
  expect(result.current).toMatchObject({pages: [1, 2], hasFailed: false})
})

test('what was missed is read once, wherever it is shown', async () => {
  const asked: string[] = []
  const show = (section: 'golf' | 'fantasy') =>
    renderHook(() =>
      useRead({
        key: [section, 'shown'],
        ask: async () => asked.push(section),
      }),
    )
  const shown = [show('golf'), show('golf'), show('fantasy')]
  await pass(0)
  asked.length = 0
  start(readMissed('golf'))
  start(readMissed('golf'))
  await pass(10_000)
  // Two screens show the golf subject and it is reported missed twice, yet one question serves
  // them all; fantasy, though shown, is left alone.
  expect(asked).toEqual(['golf'])
  for (const {unmount} of shown) unmount()
})
