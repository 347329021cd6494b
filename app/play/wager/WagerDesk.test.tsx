import {GolfSide} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {UNKNOWN} from '@app/store/known/unknown'
import {en} from '@app/strings'
import {sleep} from '@platform/async/timing'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import type {Odds} from '@services/shared/records'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {AccessibilityInfo} from 'react-native'
import {placeWager} from '../questions/placeWager'
import type {SubmissionResult} from '../questions/submitWager'
import type {Balance} from './stakes'
import {WagerDesk} from './WagerDesk'
import {WageringSlider} from './WageringSlider'

// An automatic mock returns undefined, so a test that gets as far as placing a wager must first
// give it an implementation.
jest.mock('../questions/placeWager')

beforeAll(() => texts.load('golf', en))
// Wagers left under way would make the desk ignore the same choice in the next test. The void
// keeps the hook from returning the dispatched action.
beforeEach(() => void store.dispatch(resetAllStateAction()))

/** A matchup's two sides, of which one or both are open. */
const Play = ({
  balance,
  choices,
  odds = {num: 1, denom: 1},
}: {
  balance: Balance
  choices: string[]
  /**
   * At even odds the win equals the stake, so a wrong stake shows in both amounts.
   */
  odds?: Odds
}) => (
  <GolfSide>
    <NavigationContainer>
      <WagerDesk playView="matchups">
        {choices.map(choiceId => (
          <WageringSlider
            key={choiceId}
            questionId="q"
            {...{choiceId, odds, balance}}
          />
        ))}
      </WagerDesk>
    </NavigationContainer>
  </GolfSide>
)

/** The server answers when it is told to. */
function holdAnswers() {
  // Answers are released oldest first, one for each call of answer. The empty error has no code,
  // so the outcome gets the default error text.
  const answers: (() => void)[] = []
  const placed: [string, number][] = []
  jest.mocked(placeWager).mockImplementation(({selection}) => async () => {
    placed.push([selection.choiceId, selection.amountRisked])
    await new Promise<void>(resolve => answers.push(resolve))
    return {error: {}}
  })
  return {placed, answer: () => act(async () => answers.shift()?.())}
}

/** Until a press counts for what is shown by now. */
const settle = () => act(() => sleep(600))

/** All buttons, each twice before the screen is drawn again. */
const submit = () =>
  act(() => {
    // React draws again only when the outer act ends. The second press therefore meets the same
    // handler as the first, and only the desk's look into the store can stop it.
    for (const button of screen.getAllByText('SUBMIT')) {
      fireEvent.press(button)
      fireEvent.press(button)
    }
  })

test('two presses wager once, and no other choice waits for the answer', async () => {
  const {placed, answer} = holdAnswers()
  render(<Play balance={5000} choices={['birdie', 'eagle']} />)
  // The 600 ms also outlast the 500 ms pause that useMessages leaves between two modals.
  await settle()
  submit()
  expect(placed).toEqual([
    ['birdie', 1000],
    ['eagle', 1000],
  ])
  // Only birdie is answered. Eagle stays under way, so the last submit adds one wager and not two.
  await answer()
  await settle()
  fireEvent.press(screen.getByText('OK'))
  // The second tap on it meets what lies under it.
  submit()
  expect(placed).toHaveLength(2)
  await settle()
  submit()
  expect(placed).toHaveLength(3)
})

test('a double tap on OK leaves the next outcome to be told', async () => {
  const {answer} = holdAnswers()
  render(<Play balance={5000} choices={['birdie', 'eagle']} />)
  await settle()
  submit()
  await answer()
  await answer()
  await settle()
  const ok = screen.getByText('OK')
  act(() => {
    fireEvent.press(ok)
    fireEvent.press(ok)
  })
  // The second press finds the first message already closed and does nothing, so the other outcome
  // is still waiting when the pause ends.
  expect(screen.queryByText('OK')).toBeNull()
  await settle()
  expect(screen.getByText('OK')).toBeTruthy()
})

test('who is told that a pick is unconfirmed reads that it is in, once it is found', async () => {
  let find = (_: SubmissionResult) => {}
  // The promise runs its callback at once, so find is already the real resolver when the wager is
  // placed.
  const news = new Promise<SubmissionResult>(resolve => {
    find = resolve
  })
  const error = {errorCode: 'submit.2'}
  jest.mocked(placeWager).mockReturnValue(async () => ({error, news}))
  render(<Play balance={5000} choices={['birdie']} />)
  await settle()
  submit()
  expect(await screen.findByText(/could not confirm/)).toBeTruthy()
  await act(async () => find({entryResult: {_id: 'entry'}}))
  expect(await screen.findByText('Your pick is in!')).toBeTruthy()
})

test('odds that fall under the finger are not taken', async () => {
  const {placed} = holdAnswers()
  const {rerender} = render(<Play balance={5000} choices={['birdie']} />)
  await settle()
  const fallen = {num: 1, denom: 2}
  // The odds are part of what must settle, so the change from 1/1 to 1/2 starts the wait again.
  rerender(<Play balance={5000} choices={['birdie']} odds={fallen} />)
  submit()
  expect(placed).toEqual([])
})

test('a stake can be placed as soon as the player has changed it', async () => {
  const {placed} = holdAnswers()
  render(<Play balance={5000} choices={['birdie']} />)
  await settle()
  // The stake is left out of what must settle, so 1000 + 1000 cents can be placed without another
  // wait.
  fireEvent.press(screen.getByLabelText('More'))
  submit()
  expect(placed).toEqual([['birdie', 2000]])
})

test('a stake that the buttons change is read out', () => {
  const say = jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockReset()
  render(<Play balance={5000} choices={['birdie']} />)
  for (const button of ['More', 'More', 'Less']) {
    fireEvent.press(screen.getByLabelText(button))
  }
  expect(say.mock.calls.map(([words]) => words)).toEqual([
    'Amount: $20 To Win: $20',
    'Amount: $30 To Win: $30',
    'Amount: $20 To Win: $20',
  ])
})

test('a stake that was set for another balance isn’t kept', async () => {
  const {placed} = holdAnswers()
  const {rerender} = render(<Play balance={5000} choices={['birdie']} />)
  for (let press = 0; press < 3; press += 1) {
    fireEvent.press(screen.getByLabelText('More'))
  }
  expect(screen.getByText('Amount: $40')).toBeTruthy()
  // The stake had gone from 1000 to 4000 cents. The new balance makes a new occasion, and the
  // stake returns to 1000.
  rerender(<Play balance={2000} choices={['birdie']} />)
  await settle()
  submit()
  expect(placed).toEqual([['birdie', 1000]])
})

test('a balance that turns out to be used up wagers nothing', async () => {
  const {placed} = holdAnswers()
  const {rerender} = render(<Play balance={UNKNOWN} choices={['birdie']} />)
  expect(screen.queryByText('SUBMIT')).toBeNull()
  // A balance of 0 shows the button, but submitting ends at the check for a low balance.
  rerender(<Play balance={0} choices={['birdie']} />)
  await settle()
  submit()
  expect(placed).toEqual([])
})

test('the list around it doesn’t take a drag of the stake for its own', () => {
  render(<Play balance={5000} choices={['birdie']} />)
  const touch = {nativeEvent: {locationX: 10, pageX: 10}}
  const track = screen.getByRole('adjustable')
  // Returning true from the grant tells React Native to keep native components, such as a scroll
  // view, from taking over the touch.
  expect(fireEvent(track, 'responderGrant', touch)).toBe(true)
})
