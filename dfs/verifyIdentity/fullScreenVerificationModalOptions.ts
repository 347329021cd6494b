import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getModalId} from '@dfs/navigation/modalId'
import type {Options} from '@platform/navigation'

const {ONBOARDING, VERIFY_IDENTITY} = NAVIGATION_SCREENS

/**
 * For the screens that check who a player is: they fill the screen, and only
 * their own cancel button leaves them.
 */
export function fullScreenVerificationModalOptions(screen: string) {
  const id = 'cancelVerificationButton'
  return {
    hardwareBackButton: {dismissModalOnPress: false},
    modalPresentationStyle: 'fullScreen',
    topBar: {
      visible: true,
      title: {
        component: {
          name: ONBOARDING.TOP_BAR_TEXT,
          alignment: 'center',
          passProps: {
            text: 'onboarding.identityVerification.topBarText',
          },
        },
        alignment: 'center',
      },
      leftButtons: [
        {
          id,
          component: {
            id,
            name: VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON,
            passProps: {modalId: getModalId(screen)},
          },
        },
      ],
    },
  } satisfies Options
}
