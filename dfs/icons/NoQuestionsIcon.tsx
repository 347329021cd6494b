/*
 * Draws a fixed picture, 303 wide, and ignores the props it is given. The layers run from back to
 * front, with the clock's outline on top.
 */
import {useId} from 'react'
import {Circle, ClipPath, Defs, G, Path} from 'react-native-svg'
import {clock} from './artwork/noQuestions'
import {drawing, type GlyphProps} from './drawing'

const BLUE = '#274863'
/**
 * Shared by the clip, the pale fill and the ring, so that their edges coincide.
 */
const LOWER = {cx: 158.6, cy: 186.7, r: 85.6}

/** A clock between two discs, for a section that has nothing to pick yet. */
export function NoQuestionsIcon(_: Partial<GlyphProps>) {
  // Unique for each mounted icon, so two of them don't clip by each other's shape.
  const shadow = useId()
  return drawing(
    {width: 303, box: [343, 343], fill: 'none'},
    <Defs>
      <ClipPath id={shadow}>
        <Circle {...LOWER} />
      </ClipPath>
    </Defs>,
    <Circle cx={171.5} cy={170.6} r={81} fill={BLUE} />,
    <G clipPath={`url(#${shadow})`}>
      <Circle cx={171.5} cy={170.6} r={84} fill={BLUE} />
    </G>,
    <Circle {...LOWER} fill="#DFEFF9" opacity={0.44} />,
    <Circle {...LOWER} stroke="#C2CDE8" strokeWidth={5.92538} opacity={0.62} />,
    <Path d={clock} fill="#fff" />,
  )
}
