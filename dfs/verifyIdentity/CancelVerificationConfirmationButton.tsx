/*
 * Shows a close button and sends both its press and an attempted dismissal of the modal to the
 * same confirmation. The modal is dismissed from the callback given to that confirmation, not by
 * the press itself.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {CloseIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useLaunchCancelVerificationConfirmation} from '@dfs/useCases/verification/useLaunchCancelVerificationConfirmation'
import {keyboard} from '@platform/keyboard'
import {Navigation} from '@platform/navigation'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'

/** The only way out of a check of who the player is. */
export function CancelVerificationConfirmationButton({
  modalId,
}: {
  modalId: string
}) {
  const i18nService = useI18nService()
  const {launchCancelVerificationConfirmation} =
    useLaunchCancelVerificationConfirmation({
      dismissModal: () => Navigation.dismissModal(modalId),
    })
  const ask = () => {
    keyboard.dismiss()
    launchCancelVerificationConfirmation()
  }
  // `ask` is new on every render. The effect event always calls the latest one, so the
  // subscription below needn't be renewed each time.
  const askOnBack = useEffectEvent(ask)
  useEffect(
    () =>
      Navigation.events().onModalDismissalAttempted(({componentId}) => {
        // The event can concern another modal, which must not bring up this one's question.
        if (componentId === modalId) askOnBack()
      }),
    [modalId],
  )
  return (
    <PressableOpacity
      accessibilityLabel={i18nService.t(
        'onboarding.identityVerification.cancelVerificationTitle',
      )}
      style={styles.button}
      onPress={ask}
    >
      <CloseIcon width={scaledWidth(18)} color={COLORS.PRIMARY_TEXT} />
    </PressableOpacity>
  )
}

CancelVerificationConfirmationButton.screenName =
  NAVIGATION_SCREENS.VERIFY_IDENTITY.CANCEL_VERIFICATION_CONFIRMATION_BUTTON

/**
 * The press area is larger than the icon, and its 44 by 44 stays fixed while the icon's width goes
 * through `scaledWidth`.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
})
