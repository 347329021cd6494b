/*
 * Renders a page that uses the hook as the root, opens a modal over it twice, and expects the page
 * back in sight each time.
 */
import {Navigation} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {act, render, screen} from '@testing-library/react-native'
import {useLastPage} from './useLastPage'

function UpdateRequired() {
  useLastPage()
  return <Text>Update required</Text>
}

test('what opens over the last page closes, as often as it comes', async () => {
  Navigation.registerComponent('home', () => UpdateRequired)
  Navigation.registerComponent('lobby', () => () => <Text>Lobby</Text>)
  render(<Root />)
  await act(() => Navigation.setRoot({name: 'home'}))
  // The second pass shows that the hook's effect arms itself again after a dismissal.
  for (const _ of ['a push message', 'a link']) {
    await act(() => Navigation.showModal({id: 'lobby', name: 'lobby'}))
    // Lets the dismissal, which runs in promises after the effect, finish.
    await act(async () => {})
    expect(Navigation.isOpen('lobby')).toBe(false)
    expect(screen.getByText('Update required')).toBeOnTheScreen()
  }
})
