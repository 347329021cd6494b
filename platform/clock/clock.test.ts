/**
 * Plays answers with a chosen server lead, request time and duration, and checks what
 * `clock.learn` makes of their date. The module is loaded anew for each test because it keeps its
 * lead; within a test, one `leadAfter` builds on the last.
 */
const NOON = Date.parse('2027-06-01T12:00:00.700Z')
const MINUTE = 60_000

let clock: typeof import('.').clock
beforeEach(async () => {
  jest.resetModules()
  clock = (await import('.')).clock
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

/** What the app takes for the server's time, less what the device shows. */
function leadAfter(serverLead: number, {asks = 0, takes = 0} = {}): number {
  // The server writes halfway through the wait, and `toUTCString` then drops the milliseconds.
  const written = new Date(NOON + asks + takes / 2 + serverLead)
  jest.setSystemTime(NOON + asks + takes)
  clock.learn(written.toUTCString(), NOON + asks)
  return clock.now() - Date.now()
}

test('whole seconds and slow answers put no right clock wrong', () => {
  for (const takes of [0, 300, 600, 5000]) {
    expect(leadAfter(0, {asks: takes, takes})).toBe(0)
  }
})

test.each([
  ['90 s fast', -1.5 * MINUTE],
  ['2 h fast', -120 * MINUTE],
  ['2 h slow', 120 * MINUTE],
])(
  'a clock that is %s is seen through, and believed again when it is set right',
  (_, lead) => {
    for (const right of [lead, 0]) {
      const lag = right - leadAfter(right, {takes: 200})
      // The lag is 900 ms here: 800 cut from the header's second and 100 for the way back.
      expect(lag).toBeGreaterThanOrEqual(0)
      expect(lag).toBeLessThan(1200)
    }
  },
)

test.each([undefined, null, '', 'soon'])(
  'the date %j teaches nothing',
  date => {
    clock.learn(date, 0)
    expect(clock.now()).toBe(Date.now())
  },
)
