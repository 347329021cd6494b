/*
 * Draws the brand's marks and the substitute for a league's picture. Marks with fixed colours are
 * stacked as layers, while the inverted one takes a single colour from its caller. The league
 * picture's paths have no fill of their own and inherit the root's.
 */
import {COLORS} from '@dfs/styles/colors'
import {View} from 'react-native'
import {Path} from 'react-native-svg'
import * as art from './artwork/marks'
import {logoStyles} from './brandStyles'
import {badge, type Colour, drawing, type GlyphProps, glyph} from './drawing'

/**
 * The order matters: the bolt lies over the bracket.
 */
export const AlternateVaskLogo = badge(
  [77, 87],
  [
    [art.bracket, COLORS.ICON_STROKE],
    [art.bolt, '#64C1ED'],
  ],
)

export const InvertedVaskLogo = glyph(art.invertedBolt, {box: [81, 94]})

export const VaskName = ({width, color}: GlyphProps) =>
  drawing(
    {width, box: [115, 46], fill: 'none', color: color ?? undefined},
    <Path d={art.name} fill={COLORS.ICON_STROKE} />,
  )

/**
 * The name is half as wide again as the mark: width 77 gives a mark 87 high and a name 115.5 by
 * 46.2.
 */
export const AlternateVaskLogoAndName = ({width}: {width: number}) => (
  <>
    <View style={logoStyles.alternateVaskLogoContainer}>
      <AlternateVaskLogo width={width} />
    </View>
    <VaskName width={width * 1.5} />
  </>
)

/** Stands in for a league's own picture. */
export const LeagueFallback = ({width, fill}: {width: number; fill?: Colour}) =>
  drawing(
    {width, box: [20, 20], fill: fill ?? undefined},
    <Path d={art.smallBracket} />,
    <Path d={art.smallBolt} />,
  )
