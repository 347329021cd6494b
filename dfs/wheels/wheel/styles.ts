/*
 * Lays out the wheel with its pointer on top, which lets touches through to what lies beneath. For
 * two groups of screen ratios only the pointer's distance from the top differs, 8 or 10 scaled
 * units in place of 5. One product has its own colour for the skip text.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {isBrowser} from '@platform/device/os'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Evaluated once, when the module loads, so the browser check is made only then.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      area: {width: wp(100), overflow: 'hidden'},
      // A browser then turns the finished drawing and draws none anew.
      disc: isBrowser ? ({willChange: 'transform'} as object) : {},
      pointer: {
        position: 'absolute',
        top: scaledWidth(5),
        width: '100%',
        alignItems: 'center',
        pointerEvents: 'none',
      },
      hub: {
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: COLORS.BLACK,
      },
      skip: {
        ...Typography.BUTTON,
        color: COLORS.WHITE,
        textDecorationLine: 'underline',
      },
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE({
        pointer: {top: scaledWidth(8)},
      }),
      ...Ratios.SIXTEEN_BY_NINE({pointer: {top: scaledWidth(10)}}),
    },
  ),
  appStyles: {[Products.ostrel]: {skip: {color: COLORS.TERTIARY_TEXT}}},
})
