import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {mayOpen} from '@platform/links/address'
import {
  type ComponentLayout,
  Navigation,
  type Options,
} from '@platform/navigation'
import {getModalId} from './modalId'

export type WebViewOptions = {
  source: string
  /** Links inside the page open outside the app. */
  isUrlExternal?: boolean
  playInlineVideo?: boolean
  showCloseIcon?: boolean
}

/** Shows a screen in a modal stack of its own, without a top bar unless one is asked for. */
export function openModalV2({screen, props, options}: ModalOptions): void {
  start(
    Navigation.showModal({
      stack: {
        id: getModalId(screen),
        children: [
          {
            id: screen,
            name: screen,
            passProps: {...props},
            options: {topBar: {visible: false}, ...options},
          } as ComponentLayout,
        ],
      },
    }),
  )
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

export function addCloseButton(passProps: {
  modalComponentId: string
  onDismiss?: () => void
  onClose?: () => void
}): Options {
  return {
    topBar: {
      leftButtons: [
        {
          id: 'dismissModal',
          component: {
            id: 'closeModalButton',
            name: NAVIGATION_SCREENS.GENERAL.CLOSE_MODAL,
            passProps,
          },
        },
      ],
    },
  }
}
