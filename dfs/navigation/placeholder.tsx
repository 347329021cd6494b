import {BackgroundSvg} from '@dfs/assets/BackgroundSvg'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import type {FantasyScreen} from '@dfs/navigation/FantasyScreen'
import {COLORS} from '@dfs/styles/colors'
import {Typography} from '@dfs/styles/typography'
import {StyleSheet, View} from 'react-native'

/** Holds the place of what a screen will show. The title may be a text's key. */
export function Placeholder({title}: {title: string}) {
  return (
    <View style={styles.page}>
      <BackgroundSvg />
      <TextWrapper
        accessibilityRole="header"
        i18nKey={title}
        style={styles.title}
      />
    </View>
  )
}

/** A screen that isn't built yet. */
export function placeholder(screenName: string, title: string): FantasyScreen {
  return Object.assign(() => <Placeholder title={title} />, {screenName})
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  title: {...Typography.LARGE_TITLE, color: COLORS.TERTIARY_TEXT},
})
