/*
 * Plays through the zip code modal on fake timers, from its delayed appearance to the stored
 * answer, with a first request that fails.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ZipCodeModal} from './ZipCodeModal'

test('a zip code that is lost on the way is sent again', async () => {
  jest.useFakeTimers()
  texts.load('golf', en)
  // Only the first request is rejected; later ones succeed, so the store can be filled only by a
  // repeat.
  jest
    .spyOn(managers.networkingManager, 'graphQL')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({data: {updateUserZipCode: {zipCode: {success: true}}}})
  render(<ZipCodeModal canDisplayModal />, {wrapper: GolfSide})
  // The modal waits 1000 ms before it shows its field.
  await act(() => jest.advanceTimersByTimeAsync(1000))
  fireEvent.changeText(screen.getByPlaceholderText('Zip Code'), '15213')
  fireEvent.press(screen.getByText('SUBMIT'))
  await act(() => jest.advanceTimersByTimeAsync(1500))
  expect(store.getState().user.details?.onboarding?.zipCode).toBe('15213')
  jest.useRealTimers()
})
