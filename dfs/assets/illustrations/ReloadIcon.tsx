/*
 * Draws a circular arrow on a disc, in the 311-unit square of OnLettering. The disc comes first so
 * that it lies beneath; `width` scales everything together.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import {OnLettering} from './OnLettering'

export function ReloadIcon({width}: {width: number}) {
  return (
    <OnLettering width={width}>
      <Circle cx={153.5} cy={143.5} r={91.5} fill={COLORS.ICON_FILL_PRIMARY} />
      <Path
        d="M190.4 117.7a45 45 0 1 0 5.4 41.2"
        stroke={COLORS.ICON_STROKE}
        strokeWidth={12}
        strokeLinecap="round"
      />
      <Path d="M203 92v38h-38z" fill={COLORS.ICON_STROKE} />
    </OnLettering>
  )
}
