import {PendingWagers} from '@app/bets/wagers/PendingWagers'
import {ResolvedWagers} from '@app/bets/wagers/ResolvedWagers'
import {routes} from '@app/constants/routes'
import type {EntryParams} from '@app/leaderboard/params'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultTabBarOptions} from '@app/navigation/screenOptions'
import {panel, text} from '@app/theme/look'
import {Spinner} from '@app/ui/Spinner'
import {afterTransition} from '@platform/async/afterTransition'
import {Text} from '@platform/primitives'
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs'
import {useRoute} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {UserEntryHeader} from './UserEntryHeader'

const {Navigator, Screen} = createMaterialTopTabNavigator()

const useEntry = () => useRoute().params as EntryParams

/** Somebody's entry in a contest, and its wagers. */
export function LeaderboardEntry() {
  const entry = useEntry()
  const [isSettled, setIsSettled] = useState(false)
  useEffect(() => afterTransition(() => setIsSettled(true)), [])

  return (
    <View style={panel.page}>
      {isSettled ? (
        <>
          <UserEntryHeader {...entry} />
          {entry.isCompleted ? <FinishedEntry /> : <EntryTabs />}
        </>
      ) : (
        <Spinner />
      )}
    </View>
  )
}

function FinishedEntry() {
  const i18n = useI18n()
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {i18n.t('leagueMatchup.resultsTab.label').toUpperCase()}
      </Text>
      <LeaderboardEntryResolved />
    </>
  )
}

function EntryTabs() {
  const i18n = useI18n()
  const entry = useEntry()
  return (
    <Navigator
      backBehavior="none"
      screenLayout={screenLayout}
      screenOptions={{...defaultTabBarOptions, lazy: true}}
    >
      <Screen
        name={routes.LeagueMatchupPending}
        component={LeaderboardEntryPending}
        initialParams={entry}
        options={{title: i18n.t('leagueMatchup.pendingTab.label')}}
      />
      <Screen
        name={routes.LeagueMatchupResults}
        component={LeaderboardEntryResolved}
        initialParams={entry}
        options={{title: i18n.t('leagueMatchup.resultsTab.label')}}
      />
    </Navigator>
  )
}

function LeaderboardEntryPending() {
  const {contestId, groupId, userId} = useEntry()
  return (
    <PendingWagers
      contestId={contestId}
      groupId={groupId}
      userId={userId}
      disableSSE
    />
  )
}

function LeaderboardEntryResolved() {
  const {contestId, groupId, userId} = useEntry()
  return (
    <ResolvedWagers contestId={contestId} groupId={groupId} userId={userId} />
  )
}

const styles = StyleSheet.create({
  title: {...text.heading, marginTop: 16, textAlign: 'center'},
})
