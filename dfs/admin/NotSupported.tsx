/*
 * Fills the page with one centred heading; it takes no props and keeps no state.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {COLORS} from '@dfs/styles/colors'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

export const NotSupported = () => (
  <View style={styles.screen}>
    <Text style={Typography.TITLE}>Feature Not Supported</Text>
  </View>
)

// Kept on the component itself, so whoever imports the screen has its name too.
NotSupported.screenName = NAVIGATION_SCREENS.ADMIN.NOT_SUPPORTED

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.BASE_BACKGROUND,
  },
})
