import type {GolfRouteName} from '@app/constants/routes'
import {Colors} from '@app/theme/Colors'
import {PeltoGolfBall} from '@app/ui/PeltoGolfBall'
import {UnderlinedTitle} from '@app/ui/UnderlinedTitle'
import {createStackNavigator} from '@react-navigation/stack'
import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {defaultScreenOptions} from './screenOptions'

/** A page that has little more than its title yet. */
export function TitlePage({
  title,
  children,
}: {
  title: string
  children?: ReactNode
}) {
  return (
    <View style={styles.page}>
      <PeltoGolfBall width={120} height={132} />
      <UnderlinedTitle title={title} />
      {children}
    </View>
  )
}

/** Holds the place of a screen that isn't built yet. */
export const placeholder = (title: string) => () => <TitlePage title={title} />

/** The same for a stack of its own, under the golf header. */
export function placeholderStack(
  name: GolfRouteName,
  screen: ComponentType,
  options: object = {headerLeft: () => null},
) {
  const {Navigator, Screen} = createStackNavigator()
  return () => (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen name={name} component={screen} options={options} />
    </Navigator>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: Colors.background,
  },
})
