import {handleNetworkError} from '@dfs/errors/failures'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import type {TextOptions} from '@platform/texts'

/** Shows a failure of an administrator's work. */
export function tellFailure(failure: unknown): void {
  const {error} = handleNetworkError(failure)
  LibrarySetup.getInstance().showNagAlert(getNagAlertMessage({error}))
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
  LibrarySetup.getInstance().showNagAlert(
    getNagAlertMessage({
      i18nKey: successKey,
      type: 'success',
      additionalOptions,
    }),
  )
  return true
}
