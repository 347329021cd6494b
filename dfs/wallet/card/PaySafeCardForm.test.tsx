/*
 * Plays the card page by sending messages into the mocked web view, to pin down when a token
 * counts.
 */
import {Library} from '@dfs/useCases/renderUseCase'
import {act, render, screen} from '@testing-library/react-native'
import {PaySafeCardForm} from './PaySafeCardForm'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const success = JSON.stringify({type: 'tokenSuccess', value: {token: 'card-1'}})

const form = (requestCardToken: boolean, onTokenReturn: jest.Mock) => (
  <PaySafeCardForm
    paySafeToken="key"
    paySafeEnv="TEST"
    requestCardToken={requestCardToken}
    onInputValidation={() => {}}
    onTokenReturn={onTokenReturn}
    onError={() => {}}
    inputFocus={() => {}}
  />
)

/**
 * Calls the handler directly, as a real page would by posting a message.
 */
const say = (data: string) =>
  act(() =>
    screen
      .UNSAFE_getByType('WebView' as never)
      .props.onMessage({nativeEvent: {data, url: 'about:blank'}}),
  )

test('a card counts only when it was asked for, once, and in time', () => {
  const onTokenReturn = jest.fn()
  const {rerender} = render(form(false, onTokenReturn), {wrapper: Library})
  say(success)
  expect(onTokenReturn).not.toHaveBeenCalled()

  rerender(form(true, onTokenReturn))
  // Reaches the form's whole waiting time, so its own failure comes first and the success after it
  // is ignored.
  act(() => jest.advanceTimersByTime(30_000))
  say(success)
  const error = {errorCode: 'localErrors.paysafeCardTokenFailure'}
  // A single call proves both: the early token was dropped, and the late one didn't follow the
  // failure.
  expect(onTokenReturn.mock.calls).toEqual([[{error}]])
})
