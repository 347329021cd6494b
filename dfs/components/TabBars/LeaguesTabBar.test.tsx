/*
 * Presses every tab of a three-league bar and checks which callback each press reaches.
 */
import {Library} from '@dfs/useCases/renderUseCase'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {LeaguesTabBar} from './LeaguesTabBar'

const tab = (name: string, status?: string) => ({
  tabTitle: {i18nKey: name},
  status,
})

test('the active league scrolls up, another is chosen, an inactive one rests', () => {
  const onPress = jest.fn()
  const scrollToTop = jest.fn()
  render(
    <Library>
      <LeaguesTabBar
        fullTabs={[tab('NFL'), tab('NBA'), tab('MLB', 'inactive')]}
        activeTab={0}
        onPress={onPress}
        scrollToTop={scrollToTop}
      />
    </Library>,
  )
  for (const league of screen.getAllByRole('tab')) fireEvent.press(league)
  // Each inner list holds one call's arguments: a single call, for index 0. The inactive third tab
  // appears in neither list.
  expect(scrollToTop.mock.calls).toEqual([[0]])
  expect(onPress.mock.calls).toEqual([[1]])
})
