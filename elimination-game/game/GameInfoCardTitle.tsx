/*
 * Draws one title line as SVG text in three layers: a black outline, a black copy one unit lower
 * as a shadow, and the gold letters on top. The inner line is keyed by its text, so a new text is
 * a new child, which Presence can bring in while the old one leaves.
 */
import {useId} from 'react'
import {Text} from 'react-native-svg'
import {DrawnText} from '../drawings/DrawnText'
import {type Fade, GradientOf} from '../drawings/labels'
import {Presence} from '../motion/Presence'
import {Colors} from '../theme/colors'
import {DRAWN_FONT, fittingSize} from '../theme/fonts'
import {wp} from '../theme/sizes'

const HEIGHT = 29

const GOLD: Fade = {
  from: -0.48683,
  to: 1.74342,
  colors: [
    [0, '#FFF'],
    [0.39063, '#FFD864'],
    [1, '#FFAA05', 0.7],
  ],
}

/** One line of the round card's title. Another text takes its place from the left. */
export function GameInfoCardTitle({
  label,
  fontSize,
}: {
  label: string
  fontSize: number
}) {
  return (
    <Presence enter="fadeLeft" exit="fadeRight">
      <Line key={label} label={label} fontSize={fontSize} />
    </Presence>
  )
}

function Line({label, fontSize}: {label: string; fontSize: number}) {
  const id = useId()
  const width = wp(100)
  // The layers share these values, so they lie exactly over one another. The size is fitted to 94%
  // of the width: a width of 390 leaves about 367 for the text.
  const text = {
    x: width / 2,
    y: HEIGHT - 2,
    textAnchor: 'middle',
    fontFamily: DRAWN_FONT,
    fontSize: fittingSize(label, fontSize, width * 0.94),
  } as const
  return (
    <DrawnText label={label} boxHeight={HEIGHT} height={HEIGHT}>
      <GradientOf {...GOLD} id={id} boxHeight={HEIGHT} />
      <Text {...text} fill={Colors.BLACK} stroke={Colors.BLACK} strokeWidth={2}>
        {label}
      </Text>
      <Text {...text} y={text.y + 1} fill={Colors.BLACK}>
        {label}
      </Text>
      <Text {...text} fill={`url(#${id})`}>
        {label}
      </Text>
    </DrawnText>
  )
}
