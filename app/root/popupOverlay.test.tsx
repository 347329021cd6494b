import {Navigation} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {PopupProvider} from '@services/popup/PopupProvider'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {PopupOverlay, popup} from './popupOverlay'

jest.mock('@services/i18n/useI18n', () => ({useI18n: () => ({t: String})}))

const steps = (work: () => unknown) =>
  act(async () => {
    await work()
  })

const Golf = () => (
  <PopupProvider popup={popup}>
    <PopupOverlay />
  </PopupProvider>
)

test('golf’s popups show over the fantasy section, one after the other', async () => {
  Navigation.registerComponent('golf', () => Golf)
  Navigation.registerComponent('lobby', () => () => <Text>lobby</Text>)
  render(<Root />)
  await steps(() => Navigation.setRoot({name: 'golf'}))
  await steps(() =>
    Navigation.showModal({bottomTabs: {children: [{name: 'lobby'}]}}),
  )

  for (const title of ['No answer', 'Signed out']) {
    await steps(() => popup.togglePopup(true, {title, okButtonLabel: 'OK'}))
    expect(screen.getByText(title)).toBeOnTheScreen()
    await steps(() => fireEvent.press(screen.getByText('OK')))
    expect(screen.queryByText(title)).toBeNull()
  }

  // Whoever closes all overlays takes this one with them; the next must still come.
  await steps(() => popup.togglePopup(true, {title: 'Lost'}))
  await steps(() => Navigation.dismissAllOverlays())
  await steps(() => popup.togglePopup(true, {title: 'Found'}))
  expect(screen.getByText('Found')).toBeOnTheScreen()
})
