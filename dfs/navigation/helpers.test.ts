/*
 * Drives the navigation helpers and checks what reaches the navigation layer: pushes, modals,
 * overlays and option changes. The spies let the calls through, so what one test opens can still
 * be open in the next, and a test that needs a closed start has to close things itself. Time is
 * faked, which lets the pauses between taps and tab changes be checked to the millisecond.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Navigation} from '@platform/navigation'
import {desk} from '@platform/recorder'
import {
  goToDeposits,
  goToDFSContent,
  goToDFSProfile,
  goToEvergreenContest,
  goToLobby,
  goToMultiLineWheelsContest,
  goToPelto,
  goToSquadContest,
  notificationNavigationHandler,
  openModalV2,
  openWebView,
  showNagAlert,
  showPopup,
} from '.'
import {PushNavigationRef} from './PushNavigationRef'
import {tabStacks} from './tabs'

/**
 * Selecting a tab shows up here as `mergeOptions` on the bottom tabs, and a message or a question
 * as `showOverlay`.
 */
const acts = {
  push: jest.spyOn(Navigation, 'push'),
  showModal: jest.spyOn(Navigation, 'showModal'),
  showOverlay: jest.spyOn(Navigation, 'showOverlay'),
  mergeOptions: jest.spyOn(Navigation, 'mergeOptions'),
  dismissAllModals: jest.spyOn(Navigation, 'dismissAllModals'),
  popToRoot: jest.spyOn(Navigation, 'popToRoot'),
}
const {MORE_GAMES, BOTTOM_TABS} = NAVIGATION_ROOTS
const {WALLET, WHEELS, ENTRIES, GENERAL} = NAVIGATION_SCREENS

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // The recorder keeps a list of its own that `clearAllMocks` doesn't touch, so it is emptied in
  // place.
  desk.calls.length = 0
})
afterEach(() => {
  // Must run before the real timers return. The lobby's debounce lives as long as its module, and
  // a pause still pending would swallow the first tap of the next test.
  jest.runAllTimers()
  jest.useRealTimers()
})

// The taps fall at 0, 500 and 1300 ms. The one at 500 moves the end of the pause from 1000 to
// 1500, so the one at 1300 is still dropped and moves it to 2300. That moment is reached by
// advancing another 1000, and the fourth tap opens the lobby again.
test('taps on the lobby open it once, and each dropped one starts the pause anew', () => {
  goToLobby()
  jest.advanceTimersByTime(500)
  goToLobby()
  jest.advanceTimersByTime(800)
  goToLobby()
  expect(acts.showModal).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1000)
  goToLobby()
  expect(acts.showModal).toHaveBeenCalledTimes(2)
})

test.each([
  ['More Games', goToDFSContent],
  ['Entries', goToDFSProfile],
])('%s is selected a second after the lobby was asked for', (tab, go) => {
  go()
  jest.advanceTimersByTime(999)
  expect(acts.mergeOptions).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  // The expected index is looked up by the tab's label, so the test holds whatever the order of
  // the tabs is.
  expect(acts.mergeOptions).toHaveBeenCalledWith(BOTTOM_TABS, {
    bottomTabs: {
      currentTabIndex: tabStacks().findIndex(
        ({stack}) => stack.options?.bottomTab?.text === tab,
      ),
    },
  })
})

test('leaving the fantasy section asks first', () => {
  goToPelto()
  const question = acts.showOverlay.mock.calls[0]?.[0].passProps as {
    buttons: {onPress?: () => void}[]
  }
  expect(acts.dismissAllModals).not.toHaveBeenCalled()
  // The first button is the one that leaves. It is pressed twice within its 300 ms debounce, which
  // must close the modals once only.
  question.buttons[0]?.onPress?.()
  question.buttons[0]?.onPress?.()
  jest.advanceTimersByTime(300)
  expect(acts.dismissAllModals).toHaveBeenCalledTimes(1)
})

test('a deposit opens on the caller’s stack, else on More Games, or by itself', () => {
  goToDeposits()
  goToDeposits({componentId: 'mine'})
  // Checked before the third call, so the list holds just the two pushes: the first without a
  // stack given, the second on the caller's.
  expect(acts.push.mock.calls.map(([id, {name}]) => [id, name])).toEqual([
    [MORE_GAMES, WALLET.DEPOSIT_FUNDS],
    ['mine', WALLET.DEPOSIT_FUNDS],
  ])
  // `resetRootToLobby` wins over `componentId`: the screen comes as a modal although a stack was
  // named.
  goToDeposits({resetRootToLobby: true, componentId: 'mine'})
  expect(acts.showModal).toHaveBeenCalledWith(
    expect.objectContaining({id: WALLET.DEPOSIT_FUNDS}),
  )
})

