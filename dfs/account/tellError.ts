import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'

/** A failed request, in the words for its code. */
export function tellError(error: unknown): void {
  showNagAlert(getNagAlertMessage({error}))
}
