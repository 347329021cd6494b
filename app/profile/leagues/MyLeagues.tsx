/*
 * Lists the player's leagues from the store and reads them anew, with buttons to create or join
 * one below the list. The rows come from the store and not from the read's answer; of the read
 * just its state and its readNow are used. Leagues already known therefore show at once, and a
 * failed read adds a footer with a retry beneath them.
 */
import {res} from '@app/constants/res'
import {isClosed} from '@app/domain/groups'
import {load} from '@app/loading/load'
import {loadMyLeagues} from '@app/loading/myLeagues'
import {useRedux} from '@app/store'
import {matchupLeaguesByDate, selectLeagues} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {FailedContent} from '@app/ui/FailedContent'
import {GolfButton} from '@app/ui/GolfButton'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {LeagueRow} from './LeagueRow'

/**
 * Made once for the module; within the component it would be a new function with each render.
 */
const selectMine = matchupLeaguesByDate(true)

/** The player's leagues, those that gather players included, and the ways to more. */
export function MyLeagues() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const leagues = useRedux(selectLeagues)
  // The selector gives ids, in the order of the rows. An id whose league isn't in the store yields
  // an empty array, which flatMap drops: ids a and b with only a loaded give one row.
  const rows = (useRedux(selectMine) ?? [])
    .flatMap(id => leagues[id] ?? [])
    // One that was looked at among the past results.
    .filter(league => !isClosed(league))
  const read = useRead(load('my leagues', [], loadMyLeagues))
  const {bottom} = useSafeAreaInsets()

  // With rows at hand OnceRead gets an empty list, so there is nothing to wait for and the list
  // stays up during a refresh or after a failure. Without rows it gets the read itself, so that
  // the message about having no leagues doesn't come too early.
  return (
    <View style={panel.page}>
      <OnceRead of={rows.length > 0 ? [] : read}>
        <List
          contentStyle={panel.content}
          empty={
            <MissingContent
              imageSize={180}
              message={i18n.t('lobby.home.nonLeagueHome')}
              styles={{containerStyle: styles.missing}}
            />
          }
          footer={
            read.hasFailed ? (
              <FailedContent
                isRetrying={read.isReading}
                onRetry={read.readNow}
              />
            ) : null
          }
          gap={space.line}
          renderRow={league => <LeagueRow league={league} />}
          rowKey={({_id}) => _id}
          rows={rows}
          onRefresh={read.readNow}
        />
      </OnceRead>
      <View style={[styles.buttons, {paddingBottom: bottom + space.gap}]}>
        <GolfButton
          label={i18n.t('lobby.home.createLeague.label')}
          style={styles.button}
          onPress={() => navigation.navigate(res.Navigation.CreateLeague)}
        />
        <GolfButton
          kind="light"
          label={i18n.t('lobby.home.joinLeague.label')}
          style={styles.button}
          onPress={() => navigation.navigate(res.Navigation.JoinLeague)}
        />
      </View>
    </View>
  )
}

/**
 * Equal flex gives both buttons the same width, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  missing: {gap: space.gap, marginTop: space.edge},
  buttons: {
    flexDirection: 'row',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingTop: space.gap,
  },
  button: {flex: 1},
})
