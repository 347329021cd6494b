/*
 * Opens and closes its children by animating the height of a clipping window. Opening takes
 * several renders: the content mounts in a window of height 0, its layout reports the real height,
 * and only then does the effect start the animation. Closing runs the same animation backwards,
 * after which the content is unmounted and its height forgotten.
 */
import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import {Animated, StyleSheet, View} from 'react-native'

const DURATION = 100

type CollapsibleProps = {
  isOpen: boolean
  /** After opening and after closing. */
  onEnd: () => void
  children: ReactNode
}

/** Its content is there only while it can be seen. */
export function Collapsible({isOpen, onEnd, children}: CollapsibleProps) {
  const [isThere, setIsThere] = useState(isOpen)
  const [height, setHeight] = useState<number>()
  // Made once and kept. When mounted open it starts at 1, so the content appears without an
  // animation and onEnd isn't called.
  const [openness] = useState(() => new Animated.Value(isOpen ? 1 : 0))
  // Where the last started animation leads, which may differ from isOpen until the height is
  // known.
  const goal = useRef(isOpen)
  if (isOpen && !isThere) setIsThere(true)

  // An effect event sees the isOpen and onEnd of the latest render, without either having to
  // restart the effect.
  const end = useEffectEvent(() => {
    if (!isOpen) {
      setIsThere(false)
      // The next opening has to measure anew; an old height would start the animation before the
      // new content's layout.
      setHeight(undefined)
    }
    onEnd()
  })

  const isMeasured = height !== undefined
  useEffect(() => {
    if (goal.current === isOpen) {
      // A second tap may come before anything has opened.
      if (!isOpen) setIsThere(false)
      return
    }
    // Without a height the window would grow from 0 to 0. The effect runs again once isMeasured
    // turns true.
    if (isOpen && !isMeasured) return
    goal.current = isOpen
    const move = Animated.timing(openness, {
      toValue: isOpen ? 1 : 0,
      duration: DURATION,
      useNativeDriver: false,
    })
    // A tap during the animation starts another on the same value, which stops this one with
    // finished false. Its end is then skipped, so content that is opening again isn't unmounted.
    move.start(({finished}) => finished && end())
  }, [isOpen, isMeasured, openness])

  if (!isThere) return null
  // Content that grows from 120 to 150 while open moves the window along at once, as openness
  // stays 1.
  const outputRange = [0, height ?? 0]
  return (
    <Animated.View
      style={[
        styles.window,
        {height: openness.interpolate({inputRange: [0, 1], outputRange})},
      ]}
    >
      <View
        style={styles.content}
        onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  )
}

/**
 * Being absolute, the content takes its natural height even while the window has none, which is
 * what makes it measurable.
 */
const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  content: {left: 0, position: 'absolute', right: 0, top: 0},
})