test('a deposit tells its success before the caller hears of it', () => {
  const onSuccess = jest.fn()
  goToDeposits({onSuccess})
  const {passProps} = acts.push.mock.calls[0]?.[1] ?? {}
  // The test plays the deposit screen and reports the success itself through the callback that the
  // opener put into the props. The failed balance update selects the message with that addition in
  // its key.
  const result = {amount: '2500', balanceUpdateFailure: true}
  ;(passProps as {onSuccess: (value: object) => void}).onSuccess(result)
  expect(acts.showOverlay.mock.calls[0]?.[0].passProps).toMatchObject({
    type: 'success',
    i18nKey: 'wallet.deposit.successButBalanceFailure',
    disableModalDismiss: true,
    additionalOptions: {depositAmount: '2500'},
  })
  expect(onSuccess).toHaveBeenCalledWith(result)
})

test('a wheels contest shows its logo even when it has a title', () => {
  // The title still travels in the props, but the top bar gets the logo component in its place.
  goToEvergreenContest({contestId: '1', renderType: 'wheels', title: 'Spin'})
  goToEvergreenContest({contestId: '2', title: ''})
  const [wheels, plain] = acts.push.mock.calls.map(([, component]) => component)
  expect(wheels).toMatchObject({
    name: WHEELS.PICK_SELECTION,
    passProps: {title: 'Spin'},
    options: {topBar: {title: {component: {name: WHEELS.RONDEL_LOGO}}}},
  })
  // Without a render type the contest counts as 'evergreen', and no options are passed, so the top
  // bar keeps its defaults.
  expect(plain).toMatchObject({
    name: NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM,
    passProps: {renderType: 'evergreen'},
    options: undefined,
  })
})

test('a caller’s top bar replaces the hidden one as a whole', () => {
  const topBar = {title: {text: 'Verification'}}
  openModalV2({screen: GENERAL.VASK_LOGO, options: {topBar}})
  // The comparison is exact at every depth, so a setting left over from the hidden top bar would
  // fail it.
  expect(acts.showModal).toHaveBeenCalledWith({
    stack: {
      id: `modal-${GENERAL.VASK_LOGO}`,
      children: [
        {
          id: GENERAL.VASK_LOGO,
          name: GENERAL.VASK_LOGO,
          passProps: {},
          options: {topBar},
        },
      ],
    },
  })
})

test('the in-app page shows web addresses only', () => {
  // The second call, with an https source, shows that the first was turned down for its address
  // and not because the opener does nothing.
  openWebView({source: 'javascript:alert(1)'})
  expect(acts.showModal).not.toHaveBeenCalled()
  openWebView({source: 'https://example.com/rules'})
  expect(acts.showModal).toHaveBeenCalledTimes(1)
})

// The logged name comes from the text's key, without a leading 'errorMessaging.' and without the
// last part: 'errorMessaging.default.content' gives 'default'. Plain text such as 'Device Info' is
// no key and adds nothing. An alert also puts its type before the key.
test.each([
  [
    () => showPopup({title: {i18nKey: 'lobby.exitApp.title'}}),
    '@general/popup-lobby.exitApp',
  ],
  [() => showPopup({title: 'Device Info'}), '@general/popup'],
  [
    () => showPopup({content: 'errorMessaging.default.content'}),
    '@general/popup-default',
  ],
  [
    () =>
      showNagAlert({
        type: 'warning',
        i18nKey: 'errorMessaging.localErrors.noConnection.title',
      }),
    '@general/nagAlert-warning-localErrors.noConnection',
  ],
  [() => showNagAlert({type: 'success'}), '@general/nagAlert-success'],
])('a message logs what it said (%#)', (show, view) => {
  show()
  // Only the operation and the screen's name have to match; other recorded calls and further
  // details are allowed.
  expect(desk.calls).toContainEqual(
    expect.objectContaining({
      operation: 'logScreenView',
      details: expect.objectContaining({screen_name: view}),
    }),
  )
  expect(acts.showOverlay).toHaveBeenCalledTimes(1)
})

test('an alert that is named can be found again, and lets touches through', () => {
  showNagAlert({type: 'info', nagAlertId: '@nagAlerts/noConnection'})
  const alert = acts.showOverlay.mock.calls[0]?.[0]
  expect(alert).toMatchObject({
    id: '@nagAlerts/noConnection',
    name: GENERAL.NAG_ALERT,
    options: {overlay: {interceptTouchOutside: false}},
  })
  // The name is used up as the overlay's id and must not reach the alert as a prop.
  expect(alert?.passProps).not.toHaveProperty('nagAlertId')
})

