/*
 * Styles for the squad's progress bar, its two rows of labels and the result beside it. The labels
 * are positioned absolutely, so they add no height, and both rows state their own.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import type {TextStyle} from 'react-native'

/**
 * More than half of the bar's height of 12, which makes its ends fully round.
 */
const END = scaledWidth(20)

/**
 * The offset from the left comes from the component. Using satisfies checks the object yet keeps
 * 'absolute' as a literal, which a style needs once this is spread.
 */
const label = {
  ...Typography.LABEL,
  position: 'absolute',
  width: scaledWidth(25),
} satisfies TextStyle

/**
 * A segment is a row, so a fill's width runs along it and its height stretches by itself. Inner
 * segments alone have margins: three levels get gaps of 2 around the middle one.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    row: {flexDirection: 'row', paddingVertical: scaledWidth(12)},
    column: {flex: 1},
    thresholds: {height: scaledWidth(18)},
    title: {
      ...Typography.LABEL,
      width: '29%',
      // "REBOUNDS:" ends before the first level.
      fontSize: scaledWidth(11),
      color: COLORS.SECONDARY_TEXT,
    },
    threshold: {...label, color: COLORS.PRIMARY_TEXT},
    wideThreshold: {width: scaledWidth(35)},
    bar: {flexDirection: 'row', height: scaledWidth(12)},
    segment: {
      flex: 1,
      flexDirection: 'row',
      overflow: 'hidden',
      backgroundColor: COLORS.BASE_BORDER,
    },
    firstSegment: {borderTopLeftRadius: END, borderBottomLeftRadius: END},
    innerSegment: {marginHorizontal: scaledWidth(2)},
    lastSegment: {borderTopRightRadius: END, borderBottomRightRadius: END},
    fill: {height: '100%', backgroundColor: COLORS.SUCCESS},
    multipliers: {height: scaledWidth(20), paddingTop: scaledWidth(4)},
    multiplier: {...label, top: scaledWidth(4), color: COLORS.SECONDARY_TEXT},
    reachedMultiplier: {color: COLORS.SUCCESS},
    result: {
      flexDirection: 'row',
      justifyContent: 'center',
      width: scaledWidth(60),
      marginTop: scaledWidth(5),
    },
    canceled: {
      alignItems: 'flex-end',
      marginTop: scaledWidth(3),
      marginRight: scaledWidth(12),
      marginBottom: scaledWidth(1),
    },
  },
})
