import {act, render} from '@testing-library/react-native'
import {AppState} from 'react-native'
import {LoopedVideo} from '.'

const mockPlayer = {play: jest.fn()}
jest.mock('expo-video', () => ({
  // The setup callback is never run here, so its play() isn't counted, and the single call
  // expected below comes from the return to the app.
  useVideoPlayer: () => mockPlayer,
  VideoView: () => null,
}))

test('a looped video goes on after a look at another app', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  render(<LoopedVideo uri="https://pelto.test/wait.mp4" />)
  // The arguments of the last registration are the event's name and its listener, which the test
  // calls itself.
  const [, tell] = listen.mock.lastCall ?? []
  act(() => tell?.('background'))
  expect(mockPlayer.play).not.toHaveBeenCalled()
  act(() => tell?.('active'))
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
})
