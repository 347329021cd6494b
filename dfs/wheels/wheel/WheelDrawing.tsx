/*
 * Draws the wheel's slices with their labels and, separately, the rim around them. WheelDrawing
 * gets finished geometry: it puts the winner last, dims the others and hands each slice to Label,
 * which sets the text about the slice's centroid. No component here holds state. Both exports are
 * memoized, so a parent can render again without a new drawing as long as the props stay
 * identical.
 */
import {FONTS} from '@dfs/constants/fonts'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {memo} from 'react'
import type {ViewStyle} from 'react-native'
import Svg, {
  Circle,
  Defs,
  G,
  LinearGradient,
  Path,
  Stop,
  Text as SvgText,
} from 'react-native-svg'
import type {WheelSlice} from './geometry'

const OUTLINE = scaledWidth(2)

type Labels = {
  /** Of the drawing; 1 for a wheel 400 across. */
  scale: number
  /**
   * In the drawing's units like width, not in those of the screen.
   */
  labelSize: number
}

/** The slices. Once the wheel has landed, only the winning one keeps its colour. */
export const WheelDrawing = memo(function WheelDrawing({
  slices,
  width,
  size,
  landedOn,
  turnedBack,
  ...labels
}: Labels & {
  /**
   * Has to be the same array from render to render; a fresh one, even with equal slices, defeats
   * memo.
   */
  slices: readonly WheelSlice[]
  /** Of the drawing, in its own units. */
  width: number
  /** On the screen. */
  size: number
  /**
   * The index of the winning arc. While it is undefined, every slice keeps its full colour and
   * none has an outline.
   */
  landedOn?: number
  /** In degrees. */
  turnedBack: number
}) {
  // Compares the arc's own index, as the position in the list changes with the sorting.
  const isWinner = ({arc}: WheelSlice) => arc.index === landedOn
  // Its outline lies over its neighbours.
  const ordered = [...slices].sort(
    (one, other) => Number(isWinner(one)) - Number(isWinner(other)),
  )
  // The view box puts the origin in the middle: a width of 500 gives "-250 -250 500 500". The
  // group's rotation names no centre and so turns about that origin. The square is then scaled to
  // size.
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`${-width / 2} ${-width / 2} ${width} ${width}`}
    >
      <G transform={`rotate(${-turnedBack})`}>
        {ordered.map(slice => {
          // Checked against undefined, not for truth, because 0 is a valid winner.
          const isDimmed = landedOn !== undefined && !isWinner(slice)
          // Keyed by the arc's index, so a slice keeps its elements when it moves to the end as
          // the winner.
          return (
            <G key={slice.arc.index}>
              <Path
                d={slice.path}
                fill={
                  isDimmed ? convertHexToRGBA(slice.color, 0.5) : slice.color
                }
                {...(isWinner(slice) && {
                  stroke: '#fff',
                  strokeWidth: OUTLINE,
                })}
              />
              <Label
                {...labels}
                slice={slice}
                color={isDimmed ? 'rgba(255,255,255,0.5)' : '#fff'}
              />
            </G>
          )
        })}
      </G>
    </Svg>
  )
})

function Label({
  slice,
  color,
  scale,
  labelSize,
}: Labels & {slice: WheelSlice; color: string}) {
  const {centroid, rotation, text, textOrientation, arc} = slice
  // A slice without any width would still get a label, lying over its neighbours.
  if (arc.startAngle === arc.endAngle) return null
  // At scale 1 and a label size of 21, lines are 16 apart and the first baseline lies 80 - 16 = 64
  // above the centroid.
  const lineHeight = labelSize - 5 * scale
  const top = centroid.y - 80 * scale + lineHeight
  // Other than horizontally, each character gets a line of its own: "5x" becomes "5" above "x".
  // Spreading splits by code points, so a surrogate pair stays whole.
  const lines = textOrientation === 'horizontal' ? [text] : [...text]
  // The lines are laid out upright and then turned as one group about the centroid, which lets the
  // positions above ignore the slice's angle.
  return (
    <G transform={`rotate(${rotation} ${centroid.x} ${centroid.y})`}>
      {lines.map((line, index) => (
        <SvgText
          // biome-ignore lint/suspicious/noArrayIndexKey: a label's characters stay in place
          key={index}
          x={centroid.x}
          y={top + index * lineHeight}
          fill={color}
          fontFamily={FONTS.ROBOTO_CONDENSED_BOLD}
          fontSize={labelSize}
          textAnchor="middle"
        >
          {line}
        </SvgText>
      ))}
    </G>
  )
}

/** The rim that the wheel turns in. */
export const WheelRings = memo(function WheelRings({
  size,
  style,
}: {
  size: number
  style: ViewStyle
}) {
  const centre = size / 2
  // The second circle is painted over the first and leaves a ring of scaledWidth(5) of it visible,
  // so their order matters.
  return (
    <Svg width={size} height={size} style={style}>
      <Defs>
        <LinearGradient id="outerRing" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#5A6470" />
          <Stop offset="0.5" stopColor="#1A1F27" />
          <Stop offset="1" stopColor="#3A424D" />
        </LinearGradient>
        <LinearGradient id="innerRing" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#0B0E12" />
          <Stop offset="1" stopColor="#39414C" />
        </LinearGradient>
      </Defs>
      <Circle cx={centre} cy={centre} r={centre} fill="url(#outerRing)" />
      <Circle
        cx={centre}
        cy={centre}
        r={centre - scaledWidth(5)}
        fill="url(#innerRing)"
      />
    </Svg>
  )
})
