/*
 * Sets the look that screens inherit for the tab bar, the layout, the status bar and the top bar,
 * so that a screen needs to state only where it differs. The colours and the product are read when
 * the function runs, not when the module loads. The call is started and not awaited, so the caller
 * isn't told when the defaults are in force.
 */
import {FONTS} from '@dfs/constants/fonts'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {background} from './titles'

const {VASK_LOGO} = NAVIGATION_SCREENS.GENERAL

/** What every screen starts from. */
export function setNavigationOptions(): void {
  // The logo's name serves as both the id and the registered name of the title component. The top
  // bar takes the brand colour for the global product and the container's colour for the others.
  // With 'afterInitialTab' the other tabs are attached only once the first one has been shown.
  start(
    Navigation.setDefaultOptions({
      bottomTab: {
        textColor: COLORS.SECONDARY_TEXT,
        selectedTextColor: COLORS.BRAND_PRIMARY,
        iconColor: COLORS.SECONDARY_TEXT,
        selectedIconColor: COLORS.BRAND_PRIMARY,
        fontFamily: FONTS.ROBOTO_CONDENSED_REGULAR,
        fontSize: 11,
        badgeColor: COLORS.ERROR_ON_DARK,
        iconInsets: {top: 25, bottom: 25, left: 25, right: 25},
      },
      bottomTabs: {
        backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
        titleDisplayMode: 'alwaysShow',
        animateTabSelection: false,
        tabsAttachMode: 'afterInitialTab',
      },
      layout: {
        orientation: ['portrait'],
        componentBackgroundColor: COLORS.APP_BACKGROUND,
      },
      statusBar: {visible: true, style: 'light'},
      topBar: {
        visible: true,
        title: {
          component: {id: VASK_LOGO, name: VASK_LOGO, alignment: 'center'},
          alignment: 'center',
        },
        background: background(
          Product.select({
            [Products.global]: COLORS.BRAND_PRIMARY,
            default: COLORS.BASE_CONTAINER_BACKGROUND,
          }),
        ),
        backButton: {title: '', color: COLORS.WHITE, enableMenu: false},
      },
    }),
  )
}
