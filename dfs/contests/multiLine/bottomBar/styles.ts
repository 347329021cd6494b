/*
 * Lays out a floating picks bar: it is placed absolutely near the bottom of its parent, with a
 * coloured border, a glow around it and a filled area for the picks. The wheels and coverage
 * entries hold only what differs from their base, so they have to come after it in a style array
 * to take effect. One product gets another border colour for the coverage bar through appStyles.
 */
import {Products} from '@dfs/enums/products'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The radius equals the bar's whole height of 54, more than the half that round ends need, so the
 * bar ends in half circles. The shadow uses the same radius so that the glow follows the bar's
 * outline.
 */
const CORNER = scaledWidth(54)

export const {styles} = combineStyles({
  defaultStyles: {
    place: {
      position: 'absolute',
      bottom: scaledWidth(8),
      alignSelf: 'center',
    },
    wheelsPlace: {bottom: scaledWidth(ifGestureNavigation(24, 10))},
    shadow: {
      borderRadius: CORNER,
      shadowColor: COLORS.BRAND_PRIMARY,
      shadowRadius: scaledWidth(4),
      shadowOpacity: 0.6,
    },
    coverageShadow: {shadowColor: COLORS.COVERAGE_LIGHT},
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      width: scaledWidth(361),
      height: scaledWidth(54),
      paddingLeft: scaledWidth(16),
      paddingRight: scaledWidth(7),
      borderWidth: scaledWidth(1.5),
      borderRadius: CORNER,
      borderColor: COLORS.BRAND_PRIMARY,
      backgroundColor: convertHexToRGBA(COLORS.WHITE, 0.9),
    },
    coverageBar: {borderColor: COLORS.BRAND_SECONDARY},
    angle: {marginRight: scaledWidth(12)},
    missing: {
      ...Typography.RUBRIC_2,
      flex: 1,
      marginRight: scaledWidth(30),
      letterSpacing: 0,
      textAlign: 'center',
    },
    preview: {flex: 1},
    view: {...Typography.RUBRIC_2, lineHeight: scaledWidth(18)},
    payout: {
      ...Typography.RUBRIC_2,
      fontSize: scaledWidth(13),
      lineHeight: scaledWidth(16),
      letterSpacing: 0,
      color: COLORS.SUCCESS,
    },
    picks: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(6),
      width: scaledWidth(174),
      height: scaledWidth(38),
      borderRadius: scaledWidth(38),
      backgroundColor: COLORS.BRAND_PRIMARY,
    },
    coveragePicks: {backgroundColor: COLORS.COVERAGE},
    picksText: {...Typography.BUTTON, color: COLORS.WHITE},
  },
  appStyles: {
    [Products.ostrel]: {coverageBar: {borderColor: COLORS.COVERAGE_LIGHT}},
  },
})
