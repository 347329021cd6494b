import avatar from '@assets/images/avatar_sm.png'
import {Text} from '@platform/primitives'
import {fireEvent, render, screen} from '@testing-library/react-native'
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

  screen.rerender(picture('https://pictures.test/bob.svg'))
  expect(screen.queryByText('nobody')).toBeNull()

  screen.rerender(picture(undefined))
  expect(screen.getByText('nobody')).toBeTruthy()
})

test('a picture of the app needs no address', () => {
  render(<Picture source={avatar} accessibilityLabel="nobody" />)
  expect(screen.getByLabelText('nobody').props.source).toBe(avatar)
})
