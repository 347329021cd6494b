/*
 * Draws the bar at the top of a screen from its topBar options: back arrow or left buttons, title,
 * right buttons. Presses on the arrow and on icons go to the navigator together with the screen.
 * Titles and buttons that bring a component of their own are drawn by BarPart, which keeps their
 * loading and failures away from the rest of the bar.
 */
import {isIOS} from '@platform/device/os'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {constants} from '../constants'
import {pressBack, pressButton} from '../navigator'
import {colourOf, markColour} from '../options'
import type {ScreenNode} from '../tree'
import type {Options, TopBarButton} from '../types'
import {BarPart} from './Registered'

/**
 * Read once on load; the bar and its press areas share it, so they stay equally high.
 */
const {topBarHeight} = constants()

export function TopBar({
  screen,
  options,
  canLeave,
}: {
  screen: ScreenNode
  options: Options
  /** Whether a page lies under this one. */
  canLeave: boolean
}) {
  // Added above the fixed height, so the bar's background also fills the ground behind the status
  // bar.
  const insets = useSafeAreaInsets()
  const {title, background, backButton, leftButtons, rightButtons} =
    options.topBar ?? {}
  // Centring gives both sides equal shares of the free width, so the title stays in the middle
  // even with buttons on one side only. Otherwise the sides are as wide as their buttons and the
  // title takes the rest. An iPhone centres whatever the alignment says.
  const isCentred =
    isIOS ||
    title?.alignment === 'center' ||
    title?.component?.alignment === 'center'
  // Left buttons take the arrow's place; an empty list does not, as its length is 0.
  const hasBack =
    canLeave && backButton?.visible !== false && !leftButtons?.length
  // One colour for the arrow and the icons on both sides; the title has its own.
  const mark = markColour(backButton?.color, background?.color)
  const drawn = (button: TopBarButton) => (
    <BarButton key={button.id} button={button} screen={screen} colour={mark} />
  )

  return (
    <View
      style={{
        paddingTop: insets.top,
        backgroundColor: colourOf(background?.color) ?? 'white',
      }}
    >
      <View style={styles.bar}>
        <View style={isCentred ? styles.side : styles.start}>
          {hasBack && (
            <BarPress label="Back" onPress={() => pressBack(screen, options)}>
              <View style={[styles.arrow, {borderColor: mark}]} />
            </BarPress>
          )}
          {leftButtons?.map(drawn)}
        </View>
        <View style={[styles.title, !isCentred && styles.wideTitle]}>
          {title?.component ? (
            <BarPart part={title.component} type="TopBarTitle" />
          ) : (
            <Text
              numberOfLines={1}
              accessibilityRole="header"
              style={[
                styles.text,
                {color: markColour(title?.color, background?.color)},
              ]}
            >
              {title?.text}
            </Text>
          )}
        </View>
        <View style={[isCentred ? styles.side : styles.start, styles.end]}>
          {rightButtons?.map(drawn)}
        </View>
      </View>
    </View>
  )
}

function BarButton({
  button,
  screen,
  colour,
}: {
  button: TopBarButton
  screen: ScreenNode
  colour: string
}) {
  // A component of its own handles its presses itself.
  if (button.component) {
    return <BarPart part={button.component} type="TopBarButton" />
  }
  // The id is the test id, the name sent on a press, and the spoken label when none is given.
  return (
    <BarPress
      label={button.accessibilityLabel ?? button.id}
      testID={button.id}
      onPress={() => pressButton(screen, button.id)}
    >
      <Picture source={button.icon} tint={colour} style={styles.icon} />
    </BarPress>
  )
}

/**
 * Shared by the arrow and the icon buttons: an icon 24 wide still gets a touch area at least 44
 * wide and as high as the bar.
 */
function BarPress(props: {
  label: string
  testID?: string
  onPress: () => void
  children: ReactNode
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.label}
      testID={props.testID}
      onPress={props.onPress}
      style={styles.press}
    >
      {props.children}
    </Pressable>
  )
}

/**
 * The arrow is a 12 by 12 square with only its left and bottom edges drawn; turned by 45 degrees,
 * their corner points left.
 */
const styles = StyleSheet.create({
  bar: {height: topBarHeight, flexDirection: 'row', alignItems: 'center'},
  side: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  start: {flexDirection: 'row', alignItems: 'center', paddingLeft: 4},
  end: {justifyContent: 'flex-end', paddingRight: 4},
  // The bar's whole height: a title that grows would have none to grow into.
  title: {alignSelf: 'stretch', flexShrink: 1, justifyContent: 'center'},
  wideTitle: {flexGrow: 1, paddingLeft: 12},
  text: {fontSize: 18, fontWeight: '600'},
  press: {
    minWidth: 44,
    height: topBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: {width: 24, height: 24, resizeMode: 'contain'},
  arrow: {
    width: 12,
    height: 12,
    marginLeft: 6,
    borderLeftWidth: 2.5,
    borderBottomWidth: 2.5,
    transform: [{rotate: '45deg'}],
  },
})
