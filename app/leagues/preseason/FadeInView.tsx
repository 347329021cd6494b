/*
 * Mounts its children only for as long as they are to be seen, and fades them by one opacity
 * value. A parent calls startFade through the ref: the children are mounted and fade in, the end
 * of that fade sets a timer, and the timer fades them out and unmounts them. With a duration of
 * 250 and a visibleDuration of 3000, fading out begins about 3250 ms after the call.
 */
import {isBrowser} from '@platform/device/os'
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {Animated, Easing, type StyleProp, type ViewStyle} from 'react-native'

export type FadeInHandle = {startFade(): void}

type FadeInViewProps = {
  /** Of each fade, in milliseconds. */
  duration: number
  /** In milliseconds; without it the content stays. */
  visibleDuration?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
  ref?: Ref<FadeInHandle>
}

/** Shows its content for a while, whenever it is told to. */
export function FadeInView({
  duration,
  visibleDuration,
  style,
  children,
  ref,
}: FadeInViewProps) {
  const [opacity] = useState(() => new Animated.Value(0))
  const [isShown, setIsShown] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this a timer that is still waiting would start a fade after the view is gone.
  useEffect(() => () => clearTimeout(timer.current), [])

  useImperativeHandle(ref, () => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration,
        easing: Easing.ease,
        useNativeDriver: !isBrowser,
      })
    // A new fade on the same value stops this one with finished false, so content that is called
    // back while it fades out stays mounted.
    const hide = () =>
      fadeTo(0).start(({finished}) => finished && setIsShown(false))
    return {
      startFade() {
        // A repeated call drops the hide that is waiting, so the visible time counts from the
        // latest call.
        clearTimeout(timer.current)
        setIsShown(true)
        fadeTo(1).start(({finished}) => {
          // A visibleDuration of 0 counts as none: the content then stays.
          if (finished && visibleDuration) {
            timer.current = setTimeout(hide, visibleDuration)
          }
        })
      },
    }
  }, [opacity, duration, visibleDuration])

  return (
    <Animated.View style={[style, {opacity}]}>
      {isShown && children}
    </Animated.View>
  )
}
