/*
 * Draws a padlock from two vector paths, an outlined shackle and a filled body, in a square whose
 * side is the given width.
 */
import {COLORS} from '@dfs/styles/colors'
import Svg, {Path} from 'react-native-svg'

export function LockIcon({
  width,
  color = COLORS.PRIMARY_TEXT,
}: {
  width: number
  color?: string
}) {
  return (
    <Svg width={width} height={width} viewBox="0 0 24 24" fill="none">
      <Path
        d="M8 10V7.5a4 4 0 0 1 8 0V10"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path
        d="M7 10h10a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2z"
        fill={color}
      />
    </Svg>
  )
}
