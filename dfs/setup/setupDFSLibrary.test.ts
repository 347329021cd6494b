// Follows the setup from launch to a paid entry: a fresh module registry, the call to
// `setupDFSLibrary`, then the callbacks that `LibrarySetup` hands out. The platform's navigation
// and event logger are spied on, so a callback is judged by the call that reaches them.
test('the library learns which app it runs in, and no module asks earlier', async () => {
  // As at launch: nothing has loaded and nothing is set up.
  jest.resetModules()
  const {setupDFSLibrary} =
    require('./setupDFSLibrary') as typeof import('./setupDFSLibrary')
  const {LibrarySetup} =
    require('./LibrarySetup') as typeof import('./LibrarySetup')
  // Required after the reset as well, so that the spy below sits on the same instance the library
  // uses; a static import would hold another one.
  const {eventLogger} =
    require('@platform/eventLogger') as typeof import('@platform/eventLogger')
  const {Navigation} =
    require('@platform/navigation') as typeof import('@platform/navigation')
  // Loading the setup module above already ran its imports, so one that asked for the instance
  // while loading would have thrown there.
  expect(() => LibrarySetup.getInstance()).toThrow()

  setupDFSLibrary()
  const setup = LibrarySetup.getInstance()
  expect(await setup.localLanguages().en()).toHaveProperty('errorMessaging')

  const setRoot = jest.spyOn(Navigation, 'setRoot').mockResolvedValue(undefined)
  // Wired to `nothing`, so the root must stay as it is.
  setup.navigation().goToEvergreenContest()
  expect(setRoot).not.toHaveBeenCalled()
  setup.navigation().goToOnboarding()
  expect(setRoot).toHaveBeenCalledTimes(1)

  // They show by themselves: to ask `dfs/navigation` would lead back here.
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue()
  const showModal = jest.spyOn(Navigation, 'showModal').mockResolvedValue()
  setup.showPopup({title: 'Sure?'})
  setup.showNagAlert({type: 'info'})
  setup.openModalV2({screen: '@general/vaskLogoHeader'})
  setup.navigation().goToDeposits({resetRootToLobby: true})
  expect(showOverlay.mock.calls.map(([{name}]) => name)).toEqual([
    '@general/popup',
    '@general/nagAlert',
  ])
  // One from `openModalV2`, one from `goToDeposits`.
  expect(showModal).toHaveBeenCalledTimes(2)

  const event = jest.spyOn(eventLogger, 'event')
  setup.onSubmitEntrySuccess({
    profile: {
      username: 'jane',
      email: {address: 'jane@example.com'},
      consent: {marketingEmail: true},
    },
    currentBalance: 5000,
    entryFee: '500',
  })
  expect(event).toHaveBeenCalledWith('DFS_PAID_ENTRY', {
    username: 'jane',
    emailAddress: 'jane@example.com',
    walletBalance: 5000,
    entryAmount: 500,
    marketingConsent: true,
  })
})
