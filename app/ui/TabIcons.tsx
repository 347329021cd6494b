import type {ReactNode} from 'react'
import Svg, {Path, type SvgProps} from 'react-native-svg'

// Each takes the tab bar's `color`; any other drawing property overrules its own.

export function HomeIcon({color, ...drawing}: SvgProps) {
  return (
    <Lines box="0 0 180 98" color={color} strokeWidth={6} {...drawing}>
      {/* The wings' roofs, the gable between them, then walls and ground. */}
      <Path d="M66 38H18L4 56h54M114 38h48l14 18h-54" />
      <Path d="M50 56 90 6l40 50" />
      <Path d="M12 56v36h156V56M62 46v46M118 46v46" />
      <Path d="M78 92V68a12 12 0 0 1 24 0v24" />
      <Path d="M23 70v8M33 70v8M43 70v8M53 70v8M127 70v8M137 70v8M147 70v8M157 70v8" />
    </Lines>
  )
}

export function PlayIcon({color, ...drawing}: SvgProps) {
  return (
    <Svg width={45} height={25} viewBox="0 0 57 89" fill={color} {...drawing}>
      <Path d="M37 2 3 50h19L15 87l39-52H33z" />
    </Svg>
  )
}

export function RewardIcon({color, ...drawing}: SvgProps) {
  return (
    <Lines
      width={36}
      height={36}
      box="0 0 46 46"
      color={color}
      strokeWidth={1.7}
      {...drawing}
    >
      <Path d="M17 5v8M23 5v10M29 5v8" />
      <Path d="M23 17l3.7 7.5 8.3 1.2-6 5.8 1.4 8.2L23 35.8l-7.4 3.9 1.4-8.2-6-5.8 8.3-1.2z" />
    </Lines>
  )
}

export function BetsIcon({color, ...drawing}: SvgProps) {
  return (
    <Lines box="0 0 125 54" color={color} strokeWidth={5} {...drawing}>
      <Path d="M4 5h117M4 27h117M4 49h117" />
    </Lines>
  )
}

export function LeaderboardIcon({color, ...drawing}: SvgProps) {
  return (
    <Lines box="0 0 104 85" color={color} strokeWidth={6} {...drawing}>
      {[12, 42.5, 73].map(y => (
        <Path key={y} d={`M3 ${y}a8 8 0 1 0 16 0a8 8 0 1 0-16 0zM33 ${y}h68`} />
      ))}
    </Lines>
  )
}

type LinesProps = SvgProps & {box: string; children: ReactNode}

function Lines({box, color, ...drawing}: LinesProps) {
  return (
    <Svg
      width={45}
      height={25}
      viewBox={box}
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...drawing}
    />
  )
}
