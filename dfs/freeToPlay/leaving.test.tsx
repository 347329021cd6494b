/*
 * Walks one contest screen through three ways of leaving it with Back: with an unsaved change,
 * with a save on its way, and after its rendering has failed. It runs against a local backend and
 * the real navigation, with a bare lobby underneath to return to. The steps build on each other,
 * so their order matters.
 */
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {Navigation, type RegisteredComponent} from '@platform/navigation'
import {goBack} from '@platform/navigation/navigator'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {GameScoreContest} from './gameScore/GameScoreContest'

const server = withLocalBackend()

const {screenName} = GameScoreContest
const contest = GameScoreContest as RegisteredComponent
Navigation.registerComponent(screenName, () => contest, wrapComponents)
Navigation.registerComponent('lobby', () => () => <Text>lobby</Text>)
for (const part of ['@onboarding/topBarText', '@general/iconButton']) {
  Navigation.registerComponent(part, () => () => null)
}

/**
 * `void` drops the result of `goBack`, so `act` doesn't wait for the navigation to finish, only
 * for the updates it sets off.
 */
const back = () => act(async () => void goBack())

test('Back asks before scores are lost, and leaves a contest that can’t be shown', async () => {
  await loadTexts()
  await server.signIn()
  const lobby = {id: 'lobby', name: 'lobby'} as const
  await Navigation.setRoot({stack: {id: 'root', children: [lobby]}})
  const passProps = {contestId: 'contest-score-six'}
  await Navigation.push('root', {id: 'contest', name: screenName, passProps})
  render(<Root />)
  const [more] = await screen.findAllByLabelText(/^More for/)
  fireEvent.press(more!)
  const setup = LibrarySetup.getInstance()
  // The popup is replaced by one that does nothing, as if the question were left unanswered; the
  // contest must therefore stay open.
  const ask = jest.spyOn(setup, 'showPopup').mockImplementation(() => {})
  await back()
  expect(ask).toHaveBeenCalledTimes(1)
  expect(Navigation.isOpen('contest')).toBe(true)

  // What is on its way asks nothing, and its outcome is told elsewhere.
  const tell = jest.spyOn(setup, 'showNagAlert').mockReturnValue(undefined)
  const path = '/api/v5/*/entries'
  // The delay of one second keeps the save unfinished while Back is pressed. It applies once.
  server.backend.faults.add({path, delay: 1000, times: 1})
  fireEvent.press(screen.getByText('SUBMIT PICKS'))
  // Back may come only after the request has arrived, or the test would not be leaving during a
  // save.
  await waitFor(() => expect(server.asked(path)).toHaveLength(1))
  await back()
  // Still one call, the one from before: no second question was asked.
  expect(ask).toHaveBeenCalledTimes(1)
  expect(Navigation.isOpen('contest')).toBe(false)
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1))
  await Navigation.push('root', {id: 'contest', name: screenName, passProps})

  // React logs errors thrown while rendering, and here they are intended.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // Making every text lookup throw breaks the contest's own rendering, which brings up the message
  // awaited below.
  jest.spyOn(services.i18nService, 't').mockImplementation(() => {
    throw new Error('The contest is broken')
  })
  await screen.findByText(/can’t be shown/)
  await back()
  expect(Navigation.isOpen('contest')).toBe(false)
  jest.restoreAllMocks()
})
