/*
 * Draws the three large location pictures: lettering at the back, then a pin or globe, then the
 * details over it. Each is a list of layers handed to the shared drawing function, so a later
 * layer covers an earlier one. Colours that a caller leaves out or gives as null come from the
 * palette.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import * as art from './artwork/location'
import {DiscLines} from './DiscLines'
import {type Colour, drawing} from './drawing'
import {Lettering} from './Lettering'

const {ICON_FILL_OTHER, ICON_FILL_PRIMARY, ICON_STROKE} = COLORS
const EVEN_ODD = {fillRule: 'evenodd', clipRule: 'evenodd'} as const

export function AllowLocationSvg({
  width,
  iconFill,
  iconOutline,
}: {
  width: number
  iconFill?: Colour
  iconOutline?: Colour
}) {
  // One colour serves the pin's outline and the dashed line below it; an empty text would be kept,
  // as only null and undefined fall back.
  const line = iconOutline ?? ICON_STROKE
  return drawing(
    {width, box: [311, 245], fill: 'none'},
    <Lettering word={art.locate} step={56} />,
    <Path d={art.pin} fill={iconFill ?? ICON_FILL_OTHER} {...EVEN_ODD} />,
    <Path d={art.pinLines} fill={line} {...EVEN_ODD} />,
    <Path
      d="M145 218H308"
      stroke={line}
      strokeWidth={4}
      strokeLinecap="round"
      strokeDasharray="14 14"
    />,
  )
}

/** The lines beyond a globe lie on the page, and that may be dark. */
type Globe = {width: number; pageColor?: string}

/**
 * Circle and lines share this disc, so both must move together; the artwork's globe lines are
 * drawn for this position.
 */
const GLOBE = {cx: 163, cy: 121, r: 64}
const TURNED_GLOBE = {cx: 158, cy: 119, r: 64}

/**
 * Only the width and the page's colour can be chosen; the other colours are fixed.
 */
export const DeniedLocationSvg = ({width, pageColor}: Globe) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.locateHigher} step={54.5} shift={2} />,
    <Circle {...GLOBE} fill={ICON_FILL_PRIMARY} />,
    <DiscLines d={art.globe} disc={GLOBE} pageColor={pageColor} />,
    <Path d={art.smallPin} fill={ICON_FILL_OTHER} {...EVEN_ODD} />,
    <Path d={art.smallPinLines} fill={ICON_STROKE} {...EVEN_ODD} />,
  )

export const NeedLocationSvg = ({
  width,
  pageColor,
  iconFill,
  iconOutline,
  iconAccent,
}: Globe & {
  iconFill?: Colour
  iconOutline?: Colour
  /**
   * Colours the cross, the topmost layer, which is red by default.
   */
  iconAccent?: Colour
}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.noPlay} step={45} shift={2} />,
    <Circle {...TURNED_GLOBE} fill={iconFill ?? ICON_FILL_PRIMARY} />,
    <DiscLines
      d={art.turnedGlobe}
      disc={TURNED_GLOBE}
      color={iconOutline ?? ICON_STROKE}
      pageColor={pageColor}
    />,
    <Path d={art.cross} fill={iconAccent ?? '#E33F3F'} {...EVEN_ODD} />,
  )
