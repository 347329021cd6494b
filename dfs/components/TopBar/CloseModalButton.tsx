/*
 * Draws a close icon that dismisses the modal with the given id. Two callbacks tell different
 * things: `onDismiss` is handed to `useOnDismissed` together with the id, while `onClose` runs
 * straight from the press.
 */
import {IconButton} from '@dfs/components/Buttons/IconButton'
import {useOnDismissed} from '@dfs/components/ModalHeader/useOnDismissed'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {CloseIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {View} from 'react-native'

/** Closes a modal from its top bar. */
export function CloseModalButton({
  modalComponentId,
  onDismiss,
  onClose,
}: {
  /**
   * Serves both the dismissal and the listening for it, so it has to be the id of the modal that
   * holds this bar.
   */
  modalComponentId: string
  /** The modal is gone, however it was closed. */
  onDismiss?: () => void
  /** The button closed it. */
  onClose?: () => void
}) {
  const i18nService = useI18nService()
  useOnDismissed(modalComponentId, onDismiss)
  return (
    <View style={themedStyles.container}>
      <IconButton
        accessibilityLabel={i18nService.t('labels.close')}
        hitSlop={wp(5)}
        // White would be lost on the white bar.
        icon={<CloseIcon width={wp(4.8)} color={COLORS.PRIMARY_TEXT} />}
        onPress={() => {
          // The dismissal is started but not awaited, so `onClose` runs at once, possibly while
          // the modal is still on screen. Work that needs it gone belongs in `onDismiss`.
          start(Navigation.dismissModal(modalComponentId))
          onClose?.()
        }}
      />
    </View>
  )
}

CloseModalButton.screenName = NAVIGATION_SCREENS.GENERAL.CLOSE_MODAL

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {container: {padding: wp(2.5)}},
})
