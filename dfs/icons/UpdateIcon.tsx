/*
 * Draws arrows on an ellipse in front of three fading rows of lettering, which start at 0, 56 and
 * 112 units down. The arrows come last so that the ellipse doesn't cover them.
 */
import {COLORS} from '@dfs/styles/colors'
import {Ellipse, Path} from 'react-native-svg'
import * as art from './artwork/update'
import {drawing} from './drawing'
import {Lettering} from './Lettering'

export const UpdateIcon = ({width}: {width: number}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.word} step={56} shift={2} />,
    <Ellipse
      cx={152}
      cy={161.5}
      rx={83}
      ry={82.5}
      fill={COLORS.ICON_FILL_PRIMARY}
    />,
    <Path d={art.arrows} fill={COLORS.ICON_STROKE} />,
  )
