import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {PressableIconTypes} from '@dfs/enums/interface'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import type {Options, TopBarButton} from '@platform/navigation'

const {TOP_BAR_TEXT} = NAVIGATION_SCREENS.ONBOARDING
const {ICON_BUTTON} = NAVIGATION_SCREENS.GENERAL

/** A page of a stack with a text as its title, a way back and no tabs. */
export const pageOptions = (
  titleKey: string,
  ...rightButtons: TopBarButton[]
) =>
  ({
    topBar: {
      title: {
        component: {
          name: TOP_BAR_TEXT,
          alignment: 'center',
          passProps: {text: titleKey, alignCenter: true},
        },
        alignment: 'center',
      },
      backButton: {visible: true, color: COLORS.PRIMARY_TEXT},
      rightButtons,
    },
    bottomTabs: {visible: false},
  }) satisfies Options

/** A button of a top bar that opens a screen over the page. */
export const iconButton = (
  id: string,
  iconName: PressableIconTypes,
  {screen, props}: ModalOptions,
): TopBarButton => ({
  id,
  component: {
    name: ICON_BUTTON,
    alignment: 'center',
    passProps: {screen, iconName, additionalOptions: props},
  },
})
