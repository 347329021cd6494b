/*
 * Builds the icons for hints, warnings and outcomes of an action. Most are one outline in one
 * colour; the large help disc has three layers and two colours, so it is put together separately.
 */
import {COLORS} from '@dfs/styles/colors'
import {Path} from 'react-native-svg'
import * as art from './artwork/messages'
import {type Colour, drawing, glyph} from './drawing'

export const InfoIcon = glyph(art.info, {box: [24, 24]})
export const Information = glyph(art.information, {
  box: [20, 20],
  paints: 'path, bare root',
})
export const FatalErrorIcon = glyph(art.fatalError, {box: [24, 24]})
/**
 * Slightly lower than wide: 24 units give a height of 22.
 */
export const WarningIcon = glyph(art.warning, {box: [24, 22]})
export const SuccessIcon = glyph(art.success, {box: [22, 17]})
export const Help = glyph(art.help, {
  box: [24, 24],
  paints: 'path, bare root',
})
/**
 * The same outline as the help icon above, but the colour goes on the root too.
 */
export const QuestionIcon = glyph(art.help, {
  box: [24, 24],
  paints: 'root and path',
})

export function BlueHelp({
  width,
  iconFill,
  iconStroke,
}: {
  width: number
  iconFill?: Colour
  iconStroke?: Colour
}) {
  // Despite its name this is used as a fill: ring and question mark are closed outlines, not
  // stroked lines.
  const stroke = iconStroke ?? COLORS.ICON_STROKE
  return drawing(
    {width, box: [123, 124]},
    <Path d={art.helpDisc} fill={iconFill ?? COLORS.ICON_FILL_PRIMARY} />,
    <Path d={art.helpRing} fill={stroke} />,
    <Path
      d={art.helpMark}
      fill={stroke}
      fillRule="evenodd"
      clipRule="evenodd"
    />,
  )
}
