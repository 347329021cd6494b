import type {FantasyScreen} from '@dfs/navigation/FantasyScreen'
import {COLORS} from '@dfs/styles/colors'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

/** Holds the place of what a screen will show. */
export function Placeholder({name}: {name: string}) {
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
    </View>
  )
}

/** A screen that isn't built yet. */
export function placeholder(screenName: string, name: string): FantasyScreen {
  return Object.assign(() => <Placeholder name={name} />, {screenName})
}

/** The same for a small part of a top bar. */
export function barPlaceholder(
  screenName: string,
  text: string,
): FantasyScreen {
  const part = <Text style={styles.part}>{text}</Text>
  return Object.assign(() => part, {screenName})
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: {fontSize: 18, color: COLORS.PRIMARY_TEXT},
  part: {fontSize: 18, fontWeight: '700', color: COLORS.PRIMARY_TEXT},
})
