/*
 * Shows the winners of a contest as portraits with names, either in a row that scrolls slowly by
 * itself or in a plain column. In the row, an animated offset is the source of movement: a
 * listener copies each of its values to the scroll view, and the animation starts once the
 * content's width is known. The first touch ends the movement for good, after which the player
 * scrolls by hand.
 */
import {isBrowser} from '@platform/device/os'
import {Picture} from '@platform/picture'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import {useEffect, useRef, useState} from 'react'
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import type {LeaderboardUser} from '../store/records'
import {Colors} from '../theme/colors'
import {combineStyles} from '../theme/combineStyles'
import {Images} from '../theme/images'
import {hpPixels, wpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'

const SCROLL_MS = 20_000

type Winners = {winners: LeaderboardUser[]}

/** Moves by itself until it is first touched. */
export function WinnersScroll({winners}: Winners) {
  const list = useRef<ScrollViewElement>(null)
  // Created once, so that the listener and the animation share the same value across renders.
  const [offset] = useState(() => new Animated.Value(0))
  const [isMoving, setIsMoving] = useState(true)
  // 0 until the content has been measured, which keeps the animation from starting too early.
  const [width, setWidth] = useState(0)

  useEffect(() => {
    // The scroll view isn't bound to the animated value, so each step is passed on by hand,
    // without an animation of its own.
    const listener = offset.addListener(({value}) =>
      list.current?.scrollTo({x: value, animated: false}),
    )
    return () => offset.removeListener(listener)
  }, [offset])

  useEffect(() => {
    // The distance left to scroll. Example: if the content is 1000 wide and wpPixels(400) gives
    // 400, the target is 600; content of 350 gives -50, and a list that short doesn't move.
    const target = width - wpPixels(400)
    if (!isMoving || target <= 0) return
    const move = Animated.timing(offset, {
      toValue: target,
      duration: SCROLL_MS,
      easing: Easing.out(Easing.sin),
      useNativeDriver: false,
    })
    move.start()
    // Stops on unmount, on a touch and when the width changes. In the last case a new run starts
    // from the current offset and takes the full time again.
    return () => move.stop()
  }, [offset, width, isMoving])

  // Nothing sets isMoving back to true, so the row doesn't take over again from the player.
  const stop = () => setIsMoving(false)
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      onTouchStart={stop}
      // A browser's mouse and wheel touch nothing.
      {...(isBrowser && {onWheel: stop, onPointerDown: stop})}
      onContentSizeChange={setWidth}
      style={styles.scroll}
    >
      <View style={styles.row}>
        {winners.map(winner => (
          <Player key={winner.username} {...winner} style={styles.inRow} />
        ))}
      </View>
    </ScrollView>
  )
}

/**
 * Usernames serve as keys here and in the row, so they must be unique within the list.
 */
export const WinnersStatic = ({winners}: Winners) => (
  <View style={styles.column}>
    {winners.map(winner => (
      <Player key={winner.username} {...winner} />
    ))}
  </View>
)

function Player({
  username,
  profileImage,
  style,
}: Pick<LeaderboardUser, 'username' | 'profileImage'> & {
  style?: StyleProp<ViewStyle>
}) {
  // Only the name depends on the theme; the long ones are cut to a single line.
  const {name} = themedStyles[useGetTheme()]
  return (
    <View style={[styles.player, style]}>
      <Picture
        source={profileImage}
        placeholder={Images.defaultProfile}
        style={styles.portrait}
      />
      <Text numberOfLines={1} style={name}>
        {username}
      </Text>
    </View>
  )
}

/**
 * Half of this is the corner radius, which makes the square portrait a circle.
 */
const PORTRAIT = wpPixels(44)

const styles = StyleSheet.create({
  scroll: {flexGrow: 0, width: '100%'},
  row: {flexDirection: 'row', paddingLeft: wpPixels(32)},
  inRow: {marginRight: wpPixels(32)},
  column: {alignItems: 'center', justifyContent: 'center'},
  player: {flexDirection: 'row', alignItems: 'center'},
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    borderRadius: PORTRAIT / 2,
    overflow: 'hidden',
  },
})

const themedStyles = combineStyles(
  {name: {fontSize: hpPixels(19), marginLeft: wpPixels(6.3)}},
  {name: {color: Colors.WHITE}},
  {name: {color: Colors.BLACK}},
)
