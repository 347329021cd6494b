/*
 * Tests the services that talk to the device and to vendors, with the platform modules recording
 * instead of sending. Vendor calls land in `desk.calls`, where `told` picks them out, `fire` plays
 * an event as a vendor would, and `links` and `storage` are spied on where a test needs a certain
 * answer.
 */
import {GAEvents} from '@dfs/enums/analytics'
import {branch} from '@platform/branch'
import {links} from '@platform/links'
import {desk, fire} from '@platform/recorder'
import {storage} from '@platform/storage'
import {AppsflyerService} from './AppsflyerService'
import {BranchService} from './BranchService'
import {FirebaseService} from './FirebaseService'
import {GoogleAnalyticsService} from './GoogleAnalyticsService'
import {LaunchService} from './LaunchService'
import {storageService} from './storageService'

// Empties the array in place, so that the recorder keeps writing to the same one. Calls left over
// from an earlier test would break the comparisons of whole lists below.
beforeEach(() => {
  desk.calls.length = 0
})
afterEach(() => jest.restoreAllMocks())

/**
 * Keeps the order of one vendor's calls, so comparing the result with `toEqual` also catches a
 * call too many.
 */
const told = (vendor: string) =>
  desk.calls
    .filter(call => call.vendor === vendor)
    .map(({operation, details}) => [operation, details])

describe('a launch link', () => {
  const launchService = new LaunchService()

  // Query values become numbers, booleans or lists where that loses nothing. The long id stays
  // text because a number cannot hold its 20 digits exactly, and `12e5` stays text instead of
  // turning into 1200000. User, port and fragment must not leak into the host or the query.
  test.each([
    [
      'vaskpelto://steerablebuilds/?configId=5f',
      'vaskpelto:',
      'steerablebuilds',
      {configId: '5f'},
    ],
    [
      'vaskpelto://steerablebuilds?a=42&b=abc&c=true',
      'vaskpelto:',
      'steerablebuilds',
      {a: 42, b: 'abc', c: true},
    ],
    [
      'https://me@pelto.test:80/x?id=12345678901234567890&e=12e5#f?g=1',
      'https:',
      'pelto.test',
      {id: '12345678901234567890', e: '12e5'},
    ],
    [
      'HTTPS://pelto.test?list=%5B1%2C2%5D&text=a+b',
      'https:',
      'pelto.test',
      {list: [1, 2], text: 'a b'},
    ],
  ])('%s', (url, protocol, hostname, query) => {
    expect(launchService.parseURL(url)).toMatchObject({
      protocol,
      hostname,
      query,
    })
  })

  // Text that is no address and no link at all give the same answer, so callers have one case to
  // handle.
  test('that is none gives null', async () => {
    const initial = jest.spyOn(links, 'getInitialURL')
    initial.mockResolvedValue('no address')
    expect(await launchService.getLaunchURL()).toBeNull()
    initial.mockResolvedValue(null)
    expect(await launchService.getLaunchURL()).toBeNull()
  })
})

test('a clicked marketing link goes to the handlers until one deals with it', async () => {
  const [first, second, third] = [false, true, true].map(isDone =>
    jest.fn(async () => isDone),
  )
  const stop = new BranchService().subscribe([first!, second!, third!])
  const params = {'+clicked_branch_link': true, code: 'x'}
  // Neither this event nor the next may reach a handler: this one lacks the clicked mark, the next
  // carries an error beside good parameters. Hence `first` is called just once.
  fire('branch.link', {params: {code: 'not clicked'}})
  fire('branch.link', {error: 'failed', params})
  fire('branch.link', {params})
  // The handlers are asynchronous, so their promises need a turn to settle before the counts are
  // checked.
  await new Promise(process.nextTick)
  stop()
  expect(first).toHaveBeenCalledTimes(1)
  expect(second).toHaveBeenCalledWith({params})
  expect(third).not.toHaveBeenCalled()
})

