/*
 * Animates one child in and out, and keeps a replaced child on screen until its exit has finished.
 * Presence compares the child's key with the one it last saw, moves the old element to a list of
 * leaving ones and draws both. Each is wrapped in Moving, which runs the animation and reports
 * back when an exit is over, so that the element can be dropped. The child's key decides what
 * counts as a replacement.
 */
import {isBrowser} from '@platform/device/os'
import {
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import {wp} from '../theme/sizes'

type Motion = 'left' | 'right' | 'fade' | 'fadeLeft' | 'fadeRight' | 'bounce'

type Moves = {
  /** Where it comes from. */
  enter: Motion
  /** Where it goes to; else it just goes. */
  exit?: Motion
  duration?: number
  style?: StyleProp<ViewStyle>
}

/**
 * shown is 0 away from its place and 1 in it, for entering and leaving alike. Example: 'left' at
 * 0.5 is half a screen width to the left. Without a motion it fades.
 */
function look(motion: Motion | undefined, shown: Animated.Value) {
  const from = (start: number, end = 0) =>
    shown.interpolate({inputRange: [0, 1], outputRange: [start, end]})
  switch (motion) {
    case 'left':
      return {transform: [{translateX: from(-wp(100))}]}
    case 'right':
      return {transform: [{translateX: from(wp(100))}]}
    case 'fadeLeft':
      return {opacity: shown, transform: [{translateX: from(-wp(25))}]}
    case 'fadeRight':
      return {opacity: shown, transform: [{translateX: from(wp(25))}]}
    case 'bounce':
      return {transform: [{scale: from(0, 1)}]}
    default:
      return {opacity: shown}
  }
}

type Leaving = {id: number; element: ReactElement}

/**
 * Shows one element, moves it in, and keeps it until it has moved out. An element
 * with another key replaces it that way.
 */
export function Presence({
  children,
  ...moves
}: Moves & {children: ReactElement | false | null | undefined}) {
  const current = children || undefined
  // An element without a key gives 'null', so two of those count as the same one and are updated
  // in place.
  const key = current && String(current.key)
  // By the time a key change is noticed, children is already the new element; the old one can only
  // come from here.
  const lastDrawn = useRef(current)
  const [stage, setStage] = useState({key, id: 0, leaving: [] as Leaving[]})

  // Setting state while rendering makes React render again at once, before anything is drawn. The
  // new key is stored, so the condition is false the next time and there is no loop.
  if (stage.key !== key) {
    const element = lastDrawn.current
    // Without an exit, or when nothing was shown before, there is nothing to keep.
    const leaving = element && moves.exit ? [{id: stage.id, element}] : []
    setStage({
      key,
      id: stage.id + 1,
      leaving: [...stage.leaving, ...leaving],
    })
  }
  // Written after the commit, so that a render still finds the element drawn before it.
  useLayoutEffect(() => {
    lastDrawn.current = current
  })

  const remove = (id: number) =>
    setStage(now => ({
      ...now,
      leaving: now.leaving.filter(item => item.id !== id),
    }))
  // A leaving element keeps the id it was shown under, so React keeps its Moving and the exit
  // starts from the current position. Example: a is drawn as 0; when b comes, a stays 0 with
  // isLeaving and b gets 1.
  const items = stage.leaving.map(({id, element}) => (
    <Moving key={id} {...moves} isLeaving onGone={() => remove(id)}>
      {element}
    </Moving>
  ))
  if (current) {
    items.push(
      <Moving key={stage.id} {...moves}>
        {current}
      </Moving>,
    )
  }
  return items
}

function Moving({
  enter,
  exit,
  duration = 400,
  style,
  isLeaving = false,
  onGone,
  children,
}: Moves & {isLeaving?: boolean; onGone?: () => void; children: ReactNode}) {
  const [shown] = useState(() => new Animated.Value(0))
  // onGone is a new function on each render of Presence; as a dependency it would restart the
  // animation.
  const gone = useEffectEvent(() => onGone?.())

  useEffect(() => {
    // The bouncing curve is for entering only; a 'bounce' exit shrinks evenly without it.
    const bounces = enter === 'bounce' && !isLeaving
    Animated.timing(shown, {
      toValue: isLeaving ? 0 : 1,
      duration,
      easing: bounces ? Easing.bounce : Easing.out(Easing.quad),
      useNativeDriver: !isBrowser,
    }).start(({finished}) => {
      // An entry that ends removes nothing, and neither does an exit that was cut short.
      if (finished && isLeaving) gone()
    })
  }, [shown, isLeaving, enter, duration])

  return (
    <Animated.View
      pointerEvents={isLeaving ? 'none' : 'box-none'}
      aria-hidden={isLeaving}
      style={[
        style,
        isLeaving && styles.leaving,
        look(isLeaving ? exit : enter, shown),
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // What follows takes its place.
  leaving: {position: 'absolute', top: 0, left: 0, right: 0},
})
