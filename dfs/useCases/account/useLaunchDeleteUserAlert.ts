// No screen uses it.

import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showPopup} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'

const TEXTS = 'helpCenter.menu.delete'

function launchDeleteUserAlertCallback(): void {
  const screen = NAVIGATION_SCREENS.HELP_CENTER.DELETE_USER
  showPopup({
    title: {i18nKey: `${TEXTS}.title`},
    content: {i18nKey: `${TEXTS}.message`},
    buttons: [
      {
        type: 'secondary',
        text: {i18nKey: `${TEXTS}.yes`},
        // @ts-expect-error Nobody has made this screen.
        onPress: () => openModalV2({screen}),
      },
      {type: 'secondary', text: {i18nKey: `${TEXTS}.no`}},
    ],
  })
}

const actions = {launchDeleteUserAlertCallback}

/** Asks once more before the screen that closes an account opens. */
export const useLaunchDeleteUserAlert = () => actions
