/*
 * Renders a wager of $100 at 3 to 2 with different results, and checks the outcome and the pick.
 * Such odds read +150, and 10,000 cents can win 15,000.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import type {WagerScore} from '@services/shared/records'
import {render, screen} from '@testing-library/react-native'
import {WagerCard} from './WagerCard'

// Scores are in cents and negative for a loss. Without a result, the possible win is named
// instead.
test.each<[WagerScore | undefined, string]>([
  [{wagerResult: 'won', score: 15_000}, 'Won: +$150'],
  [{wagerResult: 'lost', score: -10_000}, 'Lost: -$100'],
  [{}, 'To Win: +$150'],
  // The server's word for missing.
  [null as never, 'To Win: +$150'],
])('a wager with %j reads "%s"', (wagerResults, outcome) => {
  texts.load('golf', en)
  render(
    <GolfSide>
      <WagerCard
        username="Ann"
        choiceTitle="Scheffler"
        odds={{num: 3, denom: 2}}
        wagerValue={10_000}
        wagerResults={wagerResults}
      />
    </GolfSide>,
  )
  expect(screen.getByText(outcome)).toBeTruthy()
  expect(screen.getByText('Scheffler (+150)')).toBeTruthy()
})
