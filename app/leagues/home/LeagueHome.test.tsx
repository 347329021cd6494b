/*
 * Renders the league home without a group id and checks that it shows a loading label while the
 * standings aren't called missing.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {NavigationContainer} from '@react-navigation/native'
import {render, screen} from '@testing-library/react-native'
import {LeagueHome} from './LeagueHome'

test('who comes before their leagues have isn’t told that there are no standings', () => {
  render(
    <GolfSide>
      <NavigationContainer>
        <LeagueHome route={{}} />
      </NavigationContainer>
    </GolfSide>,
  )
  expect(screen.getByLabelText(/loading/i)).toBeTruthy()
  // queryByText gives null when nothing matches, where getByText would throw.
  expect(screen.queryByText(/missingStandings/)).toBeNull()
})