test('the link that opened the app reaches the handlers too', async () => {
  // `%2B` stands for the plus sign in the parameter's name; a bare `+` would be read as a space
  // and the clicked mark would be lost.
  const url = 'https://pelto.test/?%2Bclicked_branch_link=true&code=12e5'
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(url)
  expect(await new BranchService().handleInitialBranchURL()).toBe(url)
  // The listener joins after the link was handled and must still hear of it.
  const params = await new Promise(resolve =>
    branch.subscribe(opening => resolve(opening.params)),
  )
  expect(params).toEqual({'+clicked_branch_link': true, code: '12e5'})
})

test('a flag keeps its default until a fetch brings another value', async () => {
  const service = new FirebaseService()
  expect(service.getRemoteConfigValue('ungatedLobbyAccess')).toBe(true)
  // Remote values arrive as text and are parsed: 'false' must become the boolean, since the text
  // itself would count as true.
  desk.answers.remoteFlags = {ungatedLobbyAccess: 'false', colours: '["red"]'}
  await service.initialize()
  expect(service.getRemoteConfigValue('ungatedLobbyAccess')).toBe(false)
  expect(service.getRemoteConfigValue('colours')).toEqual(['red'])
})

test('analytics get dollars, and no amount of nothing', async () => {
  const service = new GoogleAnalyticsService()
  // An amount of 0 leaves the `amount` parameter out, while 1999 cents become 19.99. A first
  // deposit logs a second event beside the usual one.
  await service.logDeposit({amount: 0, method: 'card'})
  await service.logDeposit({amount: 1999, method: 'card', isFirstDeposit: true})
  await service.logEntry({contestType: 'multiLine', entryFee: 500, legs: 2})
  await service.logEntry({contestType: 'squad', entryFee: 500, legs: 2})
  const entryOf = (contestType: string) => ({
    name: GAEvents.ENTRY,
    parameters: {contestType, entryFee: 5, legs: 2},
  })
  // Compares just the shape of the value, a string of exactly 13 digits.
  const property = (name: string) => [
    'setUserProperty',
    {name, value: expect.stringMatching(/^\d{13}$/)},
  ]
  // Both entries log an event, but `hasPlayed` follows the squad entry and not the multi-line one.
  expect(told('analytics')).toEqual([
    ['logEvent', {name: 'deposit', parameters: {method: 'card'}}],
    property('hasDeposited'),
    [
      'logEvent',
      {name: 'deposit', parameters: {method: 'card', amount: 19.99}},
    ],
    property('hasDeposited'),
    [
      'logEvent',
      {name: 'first_deposit', parameters: {method: 'card', amount: 19.99}},
    ],
    ['logEvent', entryOf('multiLine')],
    ['logEvent', entryOf('squad')],
    property('hasPlayed'),
  ])
})

test('attribution hears of entries and purchases in its own words', async () => {
  const service = new AppsflyerService()
  const entry = {contestId: 'c', entryId: 'e', entryStatus: 'live'}
  // The two calls take different units: an `entryFee` of 250 cents arrives as 2.5, while the 25
  // given to `logFirstDeposit` arrives undivided, as text.
  await service.logEntryEvent({...entry, entryFee: 250, isFirstEntry: true})
  await service.logFirstDeposit(25)
  expect(told('appsFlyer')).toEqual([
    [
      'logEvent',
      {
        name: 'first_entry',
        values: {
          af_price: 2.5,
          af_currency: 'USD',
          contest_id: 'c',
          entry_id: 'e',
          entry_status: 'live',
        },
      },
    ],
    [
      'logEvent',
      {name: 'af_purchase', values: {af_revenue: '25', af_currency: 'USD'}},
    ],
  ])
})

test('storage says whether it worked and never throws', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'))
  jest.spyOn(storage, 'getItem').mockResolvedValueOnce('')
  expect(await storageService.setItem({key: 'k', value: 'v'})).toBe(false)
  expect(await storageService.getItem({key: 'k'})).toBeNull()
  // A failed read gives null instead of an error, so the caller cannot tell the reason from the
  // answer.
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('broken'))
  expect(await storageService.getItem({key: 'k'})).toBeNull()
})
