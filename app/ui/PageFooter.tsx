/*
 * Fills the strip below a paged list with a spinner, a retry button or nothing, depending on the
 * flags of the caller's read.
 */
import {space} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {Spinner} from '@app/ui/Spinner'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'

/** Under the last row of a list that comes by pages. */
export function PageFooter({
  isPaging,
  isReading,
  hasFailed,
  readNow,
}: {
  isPaging: boolean
  /**
   * Counts here only after a failure, when it turns the button into a spinner. A read without a
   * failure or paging leaves the strip empty.
   */
  isReading: boolean
  hasFailed: boolean
  readNow: () => unknown
}) {
  const i18n = useI18n()
  return (
    <View style={styles.strip}>
      {isPaging || (hasFailed && isReading) ? (
        <Spinner size="small" style={styles.spinner} />
      ) : (
        hasFailed && (
          <GolfButton
            kind="light"
            label={i18n.t('failedContent.retry')}
            onPress={readNow}
          />
        )
      )}
    </View>
  )
}

/**
 * The strip is at least as high as its spinner, 50, so rows do not shift when the spinner comes or
 * goes.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: space.line,
    minHeight: 50,
  },
  spinner: {height: 50},
})
