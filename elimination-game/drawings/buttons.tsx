/*
 * Draws the game's round and arrow-shaped icon buttons as SVG, so they scale with the width they
 * are given. Each takes its spoken label from the texts and widens its touch area beyond the
 * drawing.
 */
import {Pressable} from 'react-native'
import Svg, {Circle, Path} from 'react-native-svg'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'

type Props = {width: number; onPress: () => void}

/**
 * Without `as const` the values would widen to string, which the SVG props for line caps and joins
 * don't accept.
 */
const stroke = {
  fill: 'none',
  stroke: Colors.WHITE,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

/**
 * The height keeps the 22 by 23 box in proportion: a width of 44 gives 46.
 */
export function Back({width, onPress}: Props) {
  const t = useTexts()
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={t('progressiveElimination.game.exitMirell')}
      hitSlop={{top: 20, bottom: 20, left: 50, right: 50}}
    >
      <Svg width={width} height={(width * 23) / 22} viewBox="0 0 22 23">
        <Path {...stroke} strokeWidth={3.5} d="M14.5 2.5 5.5 11.5l9 9" />
      </Svg>
    </Pressable>
  )
}

export function Info({width, onPress}: Props) {
  const t = useTexts()
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={t('progressiveElimination.howToPlay.howToPlay')}
      hitSlop={20}
    >
      <Svg width={width} height={width} viewBox="0 0 24 24">
        <Circle {...stroke} strokeWidth={2} cx={12} cy={12} r={10.5} />
        <Circle fill={Colors.WHITE} cx={12} cy={7} r={1.6} />
        <Path {...stroke} strokeWidth={2.6} d="M12 11.5v6" />
      </Svg>
    </Pressable>
  )
}

/**
 * The cross is one path with two strokes, from 12,12 to 24,24 and from 24,12 to 12,24, centred in
 * the box of 36.
 */
export function Close({width, onPress}: Props) {
  const t = useTexts()
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={t('progressiveElimination.howToPlay.okClose')}
      hitSlop={12}
    >
      <Svg width={width} height={width} viewBox="0 0 36 36">
        <Circle fill={Colors.TRANSPARENT_BLACK} cx={18} cy={18} r={18} />
        <Path {...stroke} strokeWidth={3} d="m12 12 12 12m0-12L12 24" />
      </Svg>
    </Pressable>
  )
}
