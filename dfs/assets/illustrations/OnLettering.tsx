import {COLORS} from '@dfs/styles/colors'
import type {ReactNode} from 'react'
import Svg, {Path} from 'react-native-svg'

/** "PELTO" in block letters, each 48 wide and 68 high. */
const WORD = [
  'M8 0h48v40H20v28H8zM20 12v16h24V12z',
  'M70 0h48v12H82v16h36v12H82v16h36v12H70z',
  'M132 0h12v56h36v12h-48z',
  'M194 0h48v12h-18v56h-12V12h-18z',
  'M256 0h48v68h-48zM268 12v44h24V12z',
].join('')

const ROWS = [
  {y: 26, opacity: 0.8},
  {y: 121, opacity: 0.4},
  {y: 216, opacity: 0.2},
]

/** A square picture over the app's name, which fades from row to row. */
export function OnLettering({
  width,
  children,
}: {
  width: number
  children: ReactNode
}) {
  return (
    <Svg width={width} height={width} viewBox="0 0 311 311" fill="none">
      {ROWS.map(({y, opacity}) => (
        <Path
          key={y}
          d={WORD}
          transform={`translate(0 ${y})`}
          opacity={opacity}
          stroke={COLORS.ICON_BACKGROUND}
          strokeWidth={1.5}
        />
      ))}
      {children}
    </Svg>
  )
}
