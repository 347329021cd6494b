/*
 * Runs the making of a league as a stack of screens that share one draft. The draft and its setter
 * live here and reach the screens through the context, so what one step enters outlasts the move
 * to the next, and is gone once the whole flow unmounts. The flow starts at the name.
 */
import {routes} from '@app/constants/routes'
import type {CreateLeagueRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {store} from '@app/store'
import {selectLeagueIds} from '@app/store/selectors'
import {createStackNavigator} from '@platform/stack'
import {useMemo, useState} from 'react'
import {CreateLeagueComplete} from './CreateLeagueComplete'
import {CreateLeagueContext, type LeagueData} from './CreateLeagueContext'
import {CreateLeagueName} from './CreateLeagueName'
import {CreateLeagueSchedule} from './CreateLeagueSchedule'
import {CreateLeagueSize} from './CreateLeagueSize'
import {CreateLeagueTourneys} from './CreateLeagueTourneys'

const {Navigator, Screen} = createStackNavigator<CreateLeagueRoutes>()

const screenOptions = {headerShown: false}

/** From a name to a league that friends can join. */
export function CreateLeague() {
  const [leagueData, setLeagueData] = useState<LeagueData>({})
  // Read once at mounting, and straight from the store rather than by subscribing. The ids thus
  // stay those from before the flow made a league, and a new one can be told from them.
  const [knownIds] = useState(() => selectLeagueIds(store.getState()))
  // Without the memo, each render would hand the context a new object and redraw all that read it.
  // React keeps a state setter the same, so `setLeagueData` needn't be a dependency.
  const flow = useMemo(
    () => ({leagueData, setLeagueData, knownIds}),
    [leagueData, knownIds],
  )
  return (
    <CreateLeagueContext value={flow}>
      <Navigator
        initialRouteName={routes.CreateLeagueName}
        screenLayout={screenLayout}
        screenOptions={screenOptions}
      >
        <Screen name={routes.CreateLeagueName} component={CreateLeagueName} />
        <Screen name={routes.CreateLeagueSize} component={CreateLeagueSize} />
        <Screen
          name={routes.CreateLeagueSchedule}
          component={CreateLeagueSchedule}
        />
        <Screen
          name={routes.CreateLeagueTourneys}
          component={CreateLeagueTourneys}
        />
        <Screen
          name={routes.CreateLeagueComplete}
          component={CreateLeagueComplete}
        />
      </Navigator>
    </CreateLeagueContext>
  )
}
