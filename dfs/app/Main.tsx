import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {OnboardingHome} from '@dfs/onboarding/home/OnboardingHome'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {COLORS} from '@dfs/styles/colors'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {ActivityIndicator} from '@platform/primitives'
import {createElement} from 'react'
import {StyleSheet, View} from 'react-native'

/**
 * The library's own first screen. The golf app, which has an onboarding of its own,
 * comes to it only for another try at the configuration.
 */
export function App() {
  const {isBootstrapped} = useBootstrap()
  const isInGolfApp = LibrarySetup.getInstance().skipBootstapOnboarding()

  if (isBootstrapped && !isInGolfApp) return createElement(OnboardingHome)
  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" />
    </View>
  )
}

App.screenName = NAVIGATION_SCREENS.MAIN

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.BASE_BACKGROUND,
  },
})
