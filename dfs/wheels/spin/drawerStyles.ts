/*
 * Styles a drawer fixed to the bottom edge and gives out a height for code that has to reckon with
 * it. The drawer itself grows with its content, up to the full height of its parent.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

const tight = {button: {marginVertical: scaledWidth(6)}}

/**
 * Goes through a sheet of its own so that the screen's ratio picks the number: 230 on sixteen by
 * nine, 260 otherwise, both before scaling.
 */
const {height} = MediaQueryStyleSheet.create(
  {height: {height: scaledWidth(260)}},
  Ratios.SIXTEEN_BY_NINE({height: {height: scaledWidth(230)}}),
)
/**
 * useWinInSight takes this off the page's height to find the room above the drawer. No style below
 * contains it, so a change to the drawer's content calls for a look at this number too.
 */
export const DRAWER_HEIGHT = height.height

export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      drawer: {
        position: 'absolute',
        bottom: 0,
        width: wp(100),
        maxHeight: '100%',
        backgroundColor: COLORS.BASE_SURFACE,
      },
      choices: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
      },
      balance: {
        ...Typography.BODY,
        fontSize: scaledWidth(14),
        lineHeight: scaledWidth(18),
      },
      button: {width: scaledWidth(311), marginVertical: scaledWidth(8)},
      otherAmount: {borderColor: COLORS.PRIMARY_CTA},
      close: {},
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE(tight),
      ...Ratios.SIXTEEN_BY_NINE(tight),
    },
  ),
  appStyles: {
    [Products.ostrel]: {close: {borderColor: convertHexToRGBA('#c4c4c4', 0.9)}},
  },
})
