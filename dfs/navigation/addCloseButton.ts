// No screen uses it.

import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {Options} from '@platform/navigation'

/**
 * The button is a registered component drawn in the top bar, and the id and callbacks given here
 * become its props. The function only builds the options; the caller has to apply them.
 */
export function addCloseButton(passProps: {
  modalComponentId: string
  onDismiss?: () => void
  onClose?: () => void
}): Options {
  return {
    topBar: {
      leftButtons: [
        {
          id: 'dismissModal',
          component: {
            id: 'closeModalButton',
            name: NAVIGATION_SCREENS.GENERAL.CLOSE_MODAL,
            passProps,
          },
        },
      ],
    },
  }
}
