import {GolfSide} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {placeWager} from '../questions/placeWager'
import {WagerDesk} from './WagerDesk'
import {WageringSlider} from './WageringSlider'

jest.mock('../questions/placeWager')

beforeAll(() => texts.load('golf', en))

const odds = {num: 1, denom: 1}

/** A matchup's two sides, of which one or both are open. */
const Play = ({balance, choices}: {balance: number; choices: string[]}) => (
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
  const answers: (() => void)[] = []
  const placed: [string, number][] = []
  jest.mocked(placeWager).mockImplementation(({selection}) => async () => {
    placed.push([selection.choiceId, selection.amountRisked])
    await new Promise<void>(resolve => answers.push(resolve))
    return {error: {}}
  })
  return {placed, answer: () => act(async () => answers.shift()?.())}
}

/** All buttons, each twice before the screen is drawn again. */
const submit = () =>
  act(() => {
    for (const button of screen.getAllByText('SUBMIT')) {
      fireEvent.press(button)
      fireEvent.press(button)
    }
  })

test('two presses wager once, and no other choice waits for the answer', async () => {
  const {placed, answer} = holdAnswers()
  render(<Play balance={5000} choices={['birdie', 'eagle']} />)
  submit()
  expect(placed).toEqual([
    ['birdie', 1000],
    ['eagle', 1000],
  ])
  await answer()
  submit()
  expect(placed).toHaveLength(3)
})

test('a stake that was set for another balance isn’t kept', () => {
  const {placed} = holdAnswers()
  const {rerender} = render(<Play balance={5000} choices={['birdie']} />)
  for (let press = 0; press < 3; press += 1) {
    fireEvent.press(screen.getByLabelText('More'))
  }
  expect(screen.getByText('Amount: $40')).toBeTruthy()
  rerender(<Play balance={2000} choices={['birdie']} />)
  submit()
  expect(placed).toEqual([['birdie', 1000]])
})
