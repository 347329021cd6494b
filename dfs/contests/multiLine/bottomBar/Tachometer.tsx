/*
 * Draws a gauge with an arc and a needle, both in the same colour.
 */
import {COLORS} from '@dfs/styles/colors'
import Svg, {Path} from 'react-native-svg'

/** The multiplier has reached its limit. */
export function Tachometer({
  width,
  color = COLORS.PRIMARY_TEXT,
}: {
  width: number
  color?: string
}) {
  // The height follows the 18 by 14 view box, so a width of 36 gives 28.
  return (
    <Svg
      width={width}
      height={(width * 14) / 18}
      viewBox="0 0 18 14"
      fill="none"
    >
      <Path
        d="M2.6 13A8 8 0 1 1 15.4 13"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
      />
      <Path d="M8 8.6 13.4 4.4 10 10.2a1.4 1.4 0 0 1-2-1.6z" fill={color} />
    </Svg>
  )
}
