/*
 * Draws a Lottie animation in a native view, in one of three ways: following a shared progress
 * value, playing once by itself, or standing at its end when the player wants reduced motion. A
 * given `progress` goes before the reduced-motion setting.
 */
import LottieView, {type AnimationObject} from 'lottie-react-native'
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {
  useAnimatedProps,
  useReducedMotion,
} from 'react-native-reanimated'
import type {AnimationFileProps} from './types'

type LottieViewProps = ComponentProps<typeof LottieView>

const AnimatedFile = Animated.createAnimatedComponent(LottieView)

/** A drawn animation that covers its place. It takes no touches. */
export function AnimationFile({source, progress, style}: AnimationFileProps) {
  const isStill = useReducedMotion()
  // Hooks must run on each render in the same order, so this one runs without `progress` too and
  // then yields no props.
  const animatedProps = useAnimatedProps(() =>
    progress ? {progress: progress.get()} : {},
  )
  const file: LottieViewProps = {
    source: source as AnimationObject,
    loop: false,
    resizeMode: 'cover',
    renderMode: 'HARDWARE',
    style: StyleSheet.flatten([{pointerEvents: 'none'}, style]),
  }
  if (progress) {
    return (
      <AnimatedFile {...file} autoPlay={false} animatedProps={animatedProps} />
    )
  }
  return isStill ? (
    <LottieView {...file} progress={1} />
  ) : (
    <LottieView {...file} autoPlay />
  )
}
