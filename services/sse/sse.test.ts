/*
 * Tests the subscription manager through the real services down to a fake event source. Every
 * source that is made adds itself to a shared list, from which the tests read addresses and count
 * openings. Messages arrive only when a test sends them by hand. The list is emptied at the start
 * of each test, and the configuration is handed back unused, so a test can also act before it is
 * set.
 */
import type {ReconnectingEventSource} from '@platform/eventStreams'
import {SSEManager} from './SSEManager'
import {SSEService} from './SSEService'
import {SSESubscriptionManager} from './SSESubscriptionManager'
import {
  EVENT_SOURCE_ENDPOINTS,
  SSESubscriptionService,
} from './SSESubscriptionService'

type Listener = (event: {type: string; data: string}) => void

class FakeSource {
  isOpen = true
  readonly listeners: [string, Listener][] = []

  constructor(readonly url: string) {
    // The list is declared below the class, which works because no source is made before the tests
    // run.
    opened.push(this)
  }

  addEventListener(name: string, listener: Listener) {
    this.listeners.push([name, listener])
  }

  removeEventListener(name: string, listener: Listener) {
    // Name and callback both have to match, as one callback serves several names.
    const at = this.listeners.findIndex(
      ([known, callback]) => known === name && callback === listener,
    )
    // An index of -1 would make splice take the last listener, so an unknown pair is left out.
    if (at >= 0) this.listeners.splice(at, 1)
  }

  close() {
    this.isOpen = false
  }

  tell(type: string, data: string) {
    for (const [name, listener] of this.listeners) {
      if (name === type) listener({type, data})
    }
  }
}

let opened: FakeSource[] = []
const open = () => opened.filter(source => source.isOpen)
/**
 * The last one opened, which may be closed by now; it throws nothing by itself when there is none.
 */
const latest = () => opened[opened.length - 1]!

function start() {
  opened = []
  const sseLib = FakeSource as unknown as typeof ReconnectingEventSource
  const manager = new SSESubscriptionManager({
    sseSubscriptionService: new SSESubscriptionService({
      sseManager: new SSEManager({sseService: new SSEService({sseLib})}),
      sseEndpoint: EVENT_SOURCE_ENDPOINTS.CONTESTS,
      sseKey: 'PeltoSSE',
    }),
  })
  const config = {apiUrl: 'https://api.test', tenantId: 'quorin'}
  return {manager, config}
}

const STREAM = 'https://api.test/api/v1/contests/updates/quorin'

test('each change of what is wanted opens the one stream anew', () => {
  const {manager, config} = start()
  manager.subscribe({event: 'entriesCountUpdated', callback: () => {}})
  // Without a configuration there is no address, so the subscription only waits.
  expect(opened).toHaveLength(0)

  manager.init({config})
  manager.addInterest({interest: 'contest-1'})
  manager.addInterest({interest: 'a,b'})
  manager.subscribe({event: 'entriesCountUpdated', callback: () => {}})
  expect(open()).toEqual([latest()])
  // Three changes followed the configuration, each with a source of its own; the first two are
  // closed by now.
  expect(opened).toHaveLength(3)
  expect(latest().url).toBe(`${STREAM}?interests=contest-1,a%2Cb`)
  // Two callbacks want the event, yet its name is attached once.
  expect(latest().listeners.map(([name]) => name)).toEqual([
    'state',
    'entriesCountUpdated',
  ])

  // Removed and added again, the interest moves to the end, because a set keeps the order of
  // adding.
  manager.removeInterest({interest: 'contest-1'})
  manager.addInterest({interest: 'contest-1'})
  expect(latest().url).toBe(`${STREAM}?interests=a%2Cb,contest-1`)
})

test('updates pause and go on for the same events', () => {
  const {manager, config} = start()
  const heard = jest.fn()
  manager.init({config})
  manager.subscribe({event: 'contestUpdated', callback: heard})
  manager.pauseUpdates()
  expect(open()).toEqual([])
  // The closed source can still be looked at, and shows that pausing took the handlers off as
  // well.
  expect(latest().listeners).toEqual([])

  manager.resumeUpdates()
  latest().tell('contestUpdated', '{"contestId":"c1"}')
  expect(heard.mock.calls).toEqual([[{contestId: 'c1'}]])

  manager.unsubscribe({event: 'contestUpdated', callback: heard})
  // With the last event gone nothing is reopened, but the stream from the resume isn't closed
  // either.
  expect(open()).toHaveLength(1)
  // Resuming without events changes nothing.
  manager.resumeUpdates()
  expect(manager.getSubscribedEvents()).toEqual([])
})

// Text that isn't JSON comes through as it is, and falsy values come through as null.
test.each([
  ['{"a":1}', {a: 1}],
  ['not JSON', 'not JSON'],
  ['null', null],
  ['0', null],
  ['false', null],
  ['', null],
])('the data %j reaches subscribers as %j', (data, expected) => {
  const {manager, config} = start()
  const heard = jest.fn()
  manager.init({config})
  manager.subscribe({event: 'questionCreated', callback: heard})
  latest().tell('questionCreated', data)
  expect(heard).toHaveBeenCalledWith(expected)
})

test('a subscriber that throws leaves those after it be', () => {
  const {manager, config} = start()
  const heard = jest.fn()
  const broken = () => {
    throw new Error('a broken subscriber')
  }
  manager.init({config})
  manager.subscribe({event: 'contestUpdated', callback: broken})
  manager.subscribe({event: 'contestUpdated', callback: heard})
  latest().tell('contestUpdated', '{}')
  expect(heard).toHaveBeenCalledTimes(1)
})
