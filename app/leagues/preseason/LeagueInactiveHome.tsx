/*
 * Puts the league selector above the cards of the gathering league. The two pass nothing to each
 * other: the selector gets its own choice of leagues, and the view below reads the current league
 * from the store.
 */
import {selectNonPeltoRoyaleLeagues} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {StyleSheet, View} from 'react-native'
import {LeagueSelector} from '../home/LeagueSelector'
import {LeagueInactiveView} from './LeagueInactiveView'

/** A league that still gathers its players. */
export function LeagueInactiveHome() {
  return (
    <View style={styles.column}>
      <LeagueSelector selectorOverride={selectNonPeltoRoyaleLeagues} />
      <LeagueInactiveView />
    </View>
  )
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    flex: 1,
    paddingHorizontal: space.edge,
    paddingTop: space.line,
  },
})
