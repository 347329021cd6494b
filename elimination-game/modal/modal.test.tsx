/*
 * Checks the timing of the modals with fake timers: an exit that is interrupted by new content,
 * the waiting time before the reconnecting sheet appears, and the error outside a provider. Opener
 * passes the toggle functions out of the tree, so a test can call them as a component would.
 */
import {Text} from '@platform/primitives'
import {act, render, screen} from '@testing-library/react-native'
import type {Connection} from '../game/useConnection'
import {StoreProvider} from '../store/store'
import {Modal} from './Modal'
import {ModalProvider, useModalToggle} from './ModalProvider'
import {ReconnectingSheet} from './ReconnectingSheet'

jest.mock('@platform/sound', () => ({loadSound: () => ({}), setSoundMode() {}}))
beforeEach(() => jest.useFakeTimers())

/**
 * Set when Opener renders, so open and toggle can be used only after render.
 */
let toggle: ReturnType<typeof useModalToggle>
function Opener() {
  toggle = useModalToggle()
  return null
}

const open = (text: string) =>
  act(() => toggle.toggleModal(true, <Text>{text}</Text>, false))
/**
 * act lets React apply the state changes that the timers cause.
 */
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
  // Shorter than the slide of 350 ms, so the exit is still under way when the next modal opens.
  pass(100)
  open('winners')
  pass(1000)
  expect(screen.getByText('winners')).toBeOnTheScreen()

  act(() => toggle.startAnimatingOut())
  pass(1000)
  expect(screen.queryByText('winners')).toBeNull()
})

test('whoever waits long for the game may leave, whether it opens or was lost', () => {
  // A query rather than a get, since the button's absence is expected too.
  const exit = () => screen.queryByTestId('close')
  const sheet = (connection: Connection) => (
    <StoreProvider>
      <ReconnectingSheet connection={connection} onExitPress={() => {}} />
    </StoreProvider>
  )
  const {rerender} = render(sheet('opening'))
  // Opening has a patience of 10 s: nothing at 8 s, the sheet at 12 s.
  pass(8000)
  expect(exit()).toBeNull()
  pass(4000)
  expect(exit()).toBeOnTheScreen()

  rerender(sheet('live'))
  // Long enough for the exit slide to finish and remove the sheet.
  pass(1000)
  expect(exit()).toBeNull()
  rerender(sheet('lost'))
  // A lost connection waits only 2 s.
  pass(3000)
  expect(exit()).toBeOnTheScreen()
})

test('outside of its provider there is no modal', () => {
  // React logs errors thrown while rendering; this keeps the expected one out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => render(<Opener />)).toThrow(
    'useModalToggle must be used within a ModalProvider',
  )
})
