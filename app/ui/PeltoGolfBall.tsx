/*
 * Draws the ball and its two trail lines as strokes in a box of 689 by 755, scaled to the given
 * width and height. Caller props are spread last on the outer element, while the stroke colours
 * sit on inner groups and stay as they are.
 */
import {Colors} from '@app/theme/Colors'
import Svg, {G, Path, type SvgProps} from 'react-native-svg'

/**
 * Each string also serves as a React key, so no two may be equal. The curves are relative to their
 * start: the first runs from 371,154 to 373,178.
 */
const DIMPLES = [
  'M371 154q-10 12 2 24',
  'M401 182q-12 12 0 26',
  'M367 212q-8 14 8 24',
  'M407 236q-10 14 6 26',
  'M445 222q-12 12 2 26',
  'M451 278q-6 14 12 22',
  'M497 262q-10 14 6 24',
]

/** A ball in flight, with the trail it leaves. */
export function PeltoGolfBall({
  width = '25%',
  height = '25%',
  ...drawing
}: SvgProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 689 755"
      fill="none"
      {...drawing}
    >
      <G strokeWidth={5} strokeLinecap="round">
        <G stroke={Colors.neonPink}>
          <Path d="M625 190a150 150 0 1 1-300 0a150 150 0 1 1 300 0z" />
          {DIMPLES.map(dimple => (
            <Path key={dimple} d={dimple} />
          ))}
        </G>
        <G stroke={Colors.lightNeonBlue}>
          <Path d="M412 357C366 466 258 580 91 661" />
          <Path d="M304 256C280 420 180 600 33 727" />
        </G>
      </G>
    </Svg>
  )
}
