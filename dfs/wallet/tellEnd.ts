import {showNagAlert} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'

/** Tells what became of an earlier entry or payment. Only news of the same one replaces it. */
export function tellEnd({id}: {id: string}, alert: NagAlertOptions): void {
  const nagAlertId = `@nagAlerts/${id}`
  start(Navigation.dismissOverlay(nagAlertId))
  showNagAlert({
    ...alert,
    nagAlertId,
    isLasting: true,
    disableModalDismiss: true,
    // Whoever opens a review closes all others.
    options: {overlay: {stays: true}},
  })
}
