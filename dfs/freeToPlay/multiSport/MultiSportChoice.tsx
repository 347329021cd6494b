/*
 * Draws one answer of a multi-sport question as an SVG card. Everything is laid out in a fixed box
 * of 327 by 75 that is scaled to the wanted width, so positions and font sizes are in box units.
 * Later shapes cover earlier ones: base, colour, texture, edge, shade, texts, and last the frame
 * of a chosen card.
 */
import {dots} from '@dfs/icons/dots'
import {drawing} from '@dfs/icons/drawing'
import {COLORS} from '@dfs/styles/colors'
import {useId} from 'react'
import {
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Text,
} from 'react-native-svg'

const [WIDTH, HEIGHT] = [327, 75]
const texture = dots(WIDTH, HEIGHT)
/** From a line's middle to its baseline, as a share of its size. */
const BASELINE = 0.35

/** An answer's card. Its texts grow with it. */
export function MultiSportChoice({
  width,
  color,
  title,
  subTitle,
  fontColor = COLORS.WHITE,
  selected = false,
}: {
  width: number
  color: string
  title?: string
  subTitle?: string
  fontColor?: string
  selected?: boolean
}) {
  // Gradients and clip path are referred to by id, so each card needs its own or several cards on
  // a page could pick up each other's.
  const id = useId()
  const card = {width: WIDTH, height: HEIGHT}
  // SVG places text by its baseline. A title of size 22 around 37 gets y = 37 + 22 × 0.35 = 44.7;
  // without a subtitle its middle moves down to 41.
  const line = (text: string, middle: number, size: number) => (
    <Text
      x="50%"
      y={middle + size * BASELINE}
      fontFamily="Roboto Condensed"
      fontSize={size}
      letterSpacing={0.65}
      textAnchor="middle"
      fill={fontColor}
    >
      {text}
    </Text>
  )
  return drawing(
    {width, box: [WIDTH, HEIGHT], fill: 'none'},
    <Defs>
      <ClipPath id={`${id}card`}>
        <Rect {...card} rx={7.5} />
      </ClipPath>
      <LinearGradient id={`${id}shade`} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#000" stopOpacity={1} />
        <Stop offset="1" stopColor="#000" stopOpacity={0} />
      </LinearGradient>
      <LinearGradient id={`${id}edge`} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#212121" stopOpacity={1} />
        <Stop offset="1" stopColor="#212121" stopOpacity={0} />
      </LinearGradient>
    </Defs>,
    <G clipPath={`url(#${id}card)`}>
      <Rect {...card} fill="#424242" />
      <Rect {...card} fill={color} />
      <Path d={texture} fill="#000" fillOpacity={0.5} />
      <Path
        d={edge}
        stroke={`url(#${id}edge)`}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Rect
        width={WIDTH}
        height={35}
        fill={`url(#${id}shade)`}
        fillOpacity={0.6}
      />
      {line(title ?? '', subTitle ? 37 : 41, 22)}
      {subTitle ? line(subTitle, 55, 12) : null}
      {selected && (
        <Rect
          x={2}
          y={2}
          width={324}
          height={72}
          rx={6}
          stroke="#EFB426"
          strokeWidth={6}
        />
      )}
    </G>,
  )
}

/**
 * One short slanted stroke every 9 units along the bottom: 327 / 9 rounds up to 37 strokes, from x
 * = 4 to x = 328. They run from 69 to 76, and the card's clip path cuts off what sticks out.
 */
const edge = Array.from(
  {length: Math.ceil(WIDTH / 9)},
  (_, column) => `M${column * 9 + 4} 69l-.4 7`,
).join('')
