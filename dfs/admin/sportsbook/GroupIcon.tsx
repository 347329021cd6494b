import Svg, {Path} from 'react-native-svg'

/** Three people, the middle one before the others. */
export const GroupIcon = ({width, fill}: {width: number; fill: string}) => (
  <Svg width={width} height={width} viewBox="0 0 100 100">
    <Path
      fill={fill}
      d="M50 22a14 14 0 1 0 0 28 14 14 0 1 0 0-28ZM27 78V70c0-9 7-16 16-16h14c9 0 16 7 16 16v8ZM22 32a9 9 0 1 0 0 18 9 9 0 1 0 0-18ZM6 70v-6c0-6 5-11 11-11h10c-4 4-6 9-6 15v2ZM78 32a9 9 0 1 0 0 18 9 9 0 1 0 0-18ZM94 70v-6c0-6-5-11-11-11H73c4 4 6 9 6 15v2Z"
    />
  </Svg>
)
