/*
 * Follows one player through a real navigation stack and a local backend: they open the contest,
 * pick, leave, lose the pick and come back. The alert must wait until the contest is in view
 * again. The viewingPickEmLobby flag in the store shows when each stage has been reached, so the
 * steps have to stay in this order.
 */
import {takeBackPicks} from '@dfs/contests/takeBackPicks'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {addSelection} from '@dfs/store/slices/pickEm'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {Library} from '@dfs/useCases/renderUseCase'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {Navigation} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {useState} from 'react'
import {MultiLineContest} from './MultiLineContest'

const server = withLocalBackend()
/**
 * Has to name the same contest and render type as the screen in Tab, which takes multiLine by
 * default.
 */
const contest = {
  contestId: 'contest-pick-em',
  contestRenderType: 'multiLine',
} as const

/** As in the tab, where the contest is known only after the screen is there. */
function Tab() {
  // Starts at false on each mount, so load must be pressed again after the return.
  const [isKnown, setIsKnown] = useState(false)
  return isKnown ? (
    <Library>
      <MultiLineContest contestId="contest-pick-em" />
    </Library>
  ) : (
    <Text onPress={() => setIsKnown(true)}>load</Text>
  )
}

test('whose pick goes while they are elsewhere is told on their return', async () => {
  const tell = jest
    .spyOn(LibrarySetup.getInstance(), 'showNagAlert')
    .mockImplementation(() => {})
  await server.signIn()
  Navigation.registerComponent('home', () => () => null)
  Navigation.registerComponent('tab', () => Tab)
  // Cleared first, so that the wait for true below proves that opening the contest has set it.
  store.dispatch(setViewingPickEmLobby({viewingPickEmLobby: false}))
  const children = (['home', 'tab'] as const).map(name => ({id: name, name}))
  await Navigation.setRoot({stack: {id: 'root', children}})
  render(<Root />)
  fireEvent.press(await screen.findByText('load'))
  const isViewing = () => store.getState().ui.viewingPickEmLobby
  await waitFor(() => expect(isViewing()).toBe(true))

  const [question] = server.backend.world.fantasy.contests
    .get(contest.contestId)!
    .questions.values()
  const questionId = question!.id
  store.dispatch(addSelection({...contest, questionId, choiceId: 'over'}))
  await act(() => Navigation.pop('tab'))
  await waitFor(() => expect(isViewing()).toBe(false))
  // Locked only once the contest is out of view, so that the loss happens while the player is
  // elsewhere.
  question!.status = 'locked'
  // One pick is taken back, yet no alert comes so far.
  expect(await takeBackPicks(contest)).toBe(1)
  expect(tell).not.toHaveBeenCalled()

  // Comparing the whole list of calls also proves that the alert comes just once.
  await act(() => Navigation.push('root', {id: 'tab', name: 'tab'}))
  fireEvent.press(await screen.findByText('load'))
  await waitFor(() =>
    expect(tell.mock.calls).toEqual([
      [
        expect.objectContaining({
          i18nKey: 'pickSelection.errors.oneQuestionUnavailable',
        }),
      ],
    ]),
  )
})
