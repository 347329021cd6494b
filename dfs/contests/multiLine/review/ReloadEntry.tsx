/*
 * Tells that loading failed and offers a button to try again; the caller does the reading and says
 * through isLoading when it is under way.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {View} from 'react-native'
import {styles} from './styles'
import {usePanelSpace} from './usePanelSpace'

const TEXTS = 'pickSelection.multiLineReviewEntry'

/** In place of fees and payouts that couldn't be loaded. */
export function ReloadEntry({
  isLoading,
  onPress,
}: {
  /**
   * While true, the button is disabled and its text says so, which keeps a second press from
   * starting another read.
   */
  isLoading: boolean
  onPress: () => void
}) {
  // usePanelSpace is a hook called inside the markup, so no early return may be put above this
  // line.
  return (
    <View style={[styles.panel, {paddingBottom: usePanelSpace()}]}>
      <TextWrapper
        accessibilityRole="header"
        i18nKey={`${TEXTS}.errors.loadingErrorTitle`}
        style={styles.failureTitle}
      />
      <TextWrapper
        i18nKey={`${TEXTS}.errors.loadingErrorSubTitle`}
        style={styles.failureText}
      />
      <PrimaryButton
        text={{
          i18nKey: isLoading
            ? 'pickSelection.errors.paytableError.loading'
            : `${TEXTS}.buttons.reload`,
        }}
        disabled={isLoading}
        style={styles.button}
        onPress={onPress}
      />
    </View>
  )
}
