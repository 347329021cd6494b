/*
 * Draws one coin that can be pressed, and marks it once the round is over. The coin turns in when
 * it mounts; a glow invites a choice until the player has a pick, and a halo then stays on the
 * chosen coin until the round ends. After that each wrong coin gets a cross and a correct one a
 * check, whichever the player took. The marks lie in a layer outside the pressable that ignores
 * touches.
 */
import {isBrowser} from '@platform/device/os'
import {Picture} from '@platform/picture'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {useEffect, useState} from 'react'
import {Animated, Easing, Pressable, StyleSheet, View} from 'react-native'
import {
  CorrectCheck,
  IncorrectXStrokeOne,
  IncorrectXStrokeTwo,
} from '../drawings/marks'
import {Presence} from '../motion/Presence'
import {soundService} from '../sounds/soundService'
import {Colors} from '../theme/colors'
import {coinOf} from '../theme/images'
import {hpPixels} from '../theme/sizes'
import {Glow} from './Glow'

/**
 * The flags are worked out by the parent and overlap: `shouldDisplayGlow` is true for both coins
 * after a pick, `isSelectedAnswer` only for the chosen one. The glow itself is drawn while
 * `shouldDisplayGlow` is false.
 */
type ChoiceButtonProps = {
  choice: {id: string; title: string}
  /** Presses do nothing. */
  disabled: boolean
  isMuted: boolean
  isCorrectAnswer: boolean
  /** Out of play: the player has the other coin, or came too late. */
  isGrayedOut: boolean
  isRoundOver: boolean
  isSelectedAnswer: boolean
  /** The player has a pick, on either coin. */
  shouldDisplayGlow: boolean
  onOptionPress: (choiceId: string) => void
}

/** One of a round's two coins. */
export function ChoiceButton({
  choice: {id, title},
  disabled,
  isMuted,
  isCorrectAnswer,
  isGrayedOut,
  isRoundOver,
  isSelectedAnswer,
  shouldDisplayGlow: hasPick,
  onOptionPress,
}: ChoiceButtonProps) {
  // Only the chosen coin plays the result, so the two coins of a round do not sound together, and
  // a player without a pick hears neither sound.
  useEffect(() => {
    if (!isRoundOver || !isSelectedAnswer || isMuted) return
    soundService.playSound(isCorrectAnswer ? 'win' : 'lose')
  }, [isRoundOver, isSelectedAnswer, isCorrectAnswer, isMuted])

  // May yield no picture for a title; the round area then stays empty but can still be pressed.
  const coin = coinOf(title)
  const hasHalo = isSelectedAnswer && !isRoundOver
  return (
    <Animated.View style={[styles.button, useTurnIn()]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        {...whetherChosen(isSelectedAnswer)}
        disabled={disabled}
        onPress={() => onOptionPress(id)}
        style={({pressed}) => [styles.press, pressed && styles.pressed]}
      >
        {!hasPick && (
          <View style={styles.glow}>
            <Glow />
          </View>
        )}
        <View style={[styles.coin, hasHalo && styles.halo]}>
          {coin && <Picture source={coin} style={styles.coin} />}
        </View>
        {isGrayedOut && <View style={[styles.coin, styles.dark]} />}
      </Pressable>
      <View pointerEvents="none" style={styles.marks}>
        <Presence
          enter="left"
          exit="right"
          style={[StyleSheet.absoluteFill, styles.mark]}
        >
          {isRoundOver && !isCorrectAnswer && (
            <IncorrectXStrokeOne key="cross" />
          )}
        </Presence>
        <Presence
          enter="right"
          exit="left"
          style={[StyleSheet.absoluteFill, styles.mark]}
        >
          {isRoundOver && !isCorrectAnswer && (
            <IncorrectXStrokeTwo key="cross" />
          )}
        </Presence>
        <Presence
          enter="bounce"
          exit="bounce"
          duration={700}
          style={[StyleSheet.absoluteFill, styles.mark]}
        >
          {isRoundOver && isCorrectAnswer && <CorrectCheck key="check" />}
        </Presence>
      </View>
    </Animated.View>
  )
}

/** About its upright axis, when it is first shown. */
function useTurnIn() {
  // Created lazily and kept in state, so that redraws go on with the same value instead of
  // starting the turn again.
  const [turned] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(turned, {
      toValue: 1,
      duration: 600,
      easing: Easing.out(Easing.quad),
      useNativeDriver: !isBrowser,
    }).start()
  }, [turned])
  // At 90 degrees the coin stands edge-on and cannot be seen; it opens to face the viewer.
  const rotateY = turned.interpolate({
    inputRange: [0, 1],
    outputRange: ['90deg', '0deg'],
  })
  // `perspective` has to come before the rotation, or the turn would look like flat squeezing.
  return {transform: [{perspective: 800}, {rotateY}]}
}

const COIN = hpPixels(141)
/**
 * The glow reaches past the coin by 9% of its size on every side.
 */
const GLOW = COIN * 0.09

/**
 * `halo` appends `CC`, an opacity of 0.8, to the colour, so `SELECTED_GLOW` must be a six-digit
 * hex value. `dark` has no offsets of its own: the centring in `press` lays it exactly over the
 * coin.
 */
const styles = StyleSheet.create({
  button: {width: COIN, height: COIN},
  press: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  glow: {
    position: 'absolute',
    top: -GLOW,
    bottom: -GLOW,
    left: -GLOW,
    right: -GLOW,
  },
  coin: {width: COIN, height: COIN, borderRadius: COIN / 2},
  halo: {boxShadow: `0 0 31.3846px ${Colors.SELECTED_GLOW}CC`},
  dark: {position: 'absolute', backgroundColor: Colors.COIN_OVERLAY},
  marks: {...StyleSheet.absoluteFill, zIndex: 10},
  mark: {alignItems: 'center', justifyContent: 'center'},
})
