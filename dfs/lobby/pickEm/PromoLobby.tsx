/*
 * Draws the lobby's navigation header with an empty page beneath it. The page has no content to
 * give it height, so it relies on flex.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NavigationHeader} from '@dfs/lobby/header/NavigationHeader'
import type {ScreenProps} from '@platform/navigation'
import {StyleSheet, View} from 'react-native'

/** The partner edition's tab; its promotions aren't offered yet. */
export function PromoLobby({componentId}: ScreenProps) {
  return (
    <NavigationHeader componentId={componentId}>
      <View style={styles.page} />
    </NavigationHeader>
  )
}

PromoLobby.screenName = NAVIGATION_SCREENS.PROMOS.HOME

const styles = StyleSheet.create({page: {flex: 1}})
