/*
 * Turns the game artwork into icons, mostly by handing an outline and its box to the shared glyph
 * builder. The wheel has a second layer, so it is assembled by hand.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import * as art from './artwork/game'
import {type Colour, drawing, type GlyphProps, glyph} from './drawing'

export const TrophyIcon = glyph(art.trophy, {box: [24, 24], paints: 'root'})
export const SwordIcon = glyph(art.swords, {box: [20, 20], paints: 'root'})
export const UsersIcon = glyph(art.users, {box: [16, 15], evenOdd: true})
export const ShieldIcon = glyph(art.shield, {
  box: [18, 18],
  paints: 'path, bare root',
  fallback: COLORS.COVERAGE_LIGHT,
  evenOdd: true,
})

/**
 * At the pointer's default width of 18 this box gives a height of 33.
 */
const kite = glyph(art.kite, {box: [18, 33]})

/** The pointer of the prize wheel. */
export const Flipper = ({
  width = 18,
  color = '#fff',
}: {
  width?: number
  /**
   * The default covers only an absent colour; null goes through and leaves the path without a
   * fill.
   */
  color?: Colour
}) => kite({width, color})

export const WheelIcon = ({width, color}: GlyphProps) =>
  drawing(
    {width, box: [24, 24], fill: 'none'},
    <Path d={art.wheel} fill={color ?? undefined} />,
    <Circle cx={12} cy={13} r={1} fill="transparent" />,
  )
