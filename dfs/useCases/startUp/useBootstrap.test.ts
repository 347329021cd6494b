/*
 * Runs the start-up hook against the shared services and store, with replacements at the edges:
 * the answers of fetch, the host's navigation, the texts and the network state. answerWith decides
 * what fetch gives from then on and notes each address in asked, so a test can check both where
 * the player ends up and how many requests that took. Kept documents, the launch link and the
 * store outlive a test, so the set-up clears them before the next one.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, setTokens, store} from '@dfs/store'
import {setLaunchURL} from '@dfs/store/slices/ui'
import {fetchDocument, forgetDocuments} from '@platform/configuration/document'
import {device} from '@platform/device'
import {links} from '@platform/links'
import {network} from '@platform/network'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {useBootstrap} from './useBootstrap'

const setup = LibrarySetup.getInstance()
const {apiURL, defaultToken} = setup.envConfig()
const navigation = {
  ...setup.navigation(),
  goToLobby: jest.fn(),
  goToOnboarding: jest.fn(),
  goToConfigFailure: jest.fn(),
  goToForceAppUpdate: jest.fn(),
}
const urls = {
  api: 'https://api.test',
  wallet: 'https://wallet.test',
  payment: 'https://payment.test',
  clientBackendUrl: 'https://backend.test',
}
const good = {tenantId: 'quorin', productId: 'pelto', defaults: {urls}}

const asked: string[] = []
let isWaitedFor = true

/**
 * Makes a new Response for each call, as a body can be read only once and a retry fetches again. A
 * string goes out as it stands, so "<html>" is no JSON. Anything else goes through JSON.stringify,
 * which drops undefined fields; that is how the case without clientBackendUrl loses its address.
 */
function answerWith(body: unknown, status = 200): void {
  const text = typeof body === 'string' ? body : JSON.stringify(body)
  jest.spyOn(globalThis, 'fetch').mockImplementation(async address => {
    asked.push(String(address))
    return new Response(text, {status})
  })
}

beforeEach(() => {
  // Emptied in place, since the fetch replacement pushes to this same array.
  asked.length = 0
  // A document kept from an earlier test would stand in for a lost answer, and the failure cases
  // would then start up.
  forgetDocuments()
  isWaitedFor = true
  // Reads isWaitedFor when called, so a test can still change it after this set-up, as long as it
  // does so before launch.
  jest
    .spyOn(setup, 'skipBootstapOnboarding')
    .mockImplementation(() => !isWaitedFor)
  jest
    .spyOn(setup, 'skipVersionRequired')
    .mockImplementation(() => !isWaitedFor)
  jest.spyOn(setup, 'navigation').mockReturnValue(navigation)
  jest.spyOn(services.i18nService, 'initI18n').mockResolvedValue()
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: true})
  store.dispatch(setLaunchURL({initialURL: null}))
  store.dispatch(resetAllStateAction())
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.clearAllMocks()
})

const launch = () => renderUseCase(useBootstrap)
/**
 * Gives pending promises and state updates 50 ms, for tests that assert that something did not
 * happen.
 */
const settled = () => act(() => new Promise(resolve => setTimeout(resolve, 50)))

test.each([
  ['a signed-in player to the lobby', 'token', navigation.goToLobby],
  ['anybody else to the onboarding', null, navigation.goToOnboarding],
])('a good start leads %s', async (_, accessToken, goThere) => {
  // With null for a token the player counts as signed out, and the hook takes the fallback, the
  // onboarding.
  store.dispatch(setTokens({accessToken, refreshToken: accessToken}))
  answerWith(good)
  const {result} = launch()
  expect(result.current.isBootstrapped).toBe(false)
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))

  expect(goThere).toHaveBeenCalledTimes(1)
  expect(asked).toEqual([`${apiURL}/api/v3/configuration/quorin/pelto`])
  expect(services.clientBackendService.baseURL).toBe(urls.clientBackendUrl)
  expect(store.getState().authentication.anonToken).toBe(defaultToken)
})

// The last number is how many requests are expected. A lost answer is asked for once and again
// after each of the two pauses, so 3. A configuration without an address is an answer all the
// same: it ends the asking after 1 and fails later, when it is put to use.
test.each([
  ['an error', {code: 'core.5'}, 500, 3],
  ['a web page', '<html>Sign in to this Wi-Fi</html>', 200, 3],
  [
    'a configuration that lacks an address',
    {...good, defaults: {urls: {...urls, clientBackendUrl: undefined}}},
    200,
    1,
  ],
])(
  '%s in place of the configuration shows the failure once',
  async (_, body, status, requests) => {
    answerWith(body, status)
    const {result} = launch()
    await waitFor(() =>
      expect(navigation.goToConfigFailure).toHaveBeenCalledTimes(1),
    )
    expect(result.current.isBootstrapped).toBe(false)
    expect(asked).toHaveLength(requests)
  },
)

test('the document that the host app has got serves when ours is lost', async () => {
  answerWith(good)
  const address = `${apiURL}/api/v3/configuration/quorin/pelto`
  // Leaves a document at hand for the same address. The 502 below then costs one request and no
  // retry: asked holds this fetch and the one from launch.
  await fetchDocument(address, defaultToken)
  answerWith('<html>', 502)
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(asked).toEqual([address, address])
  expect(navigation.goToConfigFailure).not.toHaveBeenCalled()
})

test('a build that is too old goes no further', async () => {
  // Build 120 is below the minimum of 1000, so the check never reports success and isBootstrapped
  // stays false.
  jest.replaceProperty(device, 'appBuildNumber', '120')
  answerWith({...good, defaults: {urls, minimumVersions: {app: 1000}}})
  const {result} = launch()
  await waitFor(() => expect(navigation.goToForceAppUpdate).toHaveBeenCalled())
  expect(result.current.isBootstrapped).toBe(false)
})

test('a host that skips the onboarding doesn’t wait for the configuration', async () => {
  isWaitedFor = false
  answerWith(good)
  const {result} = launch()
  // True without waiting, because the last effect needs nothing but the skipped onboarding.
  expect(result.current.isBootstrapped).toBe(true)
  // The configuration is still fetched in the background; only the waiting falls away.
  await waitFor(() => expect(asked).toHaveLength(1))
  await settled()
  expect(navigation.goToLobby).not.toHaveBeenCalled()
})

test('a steerable link picks the configuration and signs in once', async () => {
  const link =
    'vaskpelto://steerablebuilds?configId=a%2Fb&email=qa@pelto&password=secret'
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(link)
  const session = {accessToken: 'a', refreshToken: 'r', userId: 'qa'}
  const logIn = jest
    .spyOn(services.authenticationService, 'logIn')
    .mockResolvedValue(session)
  answerWith(good)
  const first = launch()
  await waitFor(() => expect(store.getState().authentication.userId).toBe('qa'))
  // The slash in the id stays encoded as %2F, so it doesn't split the path. Tenant and product
  // give way to the id.
  expect(asked).toEqual([`${apiURL}/api/v3/configuration/a%2Fb`])
  // The whole link reaches the request through the hook's own state; the store gets what keptLink
  // leaves of it.
  expect(JSON.stringify(store.getState())).not.toMatch('secret')

  first.unmount()
  // Without the reset, the user id from the first start would still be in the store during the
  // second.
  store.dispatch(resetAllStateAction())
  launch()
  await settled()
  // The same link picks a configuration at each start, hence two requests, but its credentials can
  // be taken just once.
  expect(asked).toHaveLength(2)
  expect(logIn).toHaveBeenCalledTimes(1)
})
