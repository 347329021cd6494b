import {untilAnswered} from '@platform/async/untilAnswered'
import {session} from '@platform/session'

/**
 * For what a live event tells of. All phones ask at that moment, so the server may need a few
 * attempts. Resolves to undefined once the player has left or the signal ends it.
 */
export function untilRead<Answer>(
  read: () => Promise<Answer>,
  signal = new AbortController().signal,
): Promise<Answer | undefined> {
  const isSamePlayer = session.rememberPlayer()
  return untilAnswered(
    async () => (isSamePlayer() ? read() : undefined),
    signal,
  )
}
