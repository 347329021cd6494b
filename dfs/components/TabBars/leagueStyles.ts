/*
 * Styles for the scrolling row of leagues: the bar, its tabs and their active, flex and disabled
 * looks. The two icon entries hold nothing but a colour, which the component reads and passes on
 * as a prop.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Each tab has its border of 2.5 at all times, by default in the bar's own background colour, so
 * it can't be seen until the active style colours it and nothing shifts. The flex entry is empty
 * by default and gains colours under ostrel, where it replaces both border and background of the
 * active look. Ostrel's disabled tabs take the bar's background and so blend into it.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    bar: {
      width: '100%',
      height: scaledWidth(76),
      borderBottomWidth: scaledWidth(0.5),
      borderBottomColor: convertHexToRGBA(COLORS.SECONDARY_TEXT, 0.75),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    content: {
      paddingHorizontal: scaledWidth(4),
      // Rounded to whole pixels, the tabs would hide the bar's line.
      paddingBottom: 1,
    },
    tab: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: scaledWidth(4),
      minWidth: scaledWidth(56),
      marginHorizontal: scaledWidth(2),
      paddingHorizontal: scaledWidth(8),
      borderWidth: scaledWidth(2.5),
      borderRadius: scaledWidth(8),
      borderColor: COLORS.BASE_CONTAINER_BACKGROUND,
      backgroundColor: '#EFF7F8',
    },
    activeTab: {
      borderColor: COLORS.BRAND_PRIMARY,
      backgroundColor: convertHexToRGBA(COLORS.BRAND_PRIMARY, 0.2),
    },
    flexTab: {},
    disabledTab: {backgroundColor: COLORS.BASE_SURFACE},
    icon: {color: COLORS.PRIMARY_TEXT},
    disabledIcon: {color: COLORS.DISABLE},
    title: Typography.RUBRIC_2,
    disabledTitle: {color: COLORS.DISABLE},
  },
  appStyles: {
    [Products.ostrel]: {
      tab: {marginHorizontal: 0, borderRadius: scaledWidth(12)},
      activeTab: {backgroundColor: convertHexToRGBA('#FFA800', 0.5)},
      flexTab: {
        borderColor: COLORS.COVERAGE,
        backgroundColor: convertHexToRGBA(COLORS.COVERAGE, 0.5),
      },
      disabledTab: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
      icon: {color: COLORS.TERTIARY_TEXT},
      title: {fontWeight: FONT_WEIGHTS.BOLD, color: COLORS.TERTIARY_TEXT},
      disabledTitle: {fontWeight: FONT_WEIGHTS.BOLD, color: COLORS.DISABLE},
    },
  },
})
