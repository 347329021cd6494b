/*
 * Draws one-line headings as SVG text: one in flat white, two with a vertical colour fade. Each
 * look is a set of constants handed to `DrawnLabel`, which works out one set of text properties
 * and draws the label twice, outline first and fill on top. A fade is kept in shares of the box
 * height until `GradientOf` turns it into drawing units.
 */
import {useId} from 'react'
import {Defs, LinearGradient, Stop, Text} from 'react-native-svg'
import {Colors} from '../theme/colors'
import {DRAWN_FONT, fittingSize} from '../theme/fonts'
import {wp} from '../theme/sizes'
import {DrawnText} from './DrawnText'

export type Fade = {
  /** Where it starts and ends, in shares of the drawing's height. */
  from: number
  to: number
  colors: readonly [offset: number, color: string, opacity?: number][]
}

type LabelProps = {
  label: string
  /** Of the drawing box; it is drawn as high as `height` says. */
  boxHeight: number
  height: number
  baseline: number
  fontSize: number
  fill: string | Fade
  outline: string
}

/** A line as wide as the window, in the game's display letters. */
function DrawnLabel({
  label,
  boxHeight,
  height,
  baseline,
  fontSize,
  fill,
  outline,
}: LabelProps) {
  // Ties the fill's `url(#...)` to this label's own gradient, so that two labels on one screen
  // keep their fades apart.
  const id = useId()
  const width = wp(100)
  // Shared by both copies of the text, which have to coincide: the stroke is 3 units wide and
  // centred on the letter's edge, so 1.5 units stay visible around the fill.
  const text = {
    x: width / 2,
    y: baseline,
    textAnchor: 'middle',
    fontFamily: DRAWN_FONT,
    fontSize: fittingSize(label, fontSize, width * 0.94),
  } as const
  return (
    <DrawnText label={label} boxHeight={boxHeight} height={height}>
      {typeof fill === 'object' && (
        <GradientOf {...fill} id={id} boxHeight={boxHeight} />
      )}
      {/* Letters are made of pieces: an outline over them would show each. */}
      <Text {...text} fill={outline} stroke={outline} strokeWidth={3}>
        {label}
      </Text>
      <Text {...text} fill={typeof fill === 'string' ? fill : `url(#${id})`}>
        {label}
      </Text>
    </DrawnText>
  )
}

/**
 * The gradient is measured in the drawing's units, not by the letters' bounds, so a label's fade
 * does not depend on its text. Offsets double as keys and must differ within one fade.
 */
export function GradientOf({
  id,
  boxHeight,
  from,
  to,
  colors,
}: Fade & {id: string; boxHeight: number}) {
  return (
    <Defs>
      <LinearGradient
        id={id}
        gradientUnits="userSpaceOnUse"
        x1={0}
        x2={0}
        y1={from * boxHeight}
        y2={to * boxHeight}
      >
        {colors.map(([offset, color, opacity = 1]) => (
          <Stop
            key={offset}
            offset={offset}
            stopColor={color}
            stopOpacity={opacity}
          />
        ))}
      </LinearGradient>
    </Defs>
  )
}

export const H2 = ({label, fontSize}: {label: string; fontSize: number}) => (
  <DrawnLabel
    label={label}
    boxHeight={40}
    height={40}
    baseline={34}
    fontSize={fontSize}
    fill={Colors.WHITE}
    outline={Colors.H2_BORDER}
  />
)

/**
 * Runs past the box at both ends: in a box 90 high it goes from about -23.6 to 123.8, so neither
 * the pure white nor the last stop is reached inside.
 */
const GREEN: Fade = {
  from: -0.26201,
  to: 1.37587,
  colors: [
    [0, '#FFF'],
    [0.39063, '#64FF99'],
    [1, '#00BA3F', 0.7],
  ],
}

export const JackpotText = (props: {label: string; height: number}) => (
  <DrawnLabel
    {...props}
    boxHeight={90}
    baseline={75}
    fontSize={92}
    fill={GREEN}
    outline="#129F6E"
  />
)

/**
 * In a box 46 high it goes from about 9.8 to 30.6. Above that the letters are white; below it the
 * last colour stays at 0.7, and the outline copy underneath tints it.
 */
const GOLD: Fade = {
  from: 0.2127,
  to: 0.66458,
  colors: [
    [0, '#FFF'],
    [0.23938, '#FFD864'],
    [1, '#FFAA05', 0.7],
  ],
}

export const WinningText = (props: {label: string; height: number}) => (
  <DrawnLabel
    {...props}
    boxHeight={46}
    baseline={44}
    fontSize={60}
    fill={GOLD}
    outline="#FFDC8D"
  />
)
