/*
 * Counts the calls that the recorder notes for each vendor, to check who hears an event and how
 * often attribution starts. The first table runs bootstrapAnalytics and logs one event; the second
 * fills the manager registry with a config and renders useAttribution. Both read the shared
 * desk.calls, which is emptied before each test so that no count carries over.
 */
import {device} from '@platform/device'
import {eventLogger} from '@platform/eventLogger'
import {desk} from '@platform/recorder'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {renderHook} from '@testing-library/react-native'
import {bootstrapAnalytics} from './bootstrapAnalytics'
import {useAttribution} from './useAttribution'

beforeEach(() => {
  desk.calls.length = 0
})
// Also puts back device.isEmulator, which jest.replaceProperty changes below.
afterEach(() => jest.restoreAllMocks())

const called = (vendor: string, operation?: string) =>
  desk.calls.filter(
    call =>
      call.vendor === vendor && (!operation || call.operation === operation),
  ).length

// The four numbers follow the order of the vendors list in the test body.
test.each([
  ['a player’s phone', false, 'token', [1, 1, 1, 2]],
  ['a build without product analytics', false, undefined, [1, 1, 1, 0]],
  ['an emulator', true, 'token', [0, 0, 0, 0]],
])('who hears the events of %s', async (_, isEmulator, token, heard) => {
  jest.spyOn(console, 'info').mockImplementation()
  jest.replaceProperty(device, 'isEmulator', isEmulator)
  eventLogger.useConsole()
  await bootstrapAnalytics({mixpanelToken: token})
  eventLogger.event('SETTINGS_VIEW')
  // Yields one microtask turn before the calls are counted.
  await null
  const vendors = ['crashReporter', 'analytics', 'kochava', 'mixpanel']
  expect(vendors.map(vendor => called(vendor))).toEqual(heard)
})

test.each([
  ['both ids', {androidGuid: 'a', iosGuid: 'i'}, 1, 2],
  ['one id', {androidGuid: 'a'}, 0, 1],
])('attribution with %s', (_, guids, facebook, tracker) => {
  managers.fill({
    configManager: {getCurrentConfig: () => ({defaults: {kochava: guids}})},
  } as unknown as ManagerRegistry)
  renderHook(useAttribution)
  expect(called('facebook', 'initialize')).toBe(facebook)
  expect(called('kochava', 'start')).toBe(tracker)
})
