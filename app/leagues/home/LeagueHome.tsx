/*
 * Shows the current league, either with its page from before the season or with a selector, tabs
 * and the standings or schedule. A group id in the route goes to useOpenHome first, and the rest
 * is mounted once that hook reports the league as open. From there on the components read the
 * league from the store, not from the route. CurrentLeague starts the loads and holds the chosen
 * tab; LeagueSeason draws that tab and reports presses back up.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {useArrival} from '@app/loading/useArrival'
import {useRedux} from '@app/store'
import {
  selectCurrentLeague,
  selectCurrentLeagueId,
  selectIsCurrentLeagueSubContest,
  selectNonPeltoRoyaleLeagues,
} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {panel, space} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {OnceRead} from '@app/ui/OnceRead'
import {Spinner} from '@app/ui/Spinner'
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {useCallback, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useOpenHome} from '../currentLeague'
import type {LeagueHomeParams} from '../openLeague'
import {LeagueInactiveHome} from '../preseason/LeagueInactiveHome'
import {LeagueSchedule} from '../schedule/LeagueSchedule'
import {LeagueStandings} from '../standings/LeagueStandings'
import {ChampionShipRow} from './ChampionShipRow'
import {LeagueSelector} from './LeagueSelector'
import {type LeagueTab, LeagueTabs} from './LeagueTabs'
import {useFinalists} from './useFinalists'
import {useGroupInvite} from './useGroupInvite'
import {useLeagueLoads} from './useLeagueLoads'
import {useTotalInfo} from './useTotalInfo'

const {Navigation: routes, Groups, customAppEvents} = res

/** Opened for a league, it makes that the current one. */
export function LeagueHome({route}: {route: {params?: LeagueHomeParams}}) {
  useAnalytics(customAppEvents.leaguesHomeView)
  // CurrentLeague must not mount before this is true, because its hooks load and show whatever
  // league the store holds at that moment.
  const isOpen = useOpenHome(route.params?.groupId)
  return <View style={panel.page}>{isOpen && <CurrentLeague />}</View>
}

/** The league that the store holds as the current one. */
function CurrentLeague() {
  useWayOutForRoyales()
  useLeagueLoads()
  const {status} = useRedux(selectCurrentLeague)
  const leagueId = useRedux(selectCurrentLeagueId)
  const arrival = useArrival()
  const {isLoading} = useGroupInvite({groupId: leagueId})
  // Kept here and not in LeagueSeason, which is unmounted while the spinner shows; the chosen tab
  // outlasts that, and a change of league too.
  const [tab, setTab] = useState<LeagueTab>(routes.LeagueStandings)

  // Stands after the hooks, since React needs the same hooks in each render. The wait has an end:
  // useGroupInvite stops reporting isLoading for a league after five seconds, even if its invite
  // hasn't come.
  if (isLoading) return <Spinner />
  // With a league id the list is empty, so there is nothing to wait for. Without one the page
  // waits for the arrival reads instead of showing a season that has no league.
  return (
    <OnceRead of={leagueId ? [] : arrival}>
      {status === Groups.Status.Registration ? (
        <LeagueInactiveHome />
      ) : (
        <LeagueSeason tab={tab} onSelectTab={setTab} />
      )}
    </OnceRead>
  )
}

function LeagueSeason({
  tab,
  onSelectTab,
}: {
  tab: LeagueTab
  onSelectTab: (tab: LeagueTab) => void
}) {
  const i18n = useI18n()
  const {details, status} = useRedux(selectCurrentLeague)
  // Without details the settings are undefined, and the popup then lists the default points of
  // pointsTexts.
  const showPoints = useTotalInfo(details?.scoringSettings)
  // Read in every status, since a hook can't be called conditionally; the row below takes it once
  // the season is completed.
  const finalists = useFinalists()

  return (
    <>
      <View style={styles.top}>
        <View style={styles.side} />
        <LeagueSelector selectorOverride={selectNonPeltoRoyaleLeagues} />
        <View style={styles.side}>
          <Button
            accessibilityLabel={i18n.t('leagueHome.standings.points')}
            hitSlop={20}
            onPress={showPoints}
          >
            <Icon name="information-outline" />
          </Button>
        </View>
      </View>
      {status === Groups.Status.SeasonCompleted && (
        <ChampionShipRow {...finalists} />
      )}
      <LeagueTabs selected={tab} onSelect={onSelectTab} />
      {tab === routes.LeagueStandings ? (
        <LeagueStandings />
      ) : (
        <LeagueSchedule />
      )}
    </>
  )
}

/** A royale group has no home of its own. */
function useWayOutForRoyales(): void {
  const navigation = useNavigation()
  const isRoyale = useRedux(selectIsCurrentLeagueSubContest)
  // useCallback keeps the effect from running again after each render in focus. It runs when the
  // screen gets the focus, or when isRoyale changes while it has it.
  useFocusEffect(
    useCallback(() => {
      // With no screen behind this one there is nowhere to go back to, so the page stays.
      if (isRoyale && navigation.canGoBack()) navigation.goBack()
    }, [navigation, isRoyale]),
  )
}

const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: space.edge,
  },
  // As wide on both sides, so that the name stands in the middle.
  side: {alignItems: 'flex-end', width: 32},
})
