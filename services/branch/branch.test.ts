/*
 * Fires links at the real branch service and watches three things: which handlers hear of them,
 * which campaigns are reported and what gets logged. Analytics and logging are mocks, and the
 * links come in through the platform's recorder. Subscriptions are ended within each test.
 */
import {branch, type LinkParameters} from '@platform/branch'
import {fire} from '@platform/recorder'
import type {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import type {LoggingManager} from '@services/logging/LoggingManager'
import {BranchManager} from './BranchManager'
import {BranchService} from './BranchService'

/**
 * The link engine is shared by the tests while the mocks are new for each, so the counts concern
 * this test's service only.
 */
function setUp() {
  const dispatchAnalyticsEvent = jest.fn(async () => null)
  const logError = jest.fn()
  const branchManager = new BranchManager({
    branchService: new BranchService({
      analyticsManager: {
        dispatchAnalyticsEvent,
      } as Partial<AnalyticsManager> as AnalyticsManager,
      loggingManager: {logError} as Partial<LoggingManager> as LoggingManager,
      branchEngine: branch,
    }),
  })
  return {branchManager, dispatchAnalyticsEvent, logError}
}

const open = (params: LinkParameters) =>
  fire('branch.link', {error: null, params})
const campaign = {'+clicked_branch_link': true, '~campaign': 'spring'}

test('a subscription ends with its screen', async () => {
  const {branchManager, dispatchAnalyticsEvent} = setUp()
  const welcome = jest.fn()
  const home = jest.fn()
  const leaveWelcome = branchManager.subscribe([welcome])
  open(campaign)
  const leaveHome = branchManager.subscribe([home])
  open(campaign)
  leaveWelcome()
  open(campaign)
  // The first screen hears links one and two, the second hears two and three. The campaign is
  // reported once per link, not once per list, hence three reports.
  expect([welcome, home].map(({mock}) => mock.calls.length)).toEqual([2, 2])
  expect(dispatchAnalyticsEvent).toHaveBeenCalledTimes(3)

  leaveHome()
  // It has no use for golf's links, and they wait all the same.
  const leaveFantasy = branch.subscribe(() => {})
  open(campaign)
  expect(home).toHaveBeenCalledTimes(2)
  const next = jest.fn()
  const leaveNext = branchManager.subscribe([next])
  // Missed links are handed over in a microtask, not during subscribe itself; this one await lets
  // it run.
  await Promise.resolve()
  expect(next).toHaveBeenCalledWith(null, campaign)
  leaveNext()
  leaveFantasy()
})

// A report needs both the click and a campaign; each case lacks one of them.
test.each([
  ['a plain start', {'+clicked_branch_link': false, '~campaign': 'spring'}],
  ['a link without a campaign', {'+clicked_branch_link': true}],
])('%s is told and not reported', (_, params) => {
  const {branchManager, dispatchAnalyticsEvent} = setUp()
  const handler = jest.fn()
  const leave = branchManager.subscribe([handler])
  open(params)
  expect(handler).toHaveBeenCalledWith(null, params)
  expect(dispatchAnalyticsEvent).not.toHaveBeenCalled()
  leave()
})

test('a failed link is logged without its secrets', () => {
  const {branchManager, logError} = setUp()
  const handler = jest.fn()
  const leave = branchManager.subscribe([handler])
  // A member named code is dropped altogether. Within an address only the value goes and the name
  // stays: ?code=123456&a=1 becomes ?code=&a=1. The e-mail address is kept.
  const params = {
    emailAddress: 'a@b.test',
    code: '123456',
    '~referring_link': 'https://x.test/r?code=123456&a=1',
  }
  fire('branch.link', {error: 'Gone', params, uri: 'pelto://r?a=1&code=123456'})
  expect(handler).not.toHaveBeenCalled()
  expect(logError).toHaveBeenCalledWith({
    error: 'Gone',
    context: {
      method: 'BranchService.subscribe',
      params: {
        emailAddress: 'a@b.test',
        '~referring_link': 'https://x.test/r?code=&a=1',
      },
      uri: 'pelto://r?a=1&code=',
    },
  })
  leave()
})

test('a handler that fails stops only the rest of its own list', () => {
  const {branchManager, dispatchAnalyticsEvent, logError} = setUp()
  const [skipped, other] = [jest.fn(), jest.fn()]
  const fail = () => {
    throw new Error('No such league')
  }
  const leave = [
    branchManager.subscribe([fail, skipped]),
    branchManager.subscribe([other]),
  ]
  open(campaign)
  // The error is caught per list: skipped stands behind the failing handler in the same list,
  // other has a list of its own. The campaign is still reported afterwards.
  expect([skipped, other].map(({mock}) => mock.calls.length)).toEqual([0, 1])
  expect(logError).toHaveBeenCalledTimes(1)
  expect(dispatchAnalyticsEvent).toHaveBeenCalledTimes(1)
  for (const end of leave) end()
})
