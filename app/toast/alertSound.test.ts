/*
 * Plays the alert without loading it first, and expects the mocked sound to play once.
 */
import {playAlertSound} from './alertSound'

const mockPlay = jest.fn()
jest.mock('@platform/sound', () => ({
  setSoundMode: () => {},
  loadSound: () => ({play: mockPlay}),
}))

test('the very first question is heard too', () => {
  playAlertSound()
  expect(mockPlay).toHaveBeenCalledTimes(1)
})
