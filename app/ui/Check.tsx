/*
 * Draws a pink tick, 24 by 24 by default; further SVG props are spread last and so override the
 * view box and fill.
 */
import {Colors} from '@app/theme/Colors'
import Svg, {Path, type SvgProps} from 'react-native-svg'

export function Check({width = 24, height = 24, ...drawing}: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 81 63"
      fill="none"
      {...drawing}
    >
      <Path
        d="M7 32l23 24L74 7"
        stroke={Colors.peltoPink}
        strokeWidth={13}
        strokeLinecap="round"
      />
    </Svg>
  )
}
