/*
 * Vector marks for the game: a check, the two strokes of a cross and a small icon that takes its
 * colour from the caller. The check and the strokes share `ResultMark`, which derives the drawn
 * size from the box the path was designed in.
 */
import Svg, {Circle, Path} from 'react-native-svg'
import {hpPixels} from '../theme/sizes'

const GREEN = '#14FF00'
const RED = '#FF0005'

type Mark = {width: number; height: number; d: string; color: string}

/** As high as its box is wide, in design units. */
function ResultMark({width, height, d, color}: Mark) {
  // The box's proportions are kept. The check's box of 135 by 108 is drawn `hpPixels(135)` high
  // and 1.25 times as wide, so changing a box's width rescales its mark.
  const drawnHeight = hpPixels(width)
  return (
    <Svg
      width={(drawnHeight * width) / height}
      height={drawnHeight}
      viewBox={`0 0 ${width} ${height}`}
    >
      <Path d={d} fill={color} />
    </Svg>
  )
}

export const CorrectCheck = () => (
  <ResultMark
    width={135}
    height={108}
    color={GREEN}
    d="M4 62 24 38c2-3 6-3 9-1l19 19C69 35 89 17 115 3c5-3 10-1 13 4 2 3 2 6-1 9-25 23-46 51-63 86-3 6-11 7-15 2L4 73c-3-3-3-8 0-11z"
  />
)

/**
 * The cross comes in two parts so that each stroke can be moved on its own.
 */
export const IncorrectXStrokeOne = () => (
  <ResultMark
    width={105}
    height={107}
    color={RED}
    d="M3 17 15 5c4-4 9-4 13 0 26 24 50 49 74 77 3 4 3 8 0 11l-9 10c-4 4-9 4-13 0C57 75 31 50 4 28c-4-3-4-8-1-11z"
  />
)

export const IncorrectXStrokeTwo = () => (
  <ResultMark
    width={131}
    height={113}
    color={RED}
    d="M113 4 126 14c4 4 4 9 0 13-34 24-65 51-94 82-4 4-9 4-13 0l-9-9c-4-4-4-8 0-12C38 56 68 28 102 4c4-2 8-2 11 0z"
  />
)

export function People({color}: {color: string}) {
  return (
    <Svg width={18} height={18} viewBox="0 0 24 24" fill={color}>
      <Circle cx={9} cy={7.5} r={4} />
      <Path d="M1 20c0-4.6 3.2-7 8-7s8 2.4 8 7z" />
      <Path d="M15.3 11.3a4 4 0 1 0-1.4-7.5 6 6 0 0 1 1.4 7.5zM19 20h4c0-4.3-2.5-6.7-6.6-7 1.7 1.6 2.6 4 2.6 7z" />
    </Svg>
  )
}
