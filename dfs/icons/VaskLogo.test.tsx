/*
 * Checks the hidden gesture on the logo from the taps to the copied text. The popup module is
 * mocked, so the test reads the popup's content from the recorded call and presses its button by
 * hand.
 */
import {showPopup} from '@dfs/navigation/messages'
import {Library} from '@dfs/useCases/renderUseCase'
import {clipboard} from '@platform/clipboard'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {VaskLogo} from './VaskLogo'

jest.mock('@dfs/navigation/messages')

test('support’s gesture shows what the device is, after five taps', async () => {
  const copy = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  render(<VaskLogo />, {wrapper: Library})
  const logo = screen.getByRole('button')
  const tap = (times: number) => {
    for (let i = 0; i < times; i++) fireEvent.press(logo)
  }

  // Four taps aren't enough, and the long press between them doesn't reset the count, so a single
  // further tap unlocks it.
  tap(4)
  fireEvent(logo, 'longPress')
  tap(1)
  fireEvent(logo, 'longPress')
  // The popup opens only after the device details have been awaited.
  await waitFor(() => expect(showPopup).toHaveBeenCalledTimes(1))

  const [popup] = jest.mocked(showPopup).mock.calls[0]!
  const lines = String(popup.content).split('\n')
  expect(lines).toHaveLength(5)
  expect(lines[0]).toMatch(/^Version: /)
  expect(lines[4]).toMatch(/^ {8}Environment: \w+$/)

  const [cancel, confirm] = popup.buttons!
  expect([cancel?.text, confirm?.text]).toEqual(['Cancel', 'Copy'])
  await confirm?.onPress?.()
  expect(copy).toHaveBeenCalledWith(popup.content)
})
