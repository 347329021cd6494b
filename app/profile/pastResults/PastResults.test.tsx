/*
 * Checks that results already on the screen survive a later read that fails. The first answer puts
 * a card up, the second carries an error.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {readMissed} from '@platform/reads'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import {act, render, screen} from '@testing-library/react-native'
import {PastResults} from './PastResults'

test('results stay while the server is in trouble', async () => {
  // The texts are loaded before the render because the card translates its labels as it draws.
  texts.load('golf', en)
  const pastResultsItems = [{cardVariant: 'group', groupName: 'Eagles'}]
  const ask = jest.spyOn(managers.networkingManager, 'graphQL')
  ask.mockResolvedValueOnce({
    data: {ProfilePastResultsControl: {pastResultsItems}},
  })
  render(
    <NavigationContainer>
      <PastResults />
    </NavigationContainer>,
    {wrapper: GolfSide},
  )
  await screen.findByText('Eagles')

  ask.mockResolvedValueOnce({error: {statusCode: 403}})
  await act(() => readMissed('golf'))
  // Proves that the second read took place; without this the last check would also pass if nothing
  // had been asked again.
  expect(ask).toHaveBeenCalledTimes(2)
  expect(screen.getByText('Eagles')).toBeTruthy()
})
