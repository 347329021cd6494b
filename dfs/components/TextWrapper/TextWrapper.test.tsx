/*
 * Draws marked-up texts through `TextWrapper` and presses their runs, to pin which text wins, what
 * a press opens and when a press is possible at all. The openers that lead out of the component
 * are replaced by spies, so a press ends in a recorded call instead of a modal or another app.
 * Each `draw` wraps the component in `Library`, and `press` finds a run by its visible label,
 * without its markers.
 */
import * as messages from '@dfs/navigation/messages'
import * as modals from '@dfs/navigation/modals'
import {Library} from '@dfs/useCases/renderUseCase'
import {links} from '@platform/links'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {TextWrapper, type TextWrapperProps} from './TextWrapper'

const openModal = jest.spyOn(modals, 'openModalV2').mockReturnValue()
const openURL = jest.spyOn(links, 'openURL').mockResolvedValue()
const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue()
const showNagAlert = jest.spyOn(messages, 'showNagAlert').mockReturnValue()

const draw = (props: TextWrapperProps) =>
  render(
    <Library>
      <TextWrapper {...props} />
    </Library>,
  )

/**
 * The async `act` lets the promise behind a press settle, so that an alert raised by a rejected
 * `openURL` is there before the next line checks for it.
 */
const press = (label: string) =>
  act(async () => fireEvent.press(screen.getByText(label)))

// An empty `overrideText` and an empty key list both count as missing, so the second row falls
// through to the children. The third shows that a list of children reads as one text.
test.each([
  [{overrideText: 'mine', i18nKey: 'a.key', children: 'child'}, 'mine'],
  [{overrideText: '', i18nKey: [], children: 'child'}, 'child'],
  [{children: [3, ' points']}, '3 points'],
])('%j shows "%s"', (props, text) => {
  draw(props)
  expect(screen.getByText(text)).toBeTruthy()
})

test('each marker opens its place; help also tells its surroundings to close', async () => {
  const dismiss = jest.fn()
  const onPress = jest.fn()
  draw({
    overrideText:
      '@@https://a.test;external;Sponsor@@ %%team%% ##gaming## !!settings!! &&Sign up&&',
    dismiss,
    onPress,
  })
  await press('Sponsor')
  expect(openURL).toHaveBeenLastCalledWith('https://a.test')
  await press('settings')
  expect(openSettings).toHaveBeenCalled()
  await press('Sign up')
  expect(onPress).toHaveBeenCalled()
  // Up to here a link, the settings and the alternate span were pressed, and none of them may
  // close what surrounds the text.
  expect(dismiss).not.toHaveBeenCalled()

  await press('team')
  expect(openModal).toHaveBeenLastCalledWith({
    screen: '@helpCenter/contactSupport',
  })
  await press('gaming')
  expect(openModal).toHaveBeenLastCalledWith({
    screen: '@responsibleGaming/home',
    props: {isModal: true},
  })
  expect(dismiss).toHaveBeenCalledTimes(2)
})

test.each([
  ['1-800-555-0199', 'tel:1-800-555-0199', 'helpCenter.contact.phoneError'],
  ['a@b.test', 'mailto:a@b.test', 'helpCenter.contact.mailToError'],
])('%s that nothing opens is explained', async (text, address, i18nKey) => {
  // Rejects a single call; afterwards the spy resolves again. The full stop after the address in
  // the text must not end up in what is opened.
  openURL.mockRejectedValueOnce(new Error('no app'))
  draw({overrideText: `Reach us: ${text}.`})
  await press(text)
  expect(openURL).toHaveBeenLastCalledWith(address)
  expect(showNagAlert).toHaveBeenLastCalledWith({
    type: 'info',
    i18nKey,
    autoDismiss: true,
  })
})

test('inside a button no run takes the press for itself', () => {
  const text = '&&Sign up&& or %%ask%%'
  draw({overrideText: text, onPress: jest.fn()})
  expect(screen.queryAllByRole('link')).toHaveLength(2)
  // The same text gave two links above. With `interceptTouch`, `pressOf` returns nothing for
  // either run, even though `onPress` is still passed.
  draw({overrideText: text, onPress: jest.fn(), interceptTouch: true})
  expect(screen.queryAllByRole('link')).toHaveLength(0)
})
