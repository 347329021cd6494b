import {BetsTabBar} from '@app/ui/selectors/BetsTabBar'
import type {MaterialTopTabBarProps} from '@react-navigation/material-top-tabs'
import {topTabLayout} from './topTabLayout'

/** What all navigators under the picks' and the leaderboards' top tabs have in common. */
export const betsTabs = {
  backBehavior: 'none',
  screenLayout: topTabLayout,
  screenOptions: {lazy: true},
  tabBar: (props: MaterialTopTabBarProps) => <BetsTabBar {...props} />,
} as const
