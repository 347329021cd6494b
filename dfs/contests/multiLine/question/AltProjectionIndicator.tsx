import Svg, {Circle, Path} from 'react-native-svg'

/** There is more than one line to choose from. */
export function AltProjectionIndicator({
  width,
  color,
}: {
  width: number
  color: string
}) {
  return (
    <Svg width={width} height={width} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={9.5} stroke={color} />
      <Path d="M12 5.5 15.5 10.5h-7z M12 18.5 8.5 13.5h7z" fill={color} />
    </Svg>
  )
}
