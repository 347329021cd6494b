import {BetsTabBar} from '@app/ui/selectors/BetsTabBar'
import type {MaterialTopTabBarProps} from '@react-navigation/material-top-tabs'
import {screenLayout} from './screenLayout'

/** What all navigators under the picks' and the leaderboards' top tabs have in common. */
export const betsTabs = {
  backBehavior: 'none',
  screenLayout,
  screenOptions: {lazy: true},
  tabBar: (props: MaterialTopTabBarProps) => <BetsTabBar {...props} />,
} as const
