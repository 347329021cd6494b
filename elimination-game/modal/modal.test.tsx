import {Text} from '@platform/primitives'
import {act, render, screen} from '@testing-library/react-native'
import {Modal} from './Modal'
import {ModalProvider, useModalToggle} from './ModalProvider'

beforeEach(() => jest.useFakeTimers())

let toggle: ReturnType<typeof useModalToggle>
function Opener() {
  toggle = useModalToggle()
  return null
}

const open = (text: string) =>
  act(() => toggle.toggleModal(true, <Text>{text}</Text>, false))
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('a modal that opens while another leaves stays, and closes by itself later', () => {
  render(
    <ModalProvider>
      <Opener />
      <Modal />
    </ModalProvider>,
  )
  open('rules')
  pass(1000)
  act(() => toggle.startAnimatingOut())
  pass(100)
  open('winners')
  pass(1000)
  expect(screen.getByText('winners')).toBeOnTheScreen()

  act(() => toggle.startAnimatingOut())
  pass(1000)
  expect(screen.queryByText('winners')).toBeNull()
})

test('outside of its provider there is no modal', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => render(<Opener />)).toThrow(
    'useModalToggle must be used within a ModalProvider',
  )
})