// Knowing no route has to end the handler before it closes the open modals, or the player would
// lose the current screen for nothing.
test('routing by a screen that has no route leaves everything open', async () => {
  await notificationNavigationHandler({screen: ENTRIES.MODAL})
  expect(acts.dismissAllModals).not.toHaveBeenCalled()
})

const pushed = () => acts.push.mock.calls.map(([, {name}]) => name)
/**
 * A modal with a stack is known by its first child's name, one without a stack by its own id.
 */
const shown = () =>
  acts.showModal.mock.calls.map(([layout]) =>
    'stack' in layout
      ? layout.stack.children[0]?.name
      : 'id' in layout && layout.id,
  )

describe('an opened push message', () => {
  // Lacks the statistic on purpose: one row adds it and opens the contest, another uses it as it
  // is and opens nothing.
  const squad = {contestId: '7', renderType: 'squad', league: 'NFL'}
  test.each([
    ['pastEntries', {entryId: '1', contestId: '2'}, [ENTRIES.MODAL]],
    ['pastEntries', {entryId: '1'}, []],
    ['deposits', {}, [WALLET.DEPOSIT_FUNDS]],
    [
      'contest',
      {...squad, statistic: 'YARDS'},
      [NAVIGATION_SCREENS.SQUAD.CONTEST],
    ],
    ['contest', squad, []],
    ['contest', {contestId: '7', renderType: 'multiLine'}, []],
    ['openWebView', {webViewData: {source: 'https://a.b'}}, [GENERAL.WEBVIEW]],
    ['openWebView', {webViewData: {source: 'file:///etc'}}, []],
    ['openWebView', {}, []],
    ['elsewhere', {entryId: '1', contestId: '2'}, []],
  ])('%s %j', (path, params, screens) => {
    // The checks follow without awaiting, so they also pin that the modal is asked for within the
    // call itself. Nothing may be pushed, as even the deposit comes as a modal here.
    PushNavigationRef.handleDeepLink(path, params)
    expect(shown()).toEqual(screens)
    expect(pushed()).toEqual([])
  })

  test('leads to a wheels contest on the More Games tab, opened first if need be', async () => {
    const contest = {contestId: '7', renderType: 'evergreen'}
    // Earlier tests may have left the tabs open, and this one has to start without them.
    await Navigation.dismissAllModals()
    PushNavigationRef.handleDeepLink('contest', contest)
    // The push is requested at once, before the tabs have been opened; only after the timers and
    // promises have run is the screen really open.
    expect(pushed()).toEqual([WHEELS.MULTI_LINE_PICK_SELECTION])
    await jest.runAllTimersAsync()
    expect(Navigation.isOpen(WHEELS.MULTI_LINE_PICK_SELECTION)).toBe(true)

    PushNavigationRef.handleDeepLink('contest', {...contest, contestId: '8'})
    // Counts both links together: the first opened the tabs, and the second finds them open and
    // needs no further modal.
    expect(acts.showModal).toHaveBeenCalledTimes(1)
  })

  test.each([
    [{destinationTabNumber: 2, currentTabIndex: '1'}, 1],
    [{destinationTabNumber: 2, currentTabIndex: null}, 0],
    [{destinationTabNumber: 2, currentTabIndex: 'x'}, undefined],
    [{destinationTabNumber: 2}, undefined],
    [{currentTabIndex: 1}, undefined],
  ])('to a tab: %j', (params, tab) => {
    // Replaced so that only the parsed index is checked and no stack is really popped.
    const navigate = jest
      .spyOn(PushNavigationRef, 'navigateToTab')
      .mockResolvedValue()
    PushNavigationRef.handleDeepLink('toTab', params)
    // An undefined tab in a row stands for no call at all; otherwise exactly one call with that
    // index is expected.
    expect(navigate.mock.calls).toEqual(tab === undefined ? [] : [[tab]])
    // Puts the real method back, which clearing the mocks before the next test wouldn't do.
    navigate.mockRestore()
  })
})

test('contest openers hand over what they were given', () => {
  goToMultiLineWheelsContest({contestId: '1', league: 'NFL'})
  goToSquadContest({contestId: '2', statistic: 'YARDS'})
  // The wheels opener adds 'available' as the question status by itself, while the squad opener
  // adds no value of its own for the league it wasn't given.
  expect(acts.push.mock.calls.map(([, {passProps}]) => passProps)).toEqual([
    {contestId: '1', league: 'NFL', questionStatus: 'available'},
    {contestId: '2', statistic: 'YARDS'},
  ])
})
