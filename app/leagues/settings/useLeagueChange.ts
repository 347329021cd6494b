import {useLatest} from '@platform/async/latest'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {lostError} from '@services/shared/offlineError'
import type {GolfServiceResult} from '@services/shared/results'

/**
 * Sends a change and keeps it once the server has taken it. Resolves to true when the
 * screen is done; the player is told of a refusal and of an answer that didn't come.
 */
export function useLeagueChange() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const latest = useLatest()
  return (
    send: () => Promise<GolfServiceResult>,
    keep: () => void,
    onLost?: (error: unknown) => void,
  ) =>
    latest(async () => {
      const {error} = await send().catch(async (failure: unknown) => {
        onLost?.(failure)
        return {error: await lostError()}
      })
      if (error) togglePopup(true, i18n.getErrorMessage(error))
      else keep()
      return !error
    })
}
