/*
 * Opens a popup with two buttons before the player leaves the check. The secondary one dismisses
 * the modal; the primary one brings no handler, so nothing from here runs when it is pressed.
 */
import {showPopup} from '@dfs/navigation/messages'
import {useCallback} from 'react'

const TEXTS = 'onboarding.identityVerification'

/** Asks the player whether to leave the check of who they are. */
export function useLaunchCancelVerificationConfirmation({
  dismissModal,
}: {
  dismissModal: () => unknown
}) {
  const launchCancelVerificationConfirmation = useCallback(() => {
    showPopup({
      title: {i18nKey: `${TEXTS}.cancelVerificationTitle`},
      content: {i18nKey: `${TEXTS}.cancelVerificationDirections`},
      buttons: [
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.confirmCancellationButtonText`},
          // Wrapped, so that nothing the button may pass on reaches dismissModal.
          onPress: () => dismissModal(),
        },
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.returnToVerificationButtonText`},
        },
      ],
    })
  }, [dismissModal])
  return {launchCancelVerificationConfirmation}
}
