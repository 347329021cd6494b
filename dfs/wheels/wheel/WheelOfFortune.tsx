/*
 * Puts the wheel together: a rim at rest, the slices turning over it, then pointer and skip
 * button. The geometry is made once; its arcs go to useWheelSpin, which returns the angle, whether
 * the spin is over and a way to skip it. The angle reaches the screen through an animated style,
 * so its frames need no React render. The end of the spin does, as it reveals the winner and
 * disables the button.
 */
import {Flipper} from '@dfs/icons/game'
import {scaledWidth, wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useState} from 'react'
import {View} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import {type DrawnSegment, makeWheel} from './geometry'
import {styles} from './styles'
import {type SpinOptions, useWheelSpin} from './useWheelSpin'
import {WheelDrawing, WheelRings} from './WheelDrawing'

const LABEL_SIZE = scaledWidth(21)

/** From the slices' rim to the edge of the drawing, in the drawing's units. */
const RIM = 15

/**
 * Centres a square in a box wp(100) wide and height high. A square wider than that gets a negative
 * left and overhangs equally on both sides: 460 on 375 gives -42.5.
 */
const centred = (size: number, height: number) => ({
  position: 'absolute' as const,
  left: (wp(100) - size) / 2,
  top: (height - size) / 2,
  width: size,
  height: size,
})

/** The prize wheel under its pointer. Its slices are laid out once. */
export function WheelOfFortune({
  segments,
  width,
  textFormatter,
  nonInteractiveDemoWheel: isDemo = false,
  ...spinning
}: SpinOptions & {
  segments: readonly DrawnSegment[]
  width: number
  textFormatter?: (value: number) => string
  /** Stands still, without pointer and button. */
  nonInteractiveDemoWheel?: boolean
}) {
  const i18nService = useI18nService()
  // A width of 430 gives a radius of 200 and a scale of 1, the size that the fixed measures are
  // meant for.
  const radius = width / 2 - RIM
  const scale = (2 * radius) / 400
  // The initializer runs on the first render alone: other segments, width or formatter given later
  // don't change the slices, and another wheel needs a fresh mount. It also keeps slices identical
  // for the memoized drawing.
  const [{slices, arcs}] = useState(() => {
    const made = makeWheel({
      segments,
      radius,
      scale,
      fontSize: LABEL_SIZE,
      textFormatter,
    })
    return {slices: made, arcs: made.map(({arc}) => arc)}
  })
  const {angle, isFinished, skip} = useWheelSpin(arcs, spinning)
  const turned = useAnimatedStyle(() => ({
    transform: [{rotate: `${angle.get()}rad`}],
  }))
  const canSkip = !isFinished && !isDemo
  // The drawing is width units across but shown at this size: with 500 and a margin of 40, a unit
  // takes 0.92 on the screen.
  const size = width - scaledWidth(40)
  const hub = 150 * scale

  // Later children lie on top, so the button covers the middle of the disc. landedOn is held back
  // until the spin is finished, or the colours would give the winner away. The demo turns the
  // drawing back by the first slice's rotation, which brings that slice upright; an empty wheel
  // gives 0. After the spin the button stays as the hub, disabled and hidden from screen readers.
  return (
    <View style={[styles.area, {height: width}]}>
      <WheelRings size={size} style={centred(size, width)} />
      <Animated.View style={[styles.disc, centred(size, width), turned]}>
        <WheelDrawing
          slices={slices}
          width={width}
          size={size}
          scale={scale}
          labelSize={(LABEL_SIZE * width) / 400}
          landedOn={isFinished ? spinning.winner : undefined}
          turnedBack={isDemo ? (slices[0]?.rotation ?? 0) : 0}
        />
      </Animated.View>
      {!isDemo && (
        <View style={styles.pointer}>
          <Flipper width={0.045 * width} color="#fff" />
        </View>
      )}
      <PressableOpacity
        aria-hidden={!canSkip}
        disabled={!canSkip}
        visualDisable={false}
        activeOpacity={0.66}
        style={[styles.hub, centred(hub, width), {borderRadius: hub / 2}]}
        onPress={skip}
      >
        {canSkip && (
          <Text style={styles.skip}>{i18nService.t('wheels.wheel.skip')}</Text>
        )}
      </PressableOpacity>
    </View>
  )
}
