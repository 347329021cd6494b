/*
 * Plays the celebration over the spin page. Two shared values running from 0 to 1 drive it, one
 * for the pictures and one for the confetti. A new resetTrigger puts both back to 0 and draws
 * another picture, and isWheelFinished turning true starts those that the props allow.
 */
import {Confetti} from '@dfs/entries/confetti/Confetti'
import {wp} from '@dfs/styles/size'
import {useConfigService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'
import {useEffect, useEffectEvent, useState} from 'react'
import {View} from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {styles} from './celebrationStyles'
import {celebrationImages} from './spinSettings'

const SLIDE_MS = 1000
const CONFETTI_MS = 4000
const HALF_WIDTH = wp(50)

/** Two pictures slide in from the sides and confetti falls, when the spin has earned them. */
export function BigWinnerCelebration({
  isWheelFinished,
  showConfetti,
  showImages,
  resetTrigger,
  winningImageOverride,
}: {
  isWheelFinished: boolean
  showConfetti: boolean
  showImages: boolean
  /** Each change clears the stage. */
  resetTrigger: unknown
  winningImageOverride?: string
}) {
  const configService = useConfigService()
  const imageTimer = useSharedValue(0)
  const confettiTimer = useSharedValue(0)

  const choose = () => {
    const images = celebrationImages(configService)
    const wanted = images.find(({id}) => id === winningImageOverride)
    // An override that matches no image falls back to the random draw. Math.random stays below 1,
    // so the index stays within the list; an empty list gives undefined, and then no pictures are
    // drawn.
    const image = wanted ?? images[Math.floor(Math.random() * images.length)]
    return {trigger: resetTrigger, image: image?.image}
  }
  const [chosen, setChosen] = useState(choose)
  // Setting state during render makes React render again before it shows anything, so the old
  // picture never appears with the new trigger. The stored trigger then matches, which ends the
  // repetition.
  if (chosen.trigger !== resetTrigger) setChosen(choose)

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new spin
  useEffect(() => {
    imageTimer.set(0)
    confettiTimer.set(0)
    return () => {
      cancelAnimation(imageTimer)
      cancelAnimation(confettiTimer)
    }
  }, [resetTrigger, imageTimer, confettiTimer])

  // An effect event, so that a later change of showImages or showConfetti does not start the
  // animation again.
  const celebrate = useEffectEvent(() => {
    if (showImages) imageTimer.set(withTiming(1, {duration: SLIDE_MS}))
    if (showConfetti) {
      // The file itself holds how the pieces rise and fall.
      const fall = {duration: CONFETTI_MS, easing: Easing.linear}
      confettiTimer.set(withTiming(1, fall))
    }
  })
  useEffect(() => {
    if (isWheelFinished) celebrate()
  }, [isWheelFinished])

  // At 0 the picture sits half a screen to the left, at 0.5 a quarter, and at 1 in its place.
  const fromLeft = useAnimatedStyle(() => ({
    transform: [{translateX: (imageTimer.get() - 1) * HALF_WIDTH}],
  }))
  // The shift stands before the mirroring; the other way round, the flipped axis would send the
  // picture to the wrong side.
  const fromRight = useAnimatedStyle(() => ({
    transform: [
      {translateX: (1 - imageTimer.get()) * HALF_WIDTH},
      {scaleX: -1},
    ],
  }))

  return (
    <View aria-hidden style={styles.stage}>
      {showImages && !!chosen.image && (
        <View style={styles.images}>
          {[fromLeft, fromRight].map((slide, index) => (
            <Animated.View key={index === 0 ? 'left' : 'right'} style={slide}>
              <Picture
                source={chosen.image}
                fit="contain"
                style={styles.image}
              />
            </Animated.View>
          ))}
        </View>
      )}
      {showConfetti && <Confetti animationTimer={confettiTimer} />}
    </View>
  )
}
