/*
 * Draws the two cards of a multi-sport contest: a pick above its correct answer, and a numbered
 * strip. Both lay the same dotted, shaded ground under their own details and cut it to shape with
 * a mask. Masks and gradients are found by id within the page, so each card makes its own ids with
 * a hook; the cards must therefore be rendered as components and not called as plain functions.
 */
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useId} from 'react'
import {View} from 'react-native'
import {Defs, G, Mask, Path, Rect, Text, type TextProps} from 'react-native-svg'
import {dots} from './dots'
import {drawing} from './drawing'
import {Gradient} from './Gradient'

const LINE = '#DDD'

/**
 * Both dot patterns are worked out once, when the module loads, and shared by all cards.
 */
const answerDots = dots(312, 75)
const choiceDots = dots(327, 57, 0.935)

/**
 * The caller's props are spread last, so they may override the font and the centring.
 */
const Label = (props: TextProps) => (
  <Text
    fontFamily="Roboto Condensed"
    textAnchor="middle"
    alignmentBaseline="middle"
    {...props}
  />
)

/** The dark ground of both cards: dots under a shade that fades downwards. */
function Ground({
  dots,
  height,
  shadeEnd,
}: {
  dots: string
  height: number
  shadeEnd: number
}) {
  // Two cards on one page would otherwise refer to the same gradient.
  const shade = useId()
  // Wider and higher than either card shows; the mask around the ground cuts off the rest.
  const size = {width: 364, height}
  return (
    <>
      <Gradient
        id={shade}
        from={[182, 0]}
        to={[182, shadeEnd]}
        stops={[{}, {offset: 1, stopOpacity: 0}]}
      />
      <Rect {...size} fill="#353535" />
      <Path d={dots} fill="#000" fillOpacity={0.5} />
      <Rect {...size} fill={`url(#${shade})`} fillOpacity={0.6} />
    </>
  )
}

/** A pick above the correct answer. */
export function MultiSportAnswer({
  width,
  title,
  answer,
  points,
}: {
  width: number
  title?: string
  answer?: string
  points?: string
}) {
  const panel = useId()
  // The half-unit inset keeps the one-unit outline inside the panel: the right edge is at 0.5 +
  // 311 = 311.5, and half the stroke ends at 312. The same frame serves as mask and as visible
  // outline, so the two stay in step.
  const frame = {x: 0.5, y: 0.5, width: 311, height: 74, rx: 7.5, stroke: LINE}
  // The panel takes the top 75 of the 111 units. The answer's strip starts at 67 and so covers the
  // panel's lower edge and rounded corners.
  return drawing(
    {width, box: [312, 111], fill: 'none'},
    <Defs>
      <Mask
        id={panel}
        x={0}
        y={0}
        width={312}
        height={75}
        maskUnits="userSpaceOnUse"
      >
        <Rect {...frame} fill="#fff" />
      </Mask>
    </Defs>,
    <G mask={`url(#${panel})`}>
      <Ground dots={answerDots} height={121.93} shadeEnd={37.435} />
    </G>,
    <Rect {...frame} />,
    <Path d="M0 67h312v36a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z" fill={LINE} />,
    <Label
      x="50%"
      y={37}
      fontSize={22}
      letterSpacing={0.65}
      fill={COLORS.WHITE}
    >
      {title}
    </Label>,
    <Label x="50%" y={90} fontSize={16} fill={COLORS.BLACK}>
      {answer}
    </Label>,
    <Label x={280} y={16} fontSize={16} fill={COLORS.SECONDARY_TEXT}>
      {points}
    </Label>,
  )
}

/** A numbered strip; the screen lays its own text over it. */
export function MultiSportSummaryChoice({
  width,
  label,
  borderTopRadius = scaledWidth(7.5),
  borderBottomRadius = scaledWidth(7.5),
}: {
  width: number
  label?: string
  /**
   * The radii belong to the surrounding view, not to the drawing, so they don't grow with `width`.
   */
  borderTopRadius?: number
  borderBottomRadius?: number
}) {
  // One id for the mask and one for the tab's gradient; a shared id would make one reference find
  // the wrong element.
  const card = useId()
  const tab = useId()
  // The drawing's own mask has square corners; the rounding comes from this view, which hides what
  // overflows.
  return (
    <View
      style={{
        overflow: 'hidden',
        borderTopLeftRadius: borderTopRadius,
        borderTopRightRadius: borderTopRadius,
        borderBottomLeftRadius: borderBottomRadius,
        borderBottomRightRadius: borderBottomRadius,
      }}
    >
      {drawing(
        {width, box: [327, 57], fill: 'none'},
        <Defs>
          <Mask
            id={card}
            x={0}
            y={0}
            width={327}
            height={57}
            maskUnits="userSpaceOnUse"
          >
            <Rect
              x={0.5}
              y={0.5}
              width={326}
              height={56}
              fill="#fff"
              stroke={LINE}
            />
          </Mask>
        </Defs>,
        <Gradient
          id={tab}
          from={[0, 2.233]}
          to={[59.816, 69.133]}
          stops={[{stopColor: '#616161'}, {offset: 1, stopColor: '#303030'}]}
        />,
        <G mask={`url(#${card})`}>
          <Ground dots={choiceDots} height={114} shadeEnd={35} />
          <Path
            d="M0 8a8 8 0 0 1 8-8h36l-.463 67H8a8 8 0 0 1-8-8z"
            fill={`url(#${tab})`}
          />
          <Label
            x={22}
            y={31}
            fontSize={28}
            letterSpacing={0.374}
            fill={COLORS.WHITE}
          >
            {label}
          </Label>
        </G>,
      )}
    </View>
  )
}
