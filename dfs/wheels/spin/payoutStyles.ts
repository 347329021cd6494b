/*
 * Styles the window for picks and amounts, with a smaller box and smaller type on squatter
 * screens. The media query sheet is resolved first, and PICK_WIDTH and the font size behind
 * payoutSize are read from the result, so both follow the screen's ratio. combineStyles lays the
 * product's colour over the same sheet afterwards, so a size set in appStyles wouldn't reach those
 * two.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import type {TextStyle} from 'react-native'

/**
 * The line height is 1.15 times the font size: big(80) gives 80 and 92, big(65) gives 65 and
 * 74.75, each before scaling.
 */
const big = (size: number) => ({
  fontSize: scaledWidth(size),
  lineHeight: scaledWidth(size * 1.15),
})

/**
 * Shared by the two squattest ratio groups, so a change here shows on both.
 */
const short = {
  window: {width: scaledWidth(325), height: scaledWidth(295)},
  pickSize: {width: scaledWidth(295)},
  payout: big(47.5),
  multiplier: {...big(47.5), width: wp(48)},
}

const sheet = MediaQueryStyleSheet.create(
  {
    window: {
      alignItems: 'center',
      width: scaledWidth(359),
      height: scaledWidth(357),
      paddingTop: scaledWidth(8),
      borderWidth: scaledWidth(8),
      borderRadius: scaledWidth(16),
      backgroundColor: COLORS.BLACK,
    },
    pick: {marginBottom: scaledWidth(8)},
    pickSize: {width: scaledWidth(327)},
    amounts: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
    },
    label: {
      ...Typography.LABEL,
      textAlign: 'center',
      color: COLORS.WALLET_SECONDARY_TEXT,
    },
    payout: {...Typography.TITLE, ...big(80), color: COLORS.WHITE},
    over: {position: 'absolute', left: 0, right: 0},
    multiplier: {
      ...Typography.TITLE,
      ...big(80),
      width: wp(60),
      textAlign: 'right',
      color: COLORS.WHITE,
    },
    note: {
      ...Typography.TITLE,
      lineHeight: scaledWidth(28),
      color: COLORS.WALLET_SECONDARY_TEXT,
    },
  },
  {
    ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE({
      payout: big(65),
      multiplier: big(65),
    }),
    ...Ratios.SIXTEEN_BY_NINE(short),
    ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(short),
  },
)

export const PICK_WIDTH = sheet.pickSize.width

/**
 * At a resolved size of 80, ten characters get 80 * 8 / 10 = 64, while eight or fewer get an empty
 * style and keep the sheet's size. payoutSize returns no line height, so a shrunken amount doesn't
 * make its line lower.
 */
const {fontSize} = sheet.payout
/** As many characters fit into the window at full size. */
const ROOM = 8

/** A long amount is written smaller, so that it can be read whole. */
export const payoutSize = ({length}: string): TextStyle =>
  length > ROOM ? {fontSize: (fontSize * ROOM) / length} : {}

export const {styles} = combineStyles({
  defaultStyles: sheet,
  appStyles: {
    [Products.ostrel]: {multiplier: {color: COLORS.TERTIARY_TEXT}},
  },
})
