import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {isAndroid} from '@platform/device/os'
import type {PageOptions} from '@platform/stack'
import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import type {MaterialTopTabNavigationOptions} from '@react-navigation/material-top-tabs'
import {CustomBackWithOnPress, ProfileCornerIcon} from './headerButtons'
import {PeltoHeaderLogo} from './PeltoHeaderLogo'

export type OptionsGiven = {navigation: {goBack: () => void}}

/**
 * Of every golf stack's screens. A screen without a way back sets `headerLeft`
 * to `() => null`: left undefined, the navigator would draw its own button.
 */
export const defaultScreenOptions = ({navigation}: OptionsGiven) =>
  ({
    headerShown: true,
    headerTitle: () => <PeltoHeaderLogo />,
    headerTitleAlign: 'center',
    headerTintColor: Colors.neonPink,
    headerShadowVisible: false,
    headerBackTitle: '',
    headerBackButtonDisplayMode: 'minimal',
    headerLeft: () => (
      <CustomBackWithOnPress onPress={() => navigation.goBack()} />
    ),
    headerRight: () => <ProfileCornerIcon />,
  }) satisfies PageOptions

export const withoutRightButton = (given: OptionsGiven): PageOptions => ({
  ...defaultScreenOptions(given),
  headerRight: undefined,
})

export const defaultTabBarOptions = {
  tabBarActiveTintColor: Colors.darkBlue,
  tabBarInactiveTintColor: Colors.mediumGray,
  tabBarAllowFontScaling: false,
  tabBarIndicatorStyle: {backgroundColor: Colors.darkBlue},
  tabBarLabelStyle: {
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: wp(5.5),
  },
  // Android would draw a shadow that no other tabs have.
  tabBarStyle: {elevation: 0},
  sceneStyle: {shadowOpacity: 0, shadowRadius: 0},
} satisfies MaterialTopTabNavigationOptions

/** For top tabs of which only one is left. */
export const defaultTabBarOptionsHide = {
  tabBarShowLabel: false,
  tabBarIndicatorStyle: {opacity: 0},
  tabBarStyle: {elevation: 0, height: 0},
} satisfies MaterialTopTabNavigationOptions

export const bottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: Colors.neonPink,
  tabBarInactiveTintColor: Colors.inactiveGray,
  tabBarStyle: {borderTopColor: Colors.borderGray},
  tabBarAllowFontScaling: false,
  // On a phone turned sideways, too, the app is only as wide as one.
  tabBarLabelPosition: 'below-icon',
  // Android would lift the tabs onto the keyboard; an iPhone's lies over them.
  tabBarHideOnKeyboard: isAndroid,
  tabBarLabelStyle: {
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 11,
    lineHeight: 13,
    // A browser would cut off the lower end of its letters.
    flexShrink: 0,
    // Into the item's padding: the longest needs all of a small phone's fifth.
    marginHorizontal: -5,
    maxWidth: '120%',
  },
} satisfies BottomTabNavigationOptions
