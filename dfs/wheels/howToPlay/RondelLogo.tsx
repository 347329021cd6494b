/*
 * Centres the wheel logo in a view of its own, without props, under a screen name.
 */
import rondelLogo from '@dfs/assets/wheels/rondelLogo.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'

/** The game's logo as the title of a top bar. */
export function RondelLogo() {
  const i18nService = useI18nService()
  return (
    <View style={styles.title}>
      <Picture
        source={rondelLogo}
        fit="contain"
        accessibilityLabel={i18nService.t('wheels.topBarTitle')}
        style={styles.logo}
      />
    </View>
  )
}

RondelLogo.screenName = NAVIGATION_SCREENS.WHEELS.RONDEL_LOGO

/**
 * Declared below the component that uses it, which works because the styles are read only on
 * render, after the whole module has run.
 */
const styles = StyleSheet.create({
  title: {alignItems: 'center', justifyContent: 'center'},
  logo: {width: scaledWidth(127), height: scaledWidth(40)},
})
