import {showNagAlert} from '@dfs/navigation/messages'
import {getNagAlertMessage} from './messages'
import {PlayerLeftError} from './PlayerLeftError'

/** A failed request, in the words for its code or, without any, the default ones. */
export function tellError(error: unknown, defaultKey?: string): void {
  if (error instanceof PlayerLeftError) return
  showNagAlert(getNagAlertMessage({error, defaultKey}))
}
