/*
 * Checks how links and campaign data end up in the store's registration, and which analytics
 * events deposits and entries produce. The hooks run through renderUseCase, fire delivers the
 * events of Branch and AppsFlyer, and desk.calls keeps the operations that the hooks cause. Store,
 * recorder and navigation spies are shared by the tests, so beforeEach sets them up anew for each
 * case.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, setTokens, store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {Navigation} from '@platform/navigation'
import {desk, fire} from '@platform/recorder'
import {act} from '@testing-library/react-native'
import {useBranchLinkCallbacks} from '../links/useBranchLinkCallbacks'
import {useBranchSubscription} from '../links/useBranchSubscription'
import {useResetPasswordNavigation} from '../links/useResetPasswordNavigation'
import {renderUseCase} from '../renderUseCase'
import {useAppsflyerEvents} from './useAppsflyerEvents'
import {useAppsflyerSubscription} from './useAppsflyerSubscription'
import {useLogDepositEvent} from './useLogDepositEvent'
import {useSendGAEntryFeeEvents} from './useSendGAEntryFeeEvents'

/**
 * Gives pending promises 5 ms of real time inside act, since the work that a link or logDeposit
 * starts can't be awaited directly.
 */
const settled = () => act(() => new Promise(resolve => setTimeout(resolve, 5)))
const navigation = LibrarySetup.getInstance().navigation()
const signIn = () =>
  store.dispatch(setTokens({accessToken: 'a', refreshToken: 'r'}))

let goToOnboarding: jest.SpyInstance
let goToResetPassword: jest.SpyInstance

beforeEach(() => {
  store.dispatch(resetAllStateAction())
  desk.calls.length = 0
  goToOnboarding = jest.spyOn(navigation, 'goToOnboarding')
  goToResetPassword = jest.spyOn(navigation, 'goToResetPassword')
})
afterEach(() => jest.restoreAllMocks())

/**
 * Yields the values in the order in which the rows below expect them.
 */
const attribution = () => {
  const {referredBy, campaign, channel, attributionPartner} =
    store.getState().registration
  return [referredBy, campaign, channel, attributionPartner]
}
/**
 * The registration after a reset. The first test compares it by identity to expect no onboarding,
 * so a row must use this constant and not an equal array.
 */
const NOBODY = [null, null, null, null]
const FRIEND = {'~feature': 'referral', referredBy: 'BirdieHunter'}
const ADVERT = {'~feature': 'paid advertising', '~campaign': 'masters'}

// A referral without a channel falls back to 'app'. An advertisement without one stores undefined
// instead of the initial null, because keepAttribution always dispatches the channel.
test.each([
  ['a friend', FRIEND, ['BirdieHunter', null, 'app', 'branch']],
  [
    'a friend by mail',
    {referredBy: 'BirdieHunter', '~channel': 'mail'},
    ['BirdieHunter', null, 'mail', 'branch'],
  ],
  ['an advertisement', ADVERT, [null, 'masters', undefined, 'branch']],
  ['another feature', {'~feature': 'journey'}, NOBODY],
])('a link of %s', async (_, params, kept) => {
  renderUseCase(() => {
    const links = useBranchLinkCallbacks()
    useBranchSubscription([
      useResetPasswordNavigation().resetPasswordCallback,
      links.referralCallback,
      links.marketingDeepLinkCallback,
      links.appInstallAdvertisingCallback,
    ])
  })
  const open = async () => {
    fire('branch.link', {params: {'+clicked_branch_link': true, ...params}})
    await settled()
  }
  await open()
  expect(attribution()).toEqual(kept)
  expect(goToOnboarding).toHaveBeenCalledTimes(kept === NOBODY ? 0 : 1)

  // A player who has an account isn't brought by anybody.
  act(() => {
    store.dispatch(resetAllStateAction())
    signIn()
  })
  await open()
  expect(attribution()).toEqual(NOBODY)
})

// FRIEND alone is no invite, so the callback returns false and leaves the root as it is; with data
// it returns true although the link is also a referral.
test('golf’s screens come forward for a league’s invite, whoever sent it', () => {
  const {result} = renderUseCase(useBranchLinkCallbacks)
  const {leagueInviteCallback} = result.current
  const setRoot = jest.spyOn(Navigation, 'setRoot').mockResolvedValue(undefined)
  expect(leagueInviteCallback({params: FRIEND})).toBe(false)
  expect(setRoot).not.toHaveBeenCalled()
  const data = {inviteId: 'i1', groupName: 'Swingers'}
  expect(leagueInviteCallback({params: {...FRIEND, data}})).toBe(true)
  expect(setRoot).toHaveBeenCalledTimes(1)
})

