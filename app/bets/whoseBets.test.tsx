import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addChoices} from '@app/store/slices/choices'
import {setContests, updateContest} from '@app/store/slices/contests'
import {setHomeRoyaleCards} from '@app/store/slices/homeScreen'
import {addQuestions} from '@app/store/slices/questions'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {eventLogger} from '@platform/eventLogger'
import {
  createNavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native'
import type {GolfContest} from '@services/shared/records'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {NoBets} from './NoBets'
import {MyBets} from './whoseBets'

const showMyBets = () =>
  render(
    <GolfSide>
      <NavigationContainerRefContext value={createNavigationContainerRef()}>
        <MyBets route={{}} />
      </NavigationContainerRefContext>
    </GolfSide>,
  )

test('a player whose id is missing is reported', () => {
  const report = jest.spyOn(eventLogger, 'error').mockImplementation()
  showMyBets()
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({params: expect.objectContaining({userIds: ['']})}),
  )
})

test('a player’s picks stay when the first scoring comes, until the scored ones are there', async () => {
  const contest: GolfContest = {_id: 'c', status: 'active', type: 'wagering'}
  const {dispatch} = store
  dispatch(setContests({contests: [contest]}))
  dispatch(setCurrentContestId({currentContestId: 'c'}))
  dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
  dispatch(setUser({user: {_id: 'ann'}}))
  dispatch(addQuestions({questions: [{_id: 'q', title: 'Who wins?'}]}))
  dispatch(addChoices({choices: [{_id: 'x', title: 'Cal'}]}))
  const wager = {_id: 'w', questionId: 'q', choiceId: 'x', amountRisked: 100}
  jest
    .spyOn(managers.wagerManager, 'getWagersSincePass')
    .mockImplementation(async ({pass}) => ({
      wagers: pass === 'none' ? [wager] : [],
    }))
  const scored = jest
    .spyOn(managers.wagerManager, 'getGroupedWagers')
    .mockReturnValue(new Promise(() => {}))
  showMyBets()
  await screen.findByText('Who wins?')
  act(
    () =>
      void dispatch(
        updateContest({contest: {...contest, lastCompletedPass: 1}}),
      ),
  )
  await waitFor(() => expect(scored).toHaveBeenCalled())
  await act(async () => {})
  expect(screen.getByText('Who wins?')).toBeTruthy()
})

test('whoever is in two royales goes on to play in the one whose picks are open', () => {
  const homeRoyaleCards = ['weekdays', 'weekend'].map(groupId => ({
    groupId,
    royaleCenterButtonActionVariant: 'goToPlay' as const,
  }))
  const {dispatch, getState} = store
  dispatch(setHomeRoyaleCards({HomeRoyaleControl: {homeRoyaleCards}}))
  dispatch(setCurrentLeagueId({currentLeagueId: 'weekend'}))
  const place = createNavigationContainerRef<ParamListBase>()
  jest.spyOn(place, 'navigate').mockImplementation(() => {})
  render(
    <GolfSide>
      <NavigationContainerRefContext value={place}>
        <NoBets />
      </NavigationContainerRefContext>
    </GolfSide>,
  )
  fireEvent.press(screen.getAllByRole('button')[1]!)
  expect(getState().ui.currentLeagueId).toBe('weekend')
})
