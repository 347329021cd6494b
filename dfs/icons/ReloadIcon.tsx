/*
 * Draws arrows across a disc, in front of fading lettering. The arrows reach past the disc, and
 * pageColor recolours just that outer part.
 */
import {COLORS} from '@dfs/styles/colors'
import {Circle} from 'react-native-svg'
import * as art from './artwork/reload'
import {DiscLines} from './DiscLines'
import {drawing} from './drawing'
import {Lettering} from './Lettering'

/**
 * Painted as the circle and also used to clip the arrows, so their colour changes exactly at its
 * edge.
 */
const DISC = {cx: 153.5, cy: 143.5, r: 91.5}

export const ReloadIcon = ({
  width,
  pageColor,
}: {
  width: number
  /** Of the lines beyond the disc, which lie on the page. */
  pageColor?: string
}) =>
  drawing(
    {width, box: [311, 311], fill: 'none'},
    <Lettering word={art.word} step={56} shift={2} />,
    <Circle {...DISC} fill={COLORS.ICON_FILL_PRIMARY} />,
    <DiscLines d={art.arrows} disc={DISC} pageColor={pageColor} />,
  )
