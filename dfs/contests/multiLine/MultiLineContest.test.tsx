import {store} from '@dfs/store'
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

withLocalBackend()

/** As in the tab, where the contest is known only after the screen is there. */
function Tab() {
  const [isKnown, setIsKnown] = useState(false)
  return isKnown ? (
    <Library>
      <MultiLineContest contestId="contest-pick-em" />
    </Library>
  ) : (
    <Text onPress={() => setIsKnown(true)}>load</Text>
  )
}

test('only a player who looks at the picks counts as looking at them', async () => {
  Navigation.registerComponent('home', () => () => null)
  Navigation.registerComponent('tab', () => Tab)
  store.dispatch(setViewingPickEmLobby({viewingPickEmLobby: false}))
  const children = (['home', 'tab'] as const).map(name => ({id: name, name}))
  await Navigation.setRoot({stack: {id: 'root', children}})
  render(<Root />)
  fireEvent.press(await screen.findByText('load'))
  const isViewing = () => store.getState().ui.viewingPickEmLobby
  await waitFor(() => expect(isViewing()).toBe(true))

  await act(() => Navigation.pop('root'))
  await waitFor(() => expect(isViewing()).toBe(false))
})
