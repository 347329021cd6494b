import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {mayOpen} from '@platform/links/address'
import {Navigation} from '@platform/navigation'

export type WebViewOptions = {
  source: string
  /** Links inside the page open outside the app. */
  isUrlExternal?: boolean
  playInlineVideo?: boolean
  showCloseIcon?: boolean
}

/** Shows a screen over everything else, as the host does it. */
export function openModalV2(modal: ModalOptions): void {
  LibrarySetup.getInstance().openModalV2(modal)
}

/** Pushes and the configuration name pages too, so only web addresses are shown. */
export function openWebView(props: WebViewOptions): void {
  if (!mayOpen(props.source, 'inApp')) return
  openModalV2({screen: NAVIGATION_SCREENS.GENERAL.WEBVIEW, props})
}

/** Everything over the root goes: first the modals, then the overlays. */
export async function dismissAll(): Promise<void> {
  await Navigation.dismissAllModals()
  await Navigation.dismissAllOverlays()
}
