/*
 * Shows that the thresholds could not be loaded and offers to try again.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {View} from 'react-native'
import {styles} from './styles'

const TEXTS = 'squad.thresholdError'

export function ThresholdLoadingError({
  isLoading,
  tryAgain,
}: {
  isLoading: boolean
  tryAgain: () => unknown
}) {
  // While a new attempt runs, the button is disabled and reads as loading, so a second request
  // can't be started from it.
  return (
    <View style={styles.failure}>
      <TextWrapper i18nKey={`${TEXTS}.message`} style={styles.failureText} />
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.${isLoading ? 'loading' : 'tryAgain'}`}}
        disabled={isLoading}
        style={styles.button}
        onPress={tryAgain}
      />
    </View>
  )
}
