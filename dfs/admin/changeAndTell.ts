import {handleNetworkError} from '@dfs/errors/failures'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import type {TextOptions} from '@platform/texts'

/** Shows a failure of an administrator's work. */
export function tellFailure(failure: unknown): void {
  tellError(handleNetworkError(failure).error)
}

/**
 * Makes an administrator's change and tells how it ended. Resolves to whether it was
 * made.
 */
export async function changeAndTell(
  change: () => Promise<unknown>,
  successKey: string,
  additionalOptions?: TextOptions,
): Promise<boolean> {
  try {
    await change()
  } catch (failure) {
    tellFailure(failure)
    return false
  }
  showNagAlert({type: 'success', i18nKey: successKey, additionalOptions})
  return true
}
