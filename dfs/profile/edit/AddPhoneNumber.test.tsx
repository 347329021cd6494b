/*
 * Plays through adding a phone number against the local backend, and leaves for another number
 * while the first code is still being checked.
 */
import {store} from '@dfs/store'
import {selectUserPhone} from '@dfs/store/selectors'
import {Library} from '@dfs/useCases/renderUseCase'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {withLocalBackend} from '@dfs/useCases/testing/localBackend'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {AddPhoneNumber} from './AddPhoneNumber'

const server = withLocalBackend()

const press = (text: string) => fireEvent.press(screen.getByText(text))
const ownNumber = () => selectUserPhone(store.getState())
const isWaiting = () => !!screen.queryByLabelText('Loading')

/**
 * Submits a number, expects the spinner at once, waits for the code step and returns the code that
 * the backend holds for that number, or an empty string if it has none.
 */
async function askForCode(number: string): Promise<string> {
  const field = await screen.findByLabelText('YOUR PHONE NUMBER')
  fireEvent.changeText(field, number)
  press('ADD & CLOSE')
  expect(isWaiting()).toBe(true)
  await screen.findByText('Re-send verification code')
  return server.accounts.phoneCodes.get(number)?.code ?? ''
}

const typeCode = (code: string) =>
  fireEvent.changeText(screen.getByLabelText('CODE'), code)

test('a phone code that is slow to be sent or checked is seen to be, and keeps nobody from another number', async () => {
  await loadTexts()
  await server.signIn()
  render(
    <Library>
      <AddPhoneNumber componentId="phone" />
    </Library>,
  )
  const path = '/api/v1/phones/*/verification/*'
  const first = await askForCode('4125550188')
  expect(isWaiting()).toBe(false)
  // Holds back the check, so that the change of number happens while it is pending.
  const answer = server.backend.faults.hold({path})
  typeCode(first)
  expect(isWaiting()).toBe(true)
  press('Change')

  const second = await askForCode('4125550199')
  // Leaving doesn't undo a check under way: once released, the first number is still stored, and
  // the second then replaces it.
  await act(async () => answer())
  await waitFor(() => expect(ownNumber()).toBe('4125550188'))
  typeCode(second)
  await waitFor(() => expect(ownNumber()).toBe('4125550199'))
  // One check for each code, so neither was sent twice.
  expect(server.asked(path)).toHaveLength(2)
})
