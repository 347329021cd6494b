import {GolfSide} from '@app/live/testing/golfSide'
import {eventLogger} from '@platform/eventLogger'
import {
  createNavigationContainerRef,
  NavigationContainerRefContext,
} from '@react-navigation/native'
import {render} from '@testing-library/react-native'
import {MyBets} from './whoseBets'

test('a player whose id is missing is reported', () => {
  const report = jest.spyOn(eventLogger, 'error').mockImplementation()
  render(
    <GolfSide>
      <NavigationContainerRefContext value={createNavigationContainerRef()}>
        <MyBets route={{}} />
      </NavigationContainerRefContext>
    </GolfSide>,
  )
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({params: expect.objectContaining({userIds: ['']})}),
  )
})
