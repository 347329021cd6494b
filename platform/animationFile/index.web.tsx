/*
 * Draws a Lottie animation in the browser, with a player that is loaded only when first needed and
 * writes SVG into an empty view. The effect makes and destroys the animation; a ref shares it with
 * the reaction that follows `progress`. Changes that come before the player has loaded move
 * nothing, so the effect shows the current value itself once it is ready.
 */
import {start} from '@platform/async/start'
import type {AnimationItem} from 'lottie-web'
import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import {useAnimatedReaction, useReducedMotion} from 'react-native-reanimated'
import type {AnimationFileProps} from './types'

function showAt(animation: AnimationItem | undefined, progress: number): void {
  if (!animation) return
  // Frames count from 0: of 60 frames, progress 1 shows frame 59 and 0.5 shows 29.5. The `true`
  // below says that the position is in frames, not milliseconds.
  const lastFrame = animation.totalFrames - 1
  animation.goToAndStop(progress * lastFrame, true)
}

/** A drawn animation that covers its place. It takes no touches. */
export function AnimationFile({source, progress, style}: AnimationFileProps) {
  const place = useRef<View>(null)
  const animation = useRef<AnimationItem>(undefined)
  const isStill = useReducedMotion()

  useEffect(() => {
    let isWanted = true
    start(async () => {
      const {default: player} = await import(
        'lottie-web/build/player/lottie_light'
      )
      // The import may finish after the cleanup has run; an animation made then would never be
      // destroyed.
      if (!isWanted || !place.current) return
      animation.current = player.loadAnimation({
        container: place.current as unknown as HTMLElement,
        renderer: 'svg',
        loop: false,
        autoplay: !progress && !isStill,
        // The player writes into what it is given.
        animationData: structuredClone(source),
        rendererSettings: {preserveAspectRatio: 'xMidYMid slice'},
      })
      if (progress || isStill) showAt(animation.current, progress?.get() ?? 1)
    })
    return () => {
      isWanted = false
      // Clearing the ref as well keeps a later change of `progress` from reaching a destroyed
      // animation.
      animation.current?.destroy()
      animation.current = undefined
    }
  }, [source, progress, isStill])

  useAnimatedReaction(
    () => progress?.get(),
    value => {
      if (value !== undefined) showAt(animation.current, value)
    },
  )
  return <View ref={place} style={[style, {pointerEvents: 'none'}]} />
}
