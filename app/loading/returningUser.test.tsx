/*
 * Shows the greeting under fake timers, with patchUser mocked, and follows it from sign-in to the
 * mark in the stored user. Time is moved by hand, so the tests can tell the exact moment at which
 * the popup appears.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {texts} from '@platform/texts'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useReturningUserPopup} from './useReturningUserPopup'

const patchUser = jest.spyOn(managers.userManager, 'patchUser')
const ftue = 'ftueFalseNewUserFalse'

function Greeting() {
  useReturningUserPopup()
  return <PeltoPopup />
}

const button = () => screen.queryByText('GOT IT')
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const signInWith = (details: {ftue?: string}) =>
  act(() => {
    store.dispatch(setUser({user: {_id: 'player-1', details}}))
  })

beforeAll(() => texts.load('golf', en))
beforeEach(() => {
  jest.useFakeTimers()
  store.dispatch(resetAllStateAction())
  render(<Greeting />, {wrapper: GolfSide})
})
afterEach(() => jest.useRealTimers())

test('a player from an earlier season is greeted until the server has noted it', async () => {
  // The first attempt is refused and the second accepted, so the mark can reach the store only by
  // a retry.
  patchUser.mockResolvedValueOnce({error: {errorCode: 'core.14'}})
  patchUser.mockResolvedValueOnce({})
  signInWith({})
  // 1999 ms show nothing and one more brings the button: the greeting waits for two full seconds.
  await pass(1999)
  expect(button()).toBeNull()
  await pass(1)
  expect(button()).toBeOnTheScreen()
  await pass(500)
  fireEvent.press(button()!)
  // No time passes, but pending promises settle. The refusal has arrived by then, and the details
  // are still empty.
  await pass(0)
  expect(patchUser).toHaveBeenLastCalledWith({dataFields: {details: {ftue}}})
  expect(store.getState().user.details).toEqual({})
  await pass(1000)
  expect(store.getState().user.details).toEqual({ftue})
})

test('nobody else is', async () => {
  signInWith({ftue})
  // Well beyond the two seconds after which the greeting would have come.
  await pass(5000)
  expect(button()).toBeNull()
})
