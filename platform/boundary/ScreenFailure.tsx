/*
 * Fills the place of a failed screen with a message, a button for another try and, given
 * `onLeave`, a way back. The button goes through `useRetry`, which also calls `onRetry` without a
 * press when the network returns or late code comes.
 */
import {Notice} from '@platform/notice/Notice'
import {ActivityIndicator, Text} from '@platform/primitives'
import {StyleSheet} from 'react-native'
import {Choice} from './Choice'
import {useRetry} from './useRetry'

/**
 * Choice.tsx holds the same value; change both together.
 */
const BLUE = '#1B4966'

/** Its words stand here, since the texts may be what failed. */
export function ScreenFailure({
  isRetrying = false,
  onRetry,
  onLeave,
}: {
  /**
   * Swaps the button for a spinner, which stops presses but not the retries that `useRetry` makes
   * by itself.
   */
  isRetrying?: boolean
  onRetry: () => void
  onLeave?: () => void
}) {
  const retry = useRetry(onRetry)
  return (
    <Notice style={styles.page}>
      <Text style={styles.title}>Something went wrong</Text>
      <Text style={styles.text}>This page can’t be shown right now.</Text>
      {isRetrying ? (
        <ActivityIndicator color={BLUE} style={styles.waiting} />
      ) : (
        <Choice label="Try again" onPress={retry} />
      )}
      {onLeave && <Choice label="Go back" onPress={onLeave} />}
    </Notice>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 16,
    backgroundColor: 'white',
  },
  title: {fontSize: 20, fontWeight: '700', color: BLUE},
  text: {fontSize: 16, textAlign: 'center', color: BLUE},
  waiting: {minHeight: 44},
})
