/*
 * Takes a component made by onDemand through two failed loads and then a good one, started either
 * by the button or by the network's return.
 */
import {network} from '@platform/network'
import {Text} from '@platform/primitives'
import {I18nManager} from '@services/i18n/I18nManager'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {onDemand} from './onDemand'

// Every text becomes "offline", so the label looked for below is that of the spinner, drawn before
// the first load has failed.
managers.fill({
  i18nManager: new I18nManager({i18nService: {t: () => 'offline'} as never}),
} as ManagerRegistry)

let comeOnline = () => {}

test.each([
  ['when asked to', () => fireEvent.press(screen.getByRole('button'))],
  ['once the device is online', () => act(comeOnline)],
])('a screen whose code doesn’t come is tried again %s', async (_, retry) => {
  // Keeps the listener instead of waiting for a real network; the second case calls it by hand.
  jest.spyOn(network, 'onReturn').mockImplementation(listener => {
    comeOnline = listener
    return () => {}
  })
  // Read at each load, so one component can fail twice and then succeed.
  let isOnline = false
  const Lobby = onDemand<{name: string}>(async () => {
    if (!isOnline) throw new Error('offline')
    return ({name}) => <Text>{`Lobby of ${name}`}</Text>
  })
  render(<Lobby name="Birdie" />)
  expect(screen.getByLabelText('offline')).toBeOnTheScreen()
  fireEvent.press(await screen.findByRole('button'))
  // The press clears the failure and loads again; a button found now belongs to the second
  // failure.
  await screen.findByRole('button')
  isOnline = true
  retry()
  expect(await screen.findByText('Lobby of Birdie')).toBeOnTheScreen()
})
