import rondelLogo from '@dfs/assets/wheels/rondelLogo.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'

/** The game's logo as the title of a top bar. */
export function RondelLogo() {
  return (
    <View style={styles.title}>
      <Picture
        source={rondelLogo}
        fit="contain"
        accessibilityLabel="Rondel"
        style={styles.logo}
      />
    </View>
  )
}

RondelLogo.screenName = NAVIGATION_SCREENS.WHEELS.RONDEL_LOGO

const styles = StyleSheet.create({
  title: {alignItems: 'center', justifyContent: 'center'},
  logo: {width: scaledWidth(127), height: scaledWidth(40)},
})
