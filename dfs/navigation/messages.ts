import type {NagAlertOptions, PopupOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'

// The host shows them; in this app it is `hostScreens` of the set-up.

/** A question or a message that wants an answer before anything else. */
export function showPopup(popup: PopupOptions): void {
  LibrarySetup.getInstance().showPopup(popup)
}

/** A banner; the screen under it stays usable. */
export function showNagAlert(alert: NagAlertOptions): void {
  LibrarySetup.getInstance().showNagAlert(alert)
}
