/*
 * Checks which host call a marketing link ends in, with spies on the navigation object and on the
 * library's setup. Each row gives a link, the one call it should cause and that call's argument.
 * The loop then demands that the remaining spies stayed silent, and a row without a call demands
 * it of them all.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {branchDeeplinkHandler} from './branchDeeplinkHandler'

/**
 * The handler asks for the navigation object again on each contest link, so the spies are seen
 * only if the same object comes back.
 */
const navigation = LibrarySetup.getInstance().navigation()
/**
 * The keys double as the names that the rows expect.
 */
const host = {
  goToOnboarding: jest.spyOn(navigation, 'goToOnboarding'),
  goToDeposits: jest.spyOn(navigation, 'goToDeposits'),
  goToSquadContest: jest.spyOn(navigation, 'goToSquadContest'),
  goToMultiLineWheelsContest: jest.spyOn(
    navigation,
    'goToMultiLineWheelsContest',
  ),
  openModalV2: jest.spyOn(LibrarySetup.getInstance(), 'openModalV2'),
}

// Forgets the recorded calls but leaves the spies in place.
beforeEach(() => jest.clearAllMocks())

/**
 * The path is `unknown` so that a row can pass a number where text belongs.
 */
const link = (path: unknown, values?: object) => ({
  $deeplink_path: path,
  ...values,
})

// 'contest/squad/7/NFL' splits into four parts, so the statistic is undefined. The opener is still
// called, and the comparison treats an undefined field like an absent one.
test.each([
  ['deposits', link('deposits'), 'goToDeposits', {resetRootToLobby: true}],
  [
    'wheels',
    link('contest/wheels/7'),
    'goToMultiLineWheelsContest',
    {contestId: '7'},
  ],
  [
    'a squad without its statistic',
    link('contest/squad/7/NFL'),
    'goToSquadContest',
    {contestId: '7', resetRootToLobby: true, league: 'NFL'},
  ],
  [
    'an entry',
    link('pastEntries', {entryId: '1', contestId: '2'}),
    'openModalV2',
    {
      screen: NAVIGATION_SCREENS.ENTRIES.MODAL,
      props: {entryId: '1', contestId: '2', user: null},
    },
  ],
  [
    'an entry without its contest',
    link('pastEntries', {entryId: '1'}),
    undefined,
    undefined,
  ],
  [
    'a tab',
    link('toTab', {tabSwitchNumber: 1, currentTabIndex: 1}),
    undefined,
    undefined,
  ],
  ['a path that is no text', link(7), undefined, undefined],
  ['no path', {entryId: '1', contestId: '2'}, undefined, undefined],
] as const)('a signed-in player’s link: %s', (_, params, called, options) => {
  branchDeeplinkHandler(params, true)
  for (const [name, callback] of Object.entries(host)) {
    if (name === called) expect(callback).toHaveBeenCalledWith(options)
    else expect(callback).not.toHaveBeenCalled()
  }
})

test('without a sign-in every link leads to the onboarding', () => {
  // The link needs a usable path even here, because the handler returns before it looks at the
  // sign-in when there is none.
  branchDeeplinkHandler(link('deposits'), false)
  expect(host.goToOnboarding).toHaveBeenCalled()
  expect(host.goToDeposits).not.toHaveBeenCalled()
})
