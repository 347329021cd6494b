/*
 * Draws a pencil over fading lettering, with colours the caller may replace one by one. A missing
 * fill or stroke gets its default here; a missing background is passed on, and Lettering picks its
 * own.
 */
import {COLORS} from '@dfs/styles/colors'
import {Path} from 'react-native-svg'
import * as art from './artwork/profilePlaceholder'
import {type Colour, drawing} from './drawing'
import {Lettering} from './Lettering'

export const ProfilePlaceholder = ({
  width,
  iconBackground,
  iconFill,
  iconStroke,
}: {
  width: number
  iconBackground?: Colour
  iconFill?: Colour
  iconStroke?: Colour
}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.word} step={52} color={iconBackground} />,
    <Path d={art.pencil} fill={iconFill ?? COLORS.ICON_FILL_PRIMARY} />,
    <Path d={art.strokes} fill={iconStroke ?? COLORS.ICON_STROKE} />,
  )
