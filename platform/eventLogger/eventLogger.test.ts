/*
 * Registers sinks in `eventLogger` and reads from the recorder's `desk` what reached which vendor.
 * Sinks and player live in the module and aren't reset between tests, so those of the first test
 * are still there in the second.
 */
import {analytics} from '@platform/analytics'
import {crashReporter} from '@platform/crashReporter'
import {createMixpanel} from '@platform/mixpanel'
import {desk} from '@platform/recorder'
import {eventLogger} from '.'

beforeEach(() => {
  desk.calls.length = 0
})
afterEach(() => jest.restoreAllMocks())

const told = () => desk.calls.map(call => `${call.vendor}.${call.operation}`)

test('events, errors and names reach the sinks that want them, once each', async () => {
  // Sinks are kept by name, so the second round replaces the first and each report still arrives
  // once.
  for (let times = 0; times < 2; times++) {
    await eventLogger.registerSink('crashlytics-error', crashReporter)
    await eventLogger.registerSink('firebase', analytics)
  }
  eventLogger.event('JOIN_LEAGUE')
  eventLogger.error({message: new Error('inner')})
  eventLogger.identify('u1')
  // The order is that of registration: `crashlytics-error` is told of the name before `firebase`,
  // and takes no events.
  expect(told()).toEqual([
    'analytics.logEvent',
    'crashReporter.recordError',
    'crashReporter.setUserId',
    'analytics.setUserId',
  ])
  // An error wrapped in a record's `message` is reported itself, not as text.
  expect(desk.calls[1]?.details).toMatchObject({message: 'inner'})
})

test('a sink that fails reaches neither the caller nor the other sinks', async () => {
  const mixpanel = await eventLogger.registerSink(
    'mixpanel',
    createMixpanel('token'),
  )
  const broken = {...analytics, logEvent: jest.fn().mockRejectedValue('down')}
  await eventLogger.registerSink('firebase', broken)
  expect(eventLogger.getLibrary('mixpanel')).toBe(mixpanel)
  expect(() => eventLogger.event('PLAY')).not.toThrow()
  // Other calls are recorded too, such as naming the player left from the first test.
  expect(told()).toContain('mixpanel.track')
})

test('on an emulator everything is printed instead', () => {
  const print = jest.spyOn(console, 'info').mockImplementation()
  // Drops the engines along with their sinks, hence no `firebase` below.
  eventLogger.useConsole()
  eventLogger.event('PLAY', {hole: 3})
  expect(print).toHaveBeenCalledWith('event', 'PLAY', {hole: 3})
  expect(told()).toEqual([])
  expect(eventLogger.getLibrary('firebase')).toBeUndefined()
})
