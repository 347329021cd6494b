import {routes} from '@app/constants/routes'
import type {NavigationState, PartialState} from '@react-navigation/native'

/** Missing until the first screens are there. */
type State = NavigationState | PartialState<NavigationState> | undefined

/** Under which name a reload finds the tab. */
export const TAB = 'golf tab'

function shownIn(state: State) {
  const {routes: all = [], index = all.length - 1} = state ?? {}
  return all[index]
}

/** How often a player can go back within the golf screens. */
export function stepsBackIn(state: State): number {
  if (!state) return 0
  const {history, index = state.routes.length - 1} = state
  const own = history ? history.length - 1 : index
  return own + stepsBackIn(shownIn(state)?.state)
}

/** The tab that is selected, also under another screen. */
export const tabIn = (state: State): string | undefined =>
  shownIn(
    state?.routes.find(({name}) => name === routes.BottomTabNavigator)?.state,
  )?.name

export const atTab = (tab: string): PartialState<NavigationState> => ({
  routes: [{name: routes.BottomTabNavigator, state: {routes: [{name: tab}]}}],
})
