import {Text} from '@platform/primitives'
import {render, screen} from '@testing-library/react-native'
import {Carousel} from './Carousel'

jest.mock('@app/live/useHideTabs', () => ({useHideTabs: () => true}))

/**
 * A number has no trim, so a prize of 500 makes this card throw while it renders.
 */
const Card = ({prize}: {prize: string}) => <Text>{prize.trim()}</Text>

const cards = (...prizes: unknown[]) => (
  <Carousel height={200}>
    {prizes.map((prize, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the cards keep their places
      <Card key={place} prize={prize as string} />
    ))}
  </Carousel>
)

test('a card that can’t be drawn costs only itself, until it comes anew', () => {
  // React reports the caught error on the console, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  render(cards(500, 'A putter'))
  expect(screen.getByText('A putter')).toBeOnTheScreen()
  // The keys are unchanged, so the same boundary has to recover when its card is a new element.
  screen.rerender(cards('$500', 'A putter'))
  expect(screen.getByText('$500')).toBeOnTheScreen()
})
