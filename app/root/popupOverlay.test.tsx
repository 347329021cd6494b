/*
 * Drives the golf app's one popup through the real navigation: toggling it changes its state,
 * PopupOverlay turns that into an overlay, and Root draws it. The last test needs no screens and
 * looks only at which player's words reach the shared popup. Time is faked, so the tests move it
 * on themselves.
 */
import {Navigation} from '@platform/navigation'
import {goBack} from '@platform/navigation/navigator'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {session} from '@platform/session'
import {PopupProvider, usePopupToggle} from '@services/popup/PopupProvider'
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
} from '@testing-library/react-native'
import {PlayersPopup, PopupOverlay, popup} from './popupOverlay'

// Texts come out as their keys.
jest.mock('@services/i18n/useI18n', () => ({useI18n: () => ({t: String})}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Showing and dismissing an overlay is asynchronous. The async act waits for the work and lets the
 * effects and promises it sets off settle before the next check.
 */
const steps = (work: () => unknown) =>
  act(async () => {
    await work()
  })

const Page = () => (
  <PopupProvider popup={popup}>
    <Root />
  </PopupProvider>
)

// The golf root stays mounted beneath the modal, and its PopupOverlay must still draw above the
// lobby. The second title shows that closing the first popup leaves the way free.
test('golf’s popups show over the fantasy section, one after the other', async () => {
  Navigation.registerComponent('golf', () => PopupOverlay)
  Navigation.registerComponent('lobby', () => () => <Text>lobby</Text>)
  render(<Page />)
  await steps(() => Navigation.setRoot({name: 'golf'}))
  await steps(() =>
    Navigation.showModal({bottomTabs: {children: [{name: 'lobby'}]}}),
  )

  for (const title of ['No answer', 'Signed out']) {
    await steps(() => popup.togglePopup(true, {title, okButtonLabel: 'OK'}))
    expect(screen.getByText(title)).toBeOnTheScreen()
    await steps(() => jest.advanceTimersByTime(500))
    await steps(() => fireEvent.press(screen.getByText('OK')))
    expect(screen.queryByText(title)).toBeNull()
  }

  // Whoever closes all overlays takes this one with them; the next must still come.
  await steps(() => popup.togglePopup(true, {title: 'Lost'}))
  // This removes the overlay but leaves the popup's state visible with "Lost". Only the new
  // content of "Found" makes the effect run again and show it.
  await steps(() => Navigation.dismissAllOverlays())
  await steps(() => popup.togglePopup(true, {title: 'Found'}))
  expect(screen.getByText('Found')).toBeOnTheScreen()
})

// The last number is how often okPressed is called: once if OK is the only answer, not at all if
// there is another. The popup closes in both cases.
test.each([
  ['one button presses it', {}, 1],
  ['two buttons chooses neither', {altOkButtonLabel: 'No'}, 0],
])('going back from a popup with %s', async (_, other, times) => {
  const okPressed = jest.fn()
  Navigation.registerComponent('golf', () => PopupOverlay)
  render(<Page />)
  await steps(() => Navigation.setRoot({name: 'golf'}))
  const content = {title: 'Welcome', okButtonLabel: 'Got it', okPressed}
  await steps(() => popup.togglePopup(true, {...content, ...other}))
  await steps(goBack)
  expect(screen.queryByText('Welcome')).toBeNull()
  expect(okPressed).toHaveBeenCalledTimes(times)
})

test('what a player’s screens say late is nothing for the next player', () => {
  const signIn = (userId: string) =>
    session.begin({userId, accessToken: userId, refreshToken: userId})
  signIn('ann')
  // PlayersPopup remembers the player at its first render, so it has to be mounted while "ann" is
  // signed in.
  const {result} = renderHook(usePopupToggle, {wrapper: PlayersPopup})
  const say = (title: string) => result.current.togglePopup(true, {title})
  say('Your league is there')
  // The hook stays mounted on purpose: its toggle still belongs to "ann", and what it says from
  // here on is dropped.
  signIn('ben')
  say('Your league couldn’t be made')
  expect(popup.current().content.title).toBe('Your league is there')
})
