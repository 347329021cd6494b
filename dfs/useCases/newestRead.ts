import {handleNetworkError} from '@dfs/errors/failures'
import {GivenUpError} from '@dfs/errors/GivenUpError'
import {makeLatest} from '@platform/async/latest'

export type ReadState = {isLoading: boolean; error: Error | null}

export const IDLE: ReadState = {isLoading: false, error: null}

/**
 * What is read again and again. Only the newest read counts: one that was overtaken
 * or given up writes nothing and is no failure.
 */
export function makeNewestRead(tell: (state: ReadState) => void) {
  const latest = makeLatest()

  async function read<Answer>(
    ask: (controller: AbortController) => Promise<Answer>,
    take: (answer: Answer) => void,
    /** Lets the caller give this read up. */
    given?: AbortController,
  ): Promise<{error: Error | null}> {
    tell({isLoading: true, error: null})
    try {
      const answered = await latest(async signal => {
        const controller = new AbortController()
        const giveUp = () => controller.abort()
        signal.addEventListener('abort', giveUp)
        given?.signal.addEventListener('abort', giveUp)
        return {answer: await ask(controller)}
      })
      if (!answered) return {error: null}
      take(answered.answer)
    } catch (failure) {
      if (!(failure instanceof GivenUpError)) {
        const told = handleNetworkError(failure)
        tell({isLoading: false, error: told.error})
        return told
      }
    }
    tell(IDLE)
    return {error: null}
  }

  return {
    read,
    /** Nobody waits for the answer any more, nor for the end of the work. */
    leave: latest.drop,
    drop(): void {
      latest.drop()
      tell(IDLE)
    },
  }
}
