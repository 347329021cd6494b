/*
 * Draws one tab for each route of the navigator and passes presses back to it as events. The
 * navigator's state decides which tab is focused, so the bar holds no state of its own. A tab
 * labelled `MATCHUP` is drawn by `MatchupSelector`, which gets the same press function as the
 * plain buttons. Both kinds share the frame and the colour rule.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import type {MaterialTopTabBarProps} from '@react-navigation/material-top-tabs'
import {StyleSheet, View} from 'react-native'
import {MatchupSelector} from './MatchupSelector'
import {tabColor} from './tabColor'

/** The tab of this name offers a choice of matchups too. */
export const MATCHUP = 'MATCHUP'

/** The top tabs of the picks and the leaderboards. */
export function BetsTabBar({
  state,
  descriptors,
  navigation,
}: Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'>) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map((route, index) => {
        const {key, name} = route
        const {
          tabBarLabel,
          title = name,
          tabBarAccessibilityLabel,
          tabBarButtonTestID,
        } = descriptors[key]?.options ?? {}
        // `tabBarLabel` may also be a function in the navigator's options. Then, or when it is
        // absent, the title is shown, and without a title the route's name.
        const label = typeof tabBarLabel === 'string' ? tabBarLabel : title
        const isFocused = state.index === index
        const frame = [styles.tab, isFocused && styles.focused]

        const press = () => {
          // The event goes out before any navigation, so that a listener can prevent the move. It
          // is sent for the focused tab as well, which lets a screen react to a second press.
          const {defaultPrevented} = navigation.emit({
            type: 'tabPress',
            target: key,
            canPreventDefault: true,
          })
          // A focused tab has nowhere to go, and a prevented press must not move either.
          if (!isFocused && !defaultPrevented) {
            navigation.navigate(name, route.params)
          }
        }

        // The label is compared, not the route's name: a route with another title or label gets
        // the plain button.
        return label === MATCHUP ? (
          <View key={key} style={frame}>
            <MatchupSelector additionalPress={press} isFocused={isFocused} />
          </View>
        ) : (
          <Button
            key={key}
            accessibilityLabel={tabBarAccessibilityLabel}
            accessibilityRole="tab"
            aria-selected={isFocused}
            containerStyle={frame}
            testID={tabBarButtonTestID}
            onLongPress={() =>
              navigation.emit({type: 'tabLongPress', target: key})
            }
            onPress={press}
          >
            <PeltoText style={[text.label, {color: tabColor(isFocused)}]}>
              {label}
            </PeltoText>
          </Button>
        )
      })}
    </View>
  )
}

/**
 * Each tab has the 2 point border, transparent until it is focused, so the words don't shift when
 * the focus moves.
 */
const styles = StyleSheet.create({
  bar: {backgroundColor: Colors.background, flexDirection: 'row'},
  tab: {
    alignItems: 'center',
    borderBottomColor: Colors.transparent,
    borderBottomWidth: 2,
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
  },
  focused: {borderBottomColor: Palette.selector.text},
})
