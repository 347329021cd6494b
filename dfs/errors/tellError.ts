import {showNagAlert} from '@dfs/navigation/messages'
import {getNagAlertMessage} from './messages'

/** A failed request, in the words for its code or, without any, the default ones. */
export function tellError(error: unknown, defaultKey?: string): void {
  showNagAlert(getNagAlertMessage({error, defaultKey}))
}
