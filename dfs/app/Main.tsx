import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {OnboardingHome} from '@dfs/screens/OnboardingHome'
import {COLORS} from '@dfs/styles/colors'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {createElement} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'

/** The library's own first screen; the golf app comes to it only to start anew. */
export function App() {
  const {isBootstrapped} = useBootstrap()
  if (isBootstrapped) return createElement(OnboardingHome)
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
