/*
 * Draws two payment services' logos as stacked layers in fixed colours.
 */
import {Path} from 'react-native-svg'
import * as art from './artwork/payment'
import {badge, drawing} from './drawing'

/**
 * Its paths need the even-odd rule, which a badge's layers don't get, so they are mapped here.
 */
export const PayPalIcon = ({width}: {width: number}) =>
  drawing(
    {width, box: [30, 37], fill: 'none'},
    ...[
      [art.paypalRear, '#298FC2'],
      [art.paypalOverlap, '#22284F'],
      [art.paypalFront, '#28356A'],
    ].map(([d, fill]) => (
      <Path key={d} d={d} fill={fill} fillRule="evenodd" clipRule="evenodd" />
    )),
  )

export const Venmo = badge(
  [34, 34],
  [
    [art.venmoTile, '#008CFF'],
    [art.venmoV, '#fff'],
  ],
)
