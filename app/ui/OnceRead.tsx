import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {FailedContent} from './FailedContent'
import {Spinner} from './Spinner'
import {type ReadState, together} from './together'

/**
 * Around what says that there is none, since that is known only once it has been read. Until
 * then a spinner stands in its place, or "Try again".
 */
export function OnceRead({
  of,
  children,
}: {
  /** All that may bring some; an empty list where the app knows without asking. */
  of: ReadState | readonly ReadState[]
  children: ReactNode
}) {
  const {isLoading, hasFailed, isReading, readNow} = together(...[of].flat())
  if (isLoading) return <Spinner style={styles.spinner} />
  if (!hasFailed) return children
  return <FailedContent isRetrying={isReading} onRetry={readNow} />
}

const styles = StyleSheet.create({spinner: {flexGrow: 1, minHeight: 160}})
