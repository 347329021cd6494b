import Svg, {Path, type SvgProps} from 'react-native-svg'

// Each takes the tab bar's `color`; any other drawing property overrules its own.

const HOME =
  'M2.5 12.5 12 4l9.5 8.5M5 10.5V20h14v-9.5M9.5 20v-4a2.5 2.5 0 0 1 5 0v4'
const PLAY = 'M13.5 3 5.5 13.5H11L9.5 21l9-11H13z'
const REWARD =
  'M8.5 2.5v3M12 2.5v4M15.5 2.5v3M12 8.7l1.9 4 4.4.6-3.2 3 .8 4.4-3.9-2.1-3.9 2.1.8-4.4-3.2-3 4.4-.6z'
const BETS = 'M3 6h18M3 12h18M3 18h18'
const LEADERBOARD = [6, 12, 18]
  .map(y => `M3 ${y}a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0zM10 ${y}h11`)
  .join('')

export const HomeIcon = (props: SvgProps) => <Lines d={HOME} {...props} />
export const PlayIcon = (props: SvgProps) => <Lines d={PLAY} {...props} />
export const RewardIcon = (props: SvgProps) => <Lines d={REWARD} {...props} />
export const BetsIcon = (props: SvgProps) => <Lines d={BETS} {...props} />
export const LeaderboardIcon = (props: SvgProps) => (
  <Lines d={LEADERBOARD} {...props} />
)

/** One square and one pen for all, so that they stand side by side as a set. */
function Lines({d, color, ...drawing}: SvgProps & {d: string}) {
  return (
    <Svg
      width={45}
      height={25}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...drawing}
    >
      <Path d={d} />
    </Svg>
  )
}
