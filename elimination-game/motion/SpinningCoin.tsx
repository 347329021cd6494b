/*
 * Spins a coin built from two flat pictures, heads and tails, laid over each other and turned by
 * one shared progress. They stand half a turn apart, so one faces the viewer while the other is
 * hidden.
 */
import {Picture} from '@platform/picture'
import {Animated, StyleSheet, View} from 'react-native'
import {Images} from '../theme/images'
import {useLoop} from './useLoop'

const TURN = 2400

/** A coin that turns about its upright axis, with heads and tails on its sides. */
export function SpinningCoin({size}: {size: number}) {
  const progress = useLoop({duration: TURN})
  // Each side makes a full turn, so the end of a loop matches its start. At progress 0.5 heads is
  // at 180 degrees and hidden, while tails is at 360 and visible.
  const side = (degrees: number) => ({
    transform: [
      {perspective: size * 5},
      {
        rotateY: progress.interpolate({
          inputRange: [0, 1],
          outputRange: [`${degrees}deg`, `${degrees + 360}deg`],
        }),
      },
    ],
  })
  const square = {width: size, height: size}
  return (
    <View style={square}>
      <Animated.View style={[styles.side, side(0)]}>
        <Picture source={Images.heads} style={square} />
      </Animated.View>
      <Animated.View style={[styles.side, side(180)]}>
        <Picture source={Images.tails} style={square} />
      </Animated.View>
    </View>
  )
}

/**
 * Without the hidden back faces, tails would cover heads all the time, since it is drawn last.
 */
const styles = StyleSheet.create({
  side: {...StyleSheet.absoluteFill, backfaceVisibility: 'hidden'},
})
