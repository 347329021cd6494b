/*
 * Draws two arcs with arrowheads on an ellipse, in the 311-unit square of OnLettering. The halves
 * mirror each other through the ellipse's centre (152, 161.5), so moving one means moving the
 * other.
 */
import {COLORS} from '@dfs/styles/colors'
import {Ellipse, Path} from 'react-native-svg'
import {OnLettering} from './OnLettering'

export function UpdateIcon({width}: {width: number}) {
  return (
    <OnLettering width={width}>
      <Ellipse
        cx={152}
        cy={161.5}
        rx={83}
        ry={82.5}
        fill={COLORS.ICON_FILL_PRIMARY}
      />
      <Path
        d="M110 161.5a42 42 0 0 1 71.7-29.7M194 161.5a42 42 0 0 1-71.7 29.7"
        stroke={COLORS.ICON_STROKE}
        strokeWidth={11}
        strokeLinecap="round"
      />
      <Path d="M196 110v36h-36zM108 213v-36h36z" fill={COLORS.ICON_STROKE} />
    </OnLettering>
  )
}
