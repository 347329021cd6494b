/*
 * Lists the leagues with stopped updates above those whose updates run, and switches a league over
 * when its row is pressed. An override is what stops a league: Disable creates one for it,
 * Activate deletes it by its id. The rows are built anew on each render from the two lists that
 * useGetRefreshTasks supplies.
 */
import {List as Menu} from '@dfs/components/Lists/List'
import type {ListRow, ListSection} from '@dfs/components/Lists/ListSections'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {COLORS} from '@dfs/styles/colors'
import {useGetRefreshTasks} from '@dfs/useCases/admin/useGetRefreshTasks'
import {useManageOverrides} from '@dfs/useCases/admin/useManageOverrides'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {List} from '@platform/list'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'

/** Stops a league's updates from the sportsbook, or lets them run again. */
export function SportsbookRefreshTasks() {
  const {fetchLeagues, loading, activeLeagues, disabledLeagues} =
    useGetRefreshTasks()
  const {createOverride, deleteOverride} = useManageOverrides()
  const {isBusy, run} = useOneAtATime()
  // Fetches on mount and again whenever fetchLeagues is a new function, so the hook has to keep it
  // stable between renders.
  useEffect(() => start(fetchLeagues()), [fetchLeagues])

  // The spinner fills the screen only while there is no league to show; after that the list stays
  // in view and is marked as refreshing instead.
  const hasNone = activeLeagues.length === 0 && disabledLeagues.length === 0
  if (loading && hasNone) {
    return (
      <View style={styles.screen}>
        <LoadingSpinner loading />
      </View>
    )
  }

  // switchOver is a function, so that the request starts when the row is pressed and not when it
  // is built. Disable and nba give the text Disable NBA Sportsbook Updates.
  const row = (
    act: 'Activate' | 'Disable',
    league: string | undefined,
    switchOver: () => Promise<unknown>,
  ): ListRow => ({
    key: league ?? '',
    text: `${act} ${league?.toUpperCase()} Sportsbook Updates`,
    onPress: () => run(switchOver),
  })
  // A section without leagues gets a single row that can't be pressed and says so.
  const orNone = (rows: ListRow[], text: string): ListRow[] =>
    rows.length > 0 ? rows : [{key: 'none', text, disabled: true}]

  const sections: ListSection[] = [
    {
      key: 'disabled',
      data: orNone(
        disabledLeagues.map(({_id, league}) =>
          row('Activate', league, () => deleteOverride({overrideId: _id})),
        ),
        'No Disabled Sportsbook Leagues',
      ),
    },
    {
      key: 'active',
      data: orNone(
        activeLeagues.map(league =>
          row('Disable', league, () => createOverride({league})),
        ),
        'All Leagues Currently Disabled',
      ),
    },
  ]
  // Each section is one row of the outer list, which handles refreshing, and is drawn as a Menu of
  // its own.
  return (
    <View style={styles.screen}>
      <List
        rows={sections}
        rowKey={({key}) => key}
        renderRow={section => <Menu data={[section]} />}
        isRefreshing={isBusy || loading}
        onRefresh={() => start(fetchLeagues())}
      />
    </View>
  )
}

SportsbookRefreshTasks.screenName = NAVIGATION_SCREENS.ADMIN.SPORTSBOOK_TASKS

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
})
