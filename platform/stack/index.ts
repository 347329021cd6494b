import type {ParamListBase, TypedNavigator} from '@react-navigation/native'
import {
  createStackNavigator as createCards,
  type StackNavigationOptions,
  type StackTypeBag,
  TransitionPresets,
} from '@react-navigation/stack'
import type {ReactNode} from 'react'
import type {ViewStyle} from 'react-native'

/** What a page may be told, on phones and in browsers alike. */
export type PageOptions = Pick<
  StackNavigationOptions,
  | 'gestureEnabled'
  | 'headerBackButtonDisplayMode'
  | 'headerBackTitle'
  | 'headerShadowVisible'
  | 'headerShown'
  | 'headerTintColor'
  | 'headerTitleAlign'
  | 'headerTransparent'
> & {
  headerLeft?: () => ReactNode
  headerRight?: () => ReactNode
  headerStyle?: ViewStyle
  headerTitle?: () => ReactNode
}

type Bag<Routes extends ParamListBase> = Omit<
  StackTypeBag<Routes>,
  'ScreenOptions'
> & {ScreenOptions: PageOptions}

/** Golf's stacks: cards that slide on a phone, plain pages in a browser. */
export const createStackNavigator = createCards as <
  Routes extends ParamListBase,
>() => TypedNavigator<Bag<Routes>>

/** For pages that come from below, where pages move at all. */
export const fromBelow =
  TransitionPresets.ModalSlideFromBottomIOS as PageOptions
