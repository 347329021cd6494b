/*
 * Opens and closes the keyboard by events and checks the single tab: gone on Android while the
 * keyboard is open, still there on an iPhone, and present on both after it closes.
 */
import {act, render, screen} from '@testing-library/react-native'
import {DeviceEventEmitter} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {TabBar} from './TabBar'

/**
 * Jest hoists the mock and lets its factory use only outer variables whose names begin with mock;
 * the getter lets each row switch the platform after the import.
 */
const mockSystem = {isAndroid: true}
jest.mock('@platform/device/os', () => ({
  get isAndroid() {
    return mockSystem.isAndroid
  },
}))

const tell = (event: string) =>
  act(() => {
    DeviceEventEmitter.emit(event, {endCoordinates: {screenY: 0, height: 300}})
  })

test.each([
  ['Android’s tabs make room', true, 0],
  ['an iPhone’s stay where they are', false, 1],
])('while the keyboard is open, %s', (_, isAndroid, count) => {
  mockSystem.isAndroid = isAndroid
  const bar = {bar: undefined, selected: 0, onSelect: () => {}}
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <TabBar {...bar} tabs={[{text: 'Entries'}]} />
    </SafeAreaInsetsContext>,
  )
  tell('keyboardDidShow')
  expect(screen.queryAllByRole('tab')).toHaveLength(count)
  tell('keyboardDidHide')
  expect(screen.getByRole('tab')).toBeOnTheScreen()
})
