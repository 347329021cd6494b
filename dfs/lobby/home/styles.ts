/*
 * Holds the styles that the lobby's parts share: the screen, the banners, the grid, the sections
 * and the view for no contests. The base sheet applies throughout, and the screen's ratio changes
 * just the width of the reload icon, from 250 down to 225 or 200 before scaling.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Some values depend on each other. The width of `contest` and the gap of `contestRow` add up to
 * the snapping step in `HorizontalContests`. `dots` hangs 16 below the banner, within the 24 that
 * `heroes` keeps free under it. `none` grows to fill the scroll view, which gives `space-evenly`
 * room to spread, yet can still become taller than the screen and scroll. `tile` hides its
 * overflow so that the picture is cut to the rounded corners.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      screen: {
        flex: 1,
        alignItems: 'center',
        width: '100%',
        backgroundColor: COLORS.BASE_BACKGROUND,
      },
      waiting: {backgroundColor: COLORS.OVERLAY_OPACITY},
      scroll: {width: '100%'},
      content: {
        alignItems: 'center',
        marginHorizontal: scaledWidth(8),
        paddingBottom: scaledWidth(16),
      },
      heroes: {width: wp(100), marginBottom: scaledWidth(24)},
      dots: {position: 'absolute', bottom: -scaledWidth(16)},
      grid: {
        alignItems: 'center',
        gap: scaledWidth(12),
        width: '100%',
        marginTop: scaledWidth(8),
      },
      tile: {
        width: scaledWidth(347),
        height: scaledWidth(116),
        justifyContent: 'center',
        overflow: 'hidden',
        borderRadius: scaledWidth(12),
        backgroundColor: COLORS.BASE_SURFACE,
      },
      tileTitle: {...Typography.TITLE, textAlign: 'center'},

      none: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'space-evenly',
        padding: scaledWidth(16),
      },
      noneTitle: {...Typography.TITLE, marginBottom: scaledWidth(16)},
      noneText: {...Typography.BODY, textAlign: 'center'},
      reloadIcon: {width: scaledWidth(250)},
      reload: {width: scaledWidth(280)},

      sections: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-around',
        marginBottom: scaledWidth(8),
      },
      section: {marginTop: scaledWidth(16)},
      sectionTitle: {
        ...Typography.BLOCK_TITLE,
        marginBottom: scaledWidth(11),
        marginLeft: scaledWidth(16),
      },
      contests: {width: wp(100)},
      contestRow: {gap: scaledWidth(14), paddingHorizontal: scaledWidth(14)},
      contest: {width: wp(85), height: scaledWidth(150)},
    },
    {
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
        reloadIcon: {width: scaledWidth(225)},
      }),
      ...Ratios.TWELVE_BY_EIGHT_AND_BELOW({
        reloadIcon: {width: scaledWidth(200)},
      }),
    },
  ),
})
