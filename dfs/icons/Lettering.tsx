import {COLORS} from '@dfs/styles/colors'
import {Path} from 'react-native-svg'
import type {Colour} from './drawing'

const OPACITIES = [0.8, 0.4, 0.2]

/** A word in hollow capitals that fades from row to row behind a figure. */
export function Lettering({
  word,
  step,
  shift = 0,
  color,
}: {
  word: string
  /** How far each row lies under the one above. */
  step: number
  /** How much further right the lower rows stand. */
  shift?: number
  color?: Colour
}) {
  return OPACITIES.map((opacity, row) => (
    <Path
      key={opacity}
      d={word}
      fill={color ?? COLORS.ICON_BACKGROUND}
      opacity={opacity}
      transform={`translate(${row && shift} ${row * step})`}
    />
  ))
}