// A numeric code is accepted when signed out; being signed in or having no code makes the callback
// return false, without navigation.
test.each([
  ['signed out', false, {emailAddress: 'a@b', code: 123456}, 1],
  ['signed in', true, {emailAddress: 'a@b', code: '123456'}, 0],
  ['without a code', false, {emailAddress: 'a@b'}, 0],
])('the link for a new password, %s', (_, isSignedIn, params, times) => {
  if (isSignedIn) signIn()
  const {result} = renderUseCase(useResetPasswordNavigation)
  expect(result.current.resetPasswordCallback({params})).toBe(times === 1)
  expect(goToResetPassword).toHaveBeenCalledTimes(times)
})

const FIRST = {is_first_launch: 'true', af_status: 'Non-organic'}
const TV = {media_source: 'tv', campaign: 'masters'}

// An install counts only on the first launch and when it isn't organic, and a deep link only with
// the status success. The last row but one shows af_channel standing in for a missing
// media_source.
test.each([
  ['install', {data: {...FIRST, ...TV}}, 'tv'],
  ['install', {data: {...FIRST, ...TV, is_first_launch: false}}, null],
  ['install', {data: {...FIRST, ...TV, af_status: 'Organic'}}, null],
  ['deepLink', {status: 'success', data: TV}, 'tv'],
  ['deepLink', {status: 'success', data: {af_channel: 'radio'}}, 'radio'],
  ['deepLink', {status: 'failure', data: TV}, null],
])('%s data %j', async (kind, payload, channel) => {
  // Without a key the subscription registers no listeners.
  jest.spyOn(services.configService, 'getValue').mockReturnValue('key')
  const {unmount} = renderUseCase(() => useAppsflyerSubscription(true))
  await act(async () => fire(`appsFlyer.${kind}`, payload))
  expect(store.getState().registration.channel).toBe(channel)
  unmount()
})

test('a screen that has gone hears of no campaign', () => {
  jest.spyOn(services.configService, 'getValue').mockReturnValue('key')
  // One function serves both subscriptions, so two calls are expected, one for each.
  const stop = jest.fn()
  jest.spyOn(services.appsflyerService, 'onInstall').mockReturnValue(stop)
  jest.spyOn(services.appsflyerService, 'handleDeepLink').mockReturnValue(stop)
  renderUseCase(() => useAppsflyerSubscription(true)).unmount()
  expect(stop).toHaveBeenCalledTimes(2)
})

/**
 * Reduces each logged event to its name and its amount, whichever of af_revenue, af_price or
 * amount carries it.
 */
const events = () =>
  desk.calls
    .filter(({operation}) => operation === 'logEvent')
    .map(({details}) => {
      const {name, values, parameters} = details as Record<string, object>
      const told = {...values, ...parameters} as Record<string, unknown>
      return [name, told.af_revenue ?? told.af_price ?? told.amount]
    })

test('first deposits and first entries are told apart', async () => {
  const {result} = renderUseCase(() => ({
    ...useAppsflyerEvents(),
    ...useLogDepositEvent(),
    ...useSendGAEntryFeeEvents(),
  }))
  const deposit = async () => {
    await result.current.sendDepositEvent(2550)
    result.current.logDeposit({amount: 2550, method: 'card'})
    await settled()
  }
  await deposit()
  // This flag alone makes the second deposit a repeated one: 2550 cents give af_purchase, deposit
  // and first_deposit before it, but two deposit events after it.
  act(() => void store.dispatch(setHasDeposited({hasDeposited: true})))
  await deposit()
  expect(events()).toEqual([
    ['af_purchase', '25.5'],
    ['deposit', 25.5],
    ['first_deposit', 25.5],
    ['deposit', '25.5'],
    ['deposit', 25.5],
  ])

  desk.calls.length = 0
  const entry = {contestId: 'c', entryId: 'e', entryStatus: 'open'}
  await result.current.sendEntryEvent({
    ...entry,
    entryFee: 500,
    isFirstEntry: true,
  })
  // 500 cents are logged as 5, custom wins over the amount, and 0 logs nothing, so three presses
  // leave two events.
  result.current.sendEntryFeePillEvent({amount: 500})
  result.current.sendEntryFeePillEvent({amount: 500, custom: true})
  result.current.sendEntryFeePillEvent({amount: 0})
  expect(events()).toEqual([
    ['first_entry', 5],
    ['entry_made', 5],
    ['entry_fee_pill', 5],
    ['entry_fee_pill', 'custom'],
  ])
})
