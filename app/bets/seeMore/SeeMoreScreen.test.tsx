/*
 * Opens the screen for one contest, makes another the current one and expects the picks to remain,
 * which holds as long as the screen goes by the contest in its params.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addChoices} from '@app/store/slices/choices'
import {setContests} from '@app/store/slices/contests'
import {setCurrentContestId} from '@app/store/slices/ui'
import {act, render, screen} from '@testing-library/react-native'
import {SeeMoreScreen} from './SeeMoreScreen'

test('the picks stay in sight when the next tournament becomes the current one', async () => {
  const tournament = {status: 'active', type: 'wagering'} as const
  const contests = [
    {...tournament, _id: 'c', lastCompletedPass: 4},
    {...tournament, _id: 'next'},
  ]
  store.dispatch(setContests({contests}))
  store.dispatch(setCurrentContestId({currentContestId: 'c'}))
  store.dispatch(addChoices({choices: [{_id: 'a', title: 'Ann'}]}))
  const wager = {_id: 'w', questionId: 'q', choiceId: 'a', amountRisked: 100}
  // Only pass 4, which contest c alone has, brings the wager. Asking with the other contest's pass
  // would empty the list.
  jest
    .spyOn(managers.wagerManager, 'getWagersForQuestion')
    .mockImplementation(async ({pass}) => ({wagers: pass === 4 ? [wager] : []}))
  const params = {
    contestId: 'c',
    groupId: 'g',
    questionId: 'q',
    userIds: [],
    initialWagers: [],
  }
  render(<SeeMoreScreen route={{params}} />, {wrapper: GolfSide})
  await screen.findByText(/Ann/)
  store.dispatch(setCurrentContestId({currentContestId: 'next'}))
  // Gives a read started by the switch time to arrive; checked at once, the old rows would still
  // be there.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(screen.getByText(/Ann/)).toBeTruthy()
})
