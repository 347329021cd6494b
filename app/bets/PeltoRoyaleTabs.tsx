/*
 * Shows a royale's wagers in two tabs, using the same MyBets and AllBets as MatchupTabs but no
 * matchup tab. Both get isPeltoRoyale as an initial param, which sets them apart from their use in
 * a matchup league. The tabs appear without waiting for a read.
 */
import {routes} from '@app/constants/routes'
import {betsTabs} from '@app/navigation/betsTabs'
import {panel} from '@app/theme/look'
import {LeaderboardLeagueSelector} from '@app/ui/selectors/LeaderboardLeagueSelector'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import {View} from 'react-native'
import {AllBets, type BetsParams, MyBets} from './whoseBets'

const {Navigator, Screen} = createMaterialTopTabNavigator<{
  BetsMeTarnelLive: BetsParams
  BetsAllTarnelLive: BetsParams
}>()

/**
 * Kept outside the component, so both screens get the same object on every render.
 */
const ROYALE = {isPeltoRoyale: true}

/** The wagers of a royale, where everybody plays everybody. */
export function PeltoRoyaleTabs() {
  const i18n = useI18n()
  return (
    <View style={panel.page}>
      <LeaderboardLeagueSelector />
      <Navigator {...betsTabs}>
        <Screen
          name={routes.BetsMeTarnelLive}
          component={MyBets}
          initialParams={ROYALE}
          options={{title: i18n.t('words.me')}}
        />
        <Screen
          name={routes.BetsAllTarnelLive}
          component={AllBets}
          initialParams={ROYALE}
          options={{title: i18n.t('words.all')}}
        />
      </Navigator>
    </View>
  )
}
