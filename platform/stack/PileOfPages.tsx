import {covered} from '@platform/navigation/view/pageStyles'
import {useFocusOnTop} from '@platform/navigation/view/useFocusOnTop'
import {
  type DefaultNavigatorOptions,
  type EventArg,
  type EventMapBase,
  type NavigationAction,
  type ParamListBase,
  StackActions,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {type ReactElement, useEffect, useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {PageOptions} from '.'

type State = StackNavigationState<ParamListBase>
type Given = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  PageOptions,
  EventMapBase,
  StackNavigationProp<ParamListBase>
>

/** A browser moves no pages, so a pile of plain ones does: it is drawn sooner. */
export function PileOfPages({screenLayout, ...given}: Given) {
  const layout = useMemo<Given['screenLayout']>(
    () => page => (
      <Page options={page.options}>
        {screenLayout?.(page) ?? page.children}
      </Page>
    ),
    [screenLayout],
  )
  const {state, descriptors, navigation, render} = useNavigationBuilder<
    State,
    object,
    Record<string, () => void>,
    PageOptions,
    EventMapBase
  >(StackRouter, {...given, screenLayout: layout})
  const pile = useFocusOnTop(state.routes)

  useFirstPageOnTabPress(navigation)

  return render(
    <View ref={pile} style={styles.fill}>
      {state.routes.map(({key}, index) => (
        <View
          key={key}
          {...(index < state.index && covered)}
          style={StyleSheet.absoluteFill}
        >
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  )
}

type Helpers = {
  dispatch: (action: NavigationAction) => void
  getState: () => {index: number; key: string}
  isFocused: () => boolean
  /** Of the tabs, if the stack stands in one. */
  addListener?: (
    type: 'tabPress',
    listener: (event: EventArg<'tabPress', true>) => void,
  ) => () => void
}

/** Whoever presses the tab that is open already goes back to its first page. */
function useFirstPageOnTabPress(navigation: Helpers) {
  useEffect(
    () =>
      navigation.addListener?.('tabPress', event => {
        const isOpen = navigation.isFocused()
        // Another listener may still keep the press from leading anywhere.
        requestAnimationFrame(() => {
          if (!isOpen || event.defaultPrevented) return
          const {index, key} = navigation.getState()
          if (index > 0) {
            navigation.dispatch({...StackActions.popToTop(), target: key})
          }
        })
      }),
    [navigation],
  )
}

function Page({
  options,
  children,
}: {
  options: PageOptions
  children: ReactElement
}) {
  const {colors} = useTheme()
  return (
    <View style={[styles.fill, {backgroundColor: colors.background}]}>
      {options.headerShown !== false && (
        <View
          style={[
            styles.header,
            options.headerTransparent
              ? styles.transparent
              : {backgroundColor: colors.card},
            options.headerStyle,
          ]}
        >
          <View style={styles.side}>{options.headerLeft?.()}</View>
          {options.headerTitle?.()}
          <View style={[styles.side, styles.right]}>
            {options.headerRight?.()}
          </View>
        </View>
      )}
      <View style={styles.fill}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 64,
    zIndex: 1,
  },
  // What lies under it can be pressed.
  transparent: {
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  side: {alignItems: 'flex-start', flex: 1, pointerEvents: 'box-none'},
  right: {alignItems: 'flex-end'},
})
