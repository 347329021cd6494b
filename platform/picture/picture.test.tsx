/*
 * Checks which of the address, the fallback and the app's own picture gets drawn, and how a
 * failure is forgotten again.
 */
import avatar from '@assets/images/avatar_sm.png'
import {network} from '@platform/network'
import {Text} from '@platform/primitives'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Picture} from '.'

test('a failed address gives way to the fallback, and a new one is tried', () => {
  const picture = (address?: string) => (
    <Picture
      source={address}
      fallback={<Text>nobody</Text>}
      accessibilityLabel="player"
    />
  )
  render(picture('https://pictures.test/ann.png'))
  fireEvent(screen.getByLabelText('player'), 'error', {nativeEvent: {}})
  expect(screen.getByText('nobody')).toBeTruthy()

  // The failure is remembered by address, so another one is tried at once, without waiting for the
  // network.
  screen.rerender(picture('https://pictures.test/bob.svg'))
  expect(screen.queryByText('nobody')).toBeNull()

  screen.rerender(picture(undefined))
  expect(screen.getByText('nobody')).toBeTruthy()
})

test('what failed is asked for again once the device is online', () => {
  let comeOnline = () => {}
  // Catches the listener that the picture registers after a failure, so the test can say when the
  // device is back. The returned function serves as the effect's cleanup.
  jest.spyOn(network, 'onReturn').mockImplementation(listener => {
    comeOnline = listener
    return () => {}
  })
  render(
    <Picture
      source="https://pictures.test/ann.png"
      fallback={<Text>nobody</Text>}
      accessibilityLabel="player"
    />,
  )
  fireEvent(screen.getByLabelText('player'), 'error', {nativeEvent: {}})
  act(comeOnline)
  expect(screen.getByLabelText('player')).toBeTruthy()
})

test('a picture of the app needs no address', () => {
  render(<Picture source={avatar} accessibilityLabel="nobody" />)
  // The very source that was imported must reach the element, not an address made from it.
  expect(screen.getByLabelText('nobody').props.source).toBe(avatar)
})
