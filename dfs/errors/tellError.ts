import {showNagAlert} from '@dfs/navigation/messages'
import {getNagAlertMessage} from './messages'

/** A failed request, in the words for its code. */
export function tellError(error: unknown): void {
  showNagAlert(getNagAlertMessage({error}))
}
