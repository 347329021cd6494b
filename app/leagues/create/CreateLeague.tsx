import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {wholeScreen} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {useMemo, useRef, useState} from 'react'
import {CreateLeagueComplete} from './CreateLeagueComplete'
import {
  type Attempt,
  CreateLeagueContext,
  type LeagueData,
} from './CreateLeagueContext'
import {CreateLeagueName} from './CreateLeagueName'
import {CreateLeagueSchedule} from './CreateLeagueSchedule'
import {CreateLeagueSize} from './CreateLeagueSize'
import {CreateLeagueTourneys} from './CreateLeagueTourneys'

const {Navigator, Screen} =
  createStackNavigator<Record<GolfRouteName, object | undefined>>()

const screenOptions = {headerShown: false, cardStyle: wholeScreen}

/** From a name to a league that friends can join. */
export function CreateLeague() {
  const [leagueData, setLeagueData] = useState<LeagueData>({})
  const attempt = useRef<Attempt>(undefined)
  const flow = useMemo(
    () => ({leagueData, setLeagueData, attempt}),
    [leagueData],
  )
  return (
    <CreateLeagueContext value={flow}>
      <Navigator
        initialRouteName={routes.CreateLeagueName}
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
