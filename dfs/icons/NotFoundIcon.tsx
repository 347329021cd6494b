/*
 * Draws a magnifier on a disc in front of fading lettering. The lower two rows stand 2 units
 * further right, and the magnifier comes last to stay on top.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import * as art from './artwork/notFound'
import {drawing} from './drawing'
import {Lettering} from './Lettering'

export const NotFoundIcon = ({width}: {width: number}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.word} step={56} shift={2} />,
    <Circle cx={127} cy={146} r={66} fill={COLORS.ICON_FILL_PRIMARY} />,
    <Path d={art.magnifier} fill={COLORS.ICON_STROKE} />,
  )
