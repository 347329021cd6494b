/*
 * Sets the clock by hand: 300 ms after the first tap lies within the 500 ms of a double tap, so
 * the store opens once, while another address opens immediately.
 */
import {Linking} from 'react-native'
import {links} from '.'

test('two quick taps on a link open it once', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const now = jest.spyOn(performance, 'now').mockReturnValue(0)
  const store = 'https://store.test/pelto'
  await links.openURL(store)
  now.mockReturnValue(300)
  await links.openURL(store)
  await links.openURL('https://offer.test')
  expect(open.mock.calls).toEqual([[store], ['https://offer.test']])

  now.mockReturnValue(900)
  await links.openURL(store)
  expect(open).toHaveBeenCalledTimes(3)
})
