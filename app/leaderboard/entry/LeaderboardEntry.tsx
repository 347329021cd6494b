/*
 * Shows one player's entry: a spinner first, then a header with the wagers under it. The route's
 * params are the one source of data: they are spread into the header and given to both tabs as
 * their initial params, and the ids among them choose which wagers to list. A completed entry gets
 * its resolved wagers alone under a title, while any other gets a pending and a resolved tab.
 */
import {PendingWagers} from '@app/bets/wagers/PendingWagers'
import {ResolvedWagers} from '@app/bets/wagers/ResolvedWagers'
import {routes} from '@app/constants/routes'
import type {EntryParams} from '@app/leaderboard/params'
import type {Opened} from '@app/navigation/routes'
import {defaultTabBarOptions} from '@app/navigation/screenOptions'
import {topTabLayout} from '@app/navigation/topTabLayout'
import {panel, text} from '@app/theme/look'
import {Spinner} from '@app/ui/Spinner'
import {afterTransition} from '@platform/async/afterTransition'
import {Text} from '@platform/primitives'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {UserEntryHeader} from './UserEntryHeader'

const {Navigator, Screen} = createMaterialTopTabNavigator<{
  LeagueMatchupPending: EntryParams
  LeagueMatchupResults: EntryParams
}>()

/** Somebody's entry in a contest, and its wagers. */
export function LeaderboardEntry({route}: Opened<EntryParams>) {
  const entry = route.params
  const [isSettled, setIsSettled] = useState(false)
  // Header and wagers mount only after this callback has run, so their rendering and reads stay
  // out of the opening transition. What afterTransition returns becomes the effect's cleanup.
  useEffect(() => afterTransition(() => setIsSettled(true)), [])

  return (
    <View style={panel.page}>
      {isSettled ? (
        <>
          <UserEntryHeader {...entry} />
          {entry.isCompleted ? (
            <FinishedEntry route={route} />
          ) : (
            <EntryTabs route={route} />
          )}
        </>
      ) : (
        <Spinner />
      )}
    </View>
  )
}

/**
 * Without a navigator, ResolvedTab is rendered as a plain component and gets this screen's own
 * route, so the title has to say what a tab label would have said.
 */
function FinishedEntry({route}: Opened<EntryParams>) {
  const i18n = useI18n()
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {i18n.t('leagueMatchup.resultsTab.label').toUpperCase()}
      </Text>
      <ResolvedTab route={route} />
    </>
  )
}

/**
 * Each tab receives a route of its own, so the entry's params must be handed on as initialParams
 * for the ids to reach it. With lazy, a tab's content mounts when it is first visited, and "none"
 * makes going back leave the entry instead of switching tabs.
 */
function EntryTabs({route}: Opened<EntryParams>) {
  const i18n = useI18n()
  return (
    <Navigator
      backBehavior="none"
      screenLayout={topTabLayout}
      screenOptions={{...defaultTabBarOptions, lazy: true}}
    >
      <Screen
        name={routes.LeagueMatchupPending}
        component={PendingTab}
        initialParams={route.params}
        options={{title: i18n.t('leagueMatchup.pendingTab.label')}}
      />
      <Screen
        name={routes.LeagueMatchupResults}
        component={ResolvedTab}
        initialParams={route.params}
        options={{title: i18n.t('leagueMatchup.resultsTab.label')}}
      />
    </Navigator>
  )
}

function PendingTab({route}: Opened<EntryParams>) {
  const {contestId, groupId, userId} = route.params
  return (
    <PendingWagers
      contestId={contestId}
      groupId={groupId}
      userId={userId}
      disableSSE
    />
  )
}

function ResolvedTab({route}: Opened<EntryParams>) {
  const {contestId, groupId, userId} = route.params
  return (
    <ResolvedWagers contestId={contestId} groupId={groupId} userId={userId} />
  )
}

const styles = StyleSheet.create({
  title: {...text.heading, marginTop: 16, textAlign: 'center'},
})
