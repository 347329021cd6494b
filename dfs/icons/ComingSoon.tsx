/*
 * Draws an hourglass over fading rows of a word. Later shapes cover earlier ones, so the lettering
 * comes first and the glass last.
 */
import {COLORS} from '@dfs/styles/colors'
import {Path} from 'react-native-svg'
import * as art from './artwork/comingSoon'
import {drawing} from './drawing'
import {Lettering} from './Lettering'

export const ComingSoon = ({width}: {width: number}) =>
  drawing(
    {width, box: [324, 311], fill: 'none'},
    <Lettering word={art.word} step={56} />,
    <Path d={art.sand} fill={COLORS.ICON_FILL_PRIMARY} />,
    <Path d={art.hourglass} fill={COLORS.ICON_STROKE} />,
  )
