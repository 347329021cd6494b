/*
 * Checks which text wins and where a pressed link goes, by drawing the real component with only
 * the translations replaced. The handlers are mocks, so the test sees the address that each one
 * gets.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {TextWrapper, type TextWrapperProps} from './TextWrapper'

jest.mock('@services/i18n/useI18n', () => ({
  // The answer names its key, so a translated text can't be mistaken for an override or a child.
  useI18n: () => ({t: (key: string) => `text of ${key}`}),
}))

const CHILD = 'child'

// An empty override counts as none: the key's text comes next, and the children only without a
// key.
test.each<[TextWrapperProps, string]>([
  [{overrideText: 'mine', i18nKey: 'words.ok'}, 'mine'],
  [{overrideText: '', i18nKey: 'words.ok'}, 'text of words.ok'],
  [{overrideText: ''}, CHILD],
])('%j shows "%s"', (props, text) => {
  render(<TextWrapper {...props}>{CHILD}</TextWrapper>)
  expect(screen.getByText(text)).toBeTruthy()
})

test('a link goes to the handler of its kind', () => {
  const openGenericWebView = jest.fn()
  const openExternalWebView = jest.fn()
  render(
    <TextWrapper
      openGenericWebView={openGenericWebView}
      openExternalWebView={openExternalWebView}
      overrideText="@@https://a.test;internal;Terms@@ @@https://b.test;external;Sponsor@@"
    />,
  )

  fireEvent.press(screen.getByText('Terms'))
  expect(openGenericWebView).toHaveBeenCalledWith('https://a.test')
  // Checked before the second press, while a call here could only come from the internal link.
  expect(openExternalWebView).not.toHaveBeenCalled()

  fireEvent.press(screen.getByText('Sponsor'))
  expect(openExternalWebView).toHaveBeenCalledWith('https://b.test')
})
