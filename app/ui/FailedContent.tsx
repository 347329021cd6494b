/*
 * Shows a centred message with a retry button, and hands the same `onRetry` to the button and to
 * the network hook. It keeps no state: the caller reports through `isRetrying` that an attempt is
 * under way, and the button is then busy and takes no press.
 */
import {space, text} from '@app/theme/look'
import {useNetworkReturn} from '@platform/network/useNetworkReturn'
import {Notice} from '@platform/notice/Notice'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'
import {GolfButton} from './GolfButton'
import {PeltoText} from './PeltoText'

/** In the place of what could not be loaded. It is tried again once the device is online. */
export function FailedContent({
  message,
  isRetrying,
  onRetry,
}: {
  /**
   * Only undefined or null falls back to the translated text; an empty string is shown as it is.
   */
  message?: string
  isRetrying?: boolean
  onRetry: () => void
}) {
  const i18n = useI18n()
  useNetworkReturn(onRetry)
  return (
    <Notice style={styles.column}>
      <PeltoText style={[text.body, styles.message]}>
        {message ?? i18n.t('failedContent.message')}
      </PeltoText>
      <GolfButton
        kind="light"
        label={i18n.t('failedContent.retry')}
        isBusy={isRetrying}
        onPress={onRetry}
      />
    </Notice>
  )
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    flexGrow: 1,
    gap: space.gap,
    justifyContent: 'center',
    padding: space.edge,
  },
  message: {textAlign: 'center'},
})
