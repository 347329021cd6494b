/*
 * Tests the popup through its real provider: a pressable caller shows some content, then the tests
 * press buttons and move fake time forward. They pin down the delay before a press counts, the
 * order of action and hiding, and what is drawn without a body.
 */
import {
  type PopupContent,
  PopupProvider,
  usePopupToggle,
} from '@services/popup/PopupProvider'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Pressable} from 'react-native'
import {PeltoPopup} from './PeltoPopup'

// Translation keys come back as their own text, so no translations have to be loaded.
jest.mock('@services/i18n/useI18n', () => ({useI18n: () => ({t: String})}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

type Toggle = ReturnType<typeof usePopupToggle>['togglePopup']
/**
 * A function instead of plain content, so that a button's action can itself call `togglePopup`.
 */
type MakeContent = (togglePopup: Toggle) => PopupContent

function Caller({content}: {content: MakeContent}) {
  const {togglePopup} = usePopupToggle()
  return (
    <Pressable
      testID="caller"
      onPress={() => togglePopup(true, content(togglePopup))}
    />
  )
}

function showPopup(content: MakeContent) {
  render(
    <PopupProvider>
      <Caller content={content} />
      <PeltoPopup />
    </PopupProvider>,
  )
  fireEvent.press(screen.getByTestId('caller'))
}

/**
 * Runs the timers inside `act`, so that the state they set is rendered before the next line looks
 * at the screen.
 */
const pass = (milliseconds: number) =>
  act(() => jest.advanceTimersByTime(milliseconds))

test('a button runs its action once it has stood for a moment, then the popup hides', () => {
  // Checked inside the action, since it must run while the popup is still on the screen.
  const okPressed = jest.fn(() =>
    expect(screen.queryByText('Sure?')).toBeTruthy(),
  )
  showPopup(() => ({title: 'Sure?', okButtonLabel: 'Yes', okPressed}))

  // At 490 ms the press is still ignored; 10 more make 500, and the same press works.
  pass(490)
  fireEvent.press(screen.getByText('Yes'))
  expect(okPressed).not.toHaveBeenCalled()
  pass(10)
  fireEvent.press(screen.getByText('Yes'))

  expect(okPressed).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Sure?')).toBeNull()
})

test('a popup that a button shows at once is hidden with the first one', () => {
  showPopup(togglePopup => ({
    okButtonLabel: 'Next',
    okPressed: () => togglePopup(true, {title: 'Second'}),
  }))

  pass(500)
  fireEvent.press(screen.getByText('Next'))
  expect(screen.queryByText('Next')).toBeNull()

  // The action replaced the content before the pending hide ran, so the hide took the second popup
  // with it.
  expect(screen.queryByText('Second')).toBeNull()
})

test('an error without a body shows its title and button', () => {
  showPopup(() => ({title: 'User Not Found', body: null, okButtonLabel: 'OK'}))

  // The pattern matches any text that isn't empty: the title and the button make two, and a null
  // body adds none.
  expect(screen.getAllByText(/./)).toHaveLength(2)
})
