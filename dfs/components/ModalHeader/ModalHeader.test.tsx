import {en} from '@dfs/i18n/en'
import {Library} from '@dfs/useCases/renderUseCase'
import {Navigation} from '@platform/navigation'
import {emit} from '@platform/navigation/events'
import {texts} from '@platform/texts'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {ModalHeader} from './ModalHeader'

beforeAll(() => texts.load('fantasy', en))

test('the cross closes the modal, and only its own end is told', () => {
  // Mocked so that the press needs no native modal; it resolves because the header hands the
  // promise on to start.
  const dismissModal = jest
    .spyOn(Navigation, 'dismissModal')
    .mockResolvedValue()
  const onDismiss = jest.fn()
  render(
    <Library>
      <ModalHeader componentId="@a/b" onDismiss={onDismiss} />
    </Library>,
  )
  fireEvent.press(screen.getByLabelText('Close'))
  expect(dismissModal).toHaveBeenCalledWith('@a/b')

  emit('modalDismissed', {componentId: 'modal-@a/other', instances: []})
  expect(onDismiss).not.toHaveBeenCalled()
  emit('modalDismissed', {componentId: 'modal-@a/b', instances: []})
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
