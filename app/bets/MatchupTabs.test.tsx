/*
 * Takes MatchupTabs through three states in a row: a league without matchups, the same league once
 * they arrive, and a change of contest. Each step builds on the store left by the one before. The
 * mocked network answer is swapped before the store action, so that a read set off by the action
 * meets the new answer.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setMatchups} from '@app/store/slices/matchups'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import {NavigationContainer} from '@react-navigation/native'
import {act, render, screen} from '@testing-library/react-native'
import {MatchupTabs} from './MatchupTabs'

test('while the picks are open, the matchups of a league that begins come by themselves, and go with their tournament', async () => {
  const defaults = {urls: {graphql: 'https://graph.test'}}
  jest
    .spyOn(managers.configManager, 'getCurrentConfig')
    .mockReturnValue({defaults})
  jest.spyOn(managers.groupManager, 'getGroupMemberships').mockResolvedValue({
    memberships: [{_id: 'm', groupId: 'g', userId: 'ann'}],
  })
  const answerWith = (matchups: object[]) =>
    jest
      .spyOn(managers.networkingManager, 'graphQL')
      .mockResolvedValue({data: {allmatchups: [{_id: 'g', matchups}]}})
  answerWith([])
  store.dispatch(setCurrentContestId({currentContestId: 'c'}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
  render(
    <GolfSide>
      <NavigationContainer>
        <MatchupTabs leagueId="g" />
      </NavigationContainer>
    </GolfSide>,
  )
  // This label belongs to a button of NoBets: an empty matchup list keeps the tabs away.
  await screen.findByText(/pastResults/)

  answerWith([{_id: 'first'}])
  const details = {group: {_id: 'g'}, contest: {_id: 'c'}}
  act(
    () =>
      void store.dispatch(setMatchups({matchups: [{_id: 'first', details}]})),
  )
  // The title of the first tab, which tells that the navigator has replaced NoBets.
  expect(await screen.findByText('words.me')).toBeTruthy()

  // A promise that never settles keeps the next read open, so that the loading state can be seen.
  jest
    .spyOn(managers.networkingManager, 'graphQL')
    .mockReturnValue(new Promise(() => {}))
  // The key of ContestTabs goes from "c,g" to "d,g", so it mounts anew.
  act(() => void store.dispatch(setCurrentContestId({currentContestId: 'd'})))
  expect(screen.getByLabelText('words.loading')).toBeTruthy()
})
