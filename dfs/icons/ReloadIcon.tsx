import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import * as art from './artwork/reload'
import {drawing} from './drawing'
import {Lettering} from './Lettering'

export const ReloadIcon = ({width}: {width: number}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.word} step={56} shift={2} />,
    <Circle cx={153.5} cy={143.5} r={91.5} fill={COLORS.ICON_FILL_PRIMARY} />,
    <Path
      d={art.arrows}
      fill={COLORS.ICON_STROKE}
      fillRule="evenodd"
      clipRule="evenodd"
    />,
  )
