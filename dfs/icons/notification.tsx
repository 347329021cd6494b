/*
 * Draws a small bell and a large bell with a numbered badge. The large one comes from a function
 * that takes a box and three colours and returns the component, so its two versions share their
 * layers and differ only in colour and height.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle, Path} from 'react-native-svg'
import * as art from './artwork/notification'
import {type Box, drawing, type GlyphProps} from './drawing'
import {Lettering} from './Lettering'

export const Notification = ({width, color}: GlyphProps) =>
  drawing(
    {width, box: [24, 24], fill: color ?? undefined},
    <Path d={art.smallBell} fill="#A1A1A1" />,
  )

type Colours = {bell: string; line: string; disc: string}

/**
 * The layers run from back to front: lettering, bell, outline, then the badge's disc, ring and
 * number.
 */
const bell =
  (box: Box, {bell, line, disc}: Colours) =>
  ({width}: {width: number}) =>
    drawing(
      {width, box, fill: 'none'},
      <Lettering word={art.word} step={45} shift={2} />,
      <Path d={art.bell} fill={bell} fillRule="evenodd" clipRule="evenodd" />,
      <Path
        d={art.bellOutline}
        fill={line}
        fillRule="evenodd"
        clipRule="evenodd"
      />,
      <Circle cx={78} cy={80} r={35} fill={disc} />,
      <Path d={art.badgeRing} fill={line} />,
      <Path d={art.one} fill={line} />,
    )

export const NotificationAlert = bell([323, 311], {
  bell: COLORS.ICON_FILL_PRIMARY,
  line: COLORS.ICON_STROKE,
  disc: COLORS.BRAND_SECONDARY,
})

/**
 * The box is 49 units lower than the one above, so at the same width the picture shows less at its
 * lower end.
 */
export const NotificationBell = bell([323, 262], {
  bell: '#2A557B',
  line: '#fff',
  disc: '#022946',
})
