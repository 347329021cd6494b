/*
 * Turns the library's requests for popups, alerts, modals and the deposit page into calls on the
 * navigator. Popups and alerts are logged as views and shown as overlays, while `openModalV2`
 * opens a new stack. `goToDeposits` wraps the caller's success callback so that an alert comes
 * first.
 */
import {ERROR_CODES} from '@dfs/constants/networking'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {keepNews} from '@dfs/modals/nagAlert/keepNews'
import {showNagAlert} from '@dfs/navigation/messages'
import {getModalId} from '@dfs/navigation/modalId'
import {openPage} from '@dfs/navigation/openers'
import {logMessageView} from '@dfs/navigation/screenViews'
import {start} from '@platform/async/start'
import {
  type ComponentLayout,
  Navigation,
  type Options,
} from '@platform/navigation'
import {session} from '@platform/session'
import type {
  DepositOptions,
  ModalOptions,
  NagAlertOptions,
  PopupOptions,
} from './hostTypes'

const {POPUP, NAG_ALERT} = NAVIGATION_SCREENS.GENERAL
const TOKEN_ERRORS: readonly unknown[] = Object.values(ERROR_CODES)

/**
 * The background is transparent so that the screen beneath stays visible. A popup passes true and
 * catches touches outside its content; an alert passes false and lets them through.
 */
const overlay = (interceptTouchOutside: boolean): Options => ({
  layout: {componentBackgroundColor: 'transparent'},
  overlay: {interceptTouchOutside},
})

/** How this app shows what the functions of the same names in `dfs/navigation` ask for. */
export const hostScreens = {
  showPopup(options: PopupOptions): void {
    // The title is preferred to the content, and a text object is logged by its key.
    logMessageView(POPUP, () => {
      const heading = options.title || options.content || ''
      return typeof heading === 'string' ? heading : heading.i18nKey
    })
    start(
      Navigation.showOverlay({
        name: POPUP,
        passProps: {...options},
        options: overlay(true),
      }),
    )
  },

  showNagAlert(alert: NagAlertOptions): void {
    // The player has been told of the sign-out, which is all that went wrong.
    if (!session.now() && TOKEN_ERRORS.includes(alert.errorCode)) return
    // Comes after the sign-out check, so a suppressed alert isn't kept either.
    keepNews(alert)
    // The id goes to the overlay itself, which lets the caller dismiss it later, and `options` go
    // to the navigator; the rest become props.
    const {nagAlertId, options, ...passProps} = alert
    logMessageView(NAG_ALERT, () => passProps.i18nKey, passProps.type)
    start(
      Navigation.showOverlay({
        id: nagAlertId,
        name: NAG_ALERT,
        passProps,
        options: {...overlay(false), ...options},
      }),
    )
  },

  /** In a modal stack of its own, without a top bar unless one is asked for. */
  openModalV2({screen, props, options}: ModalOptions): void {
    // The spread is shallow: a caller's `topBar` replaces the hidden one as a whole.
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
  },

  goToDeposits(options: DepositOptions = {}): void {
    const {customAmountOverride, onSuccess, onError} = options
    openPage(options, {
      name: NAVIGATION_SCREENS.WALLET.DEPOSIT_FUNDS,
      passProps: {
        customAmountOverride,
        onError,
        onSuccess(result) {
          // This is the imported function, not the method above. It runs before the caller's
          // `onSuccess`, and a failed balance update changes only the text, since the deposit
          // itself succeeded.
          showNagAlert({
            type: 'success',
            // The deposit's own screen closes now.
            disableModalDismiss: true,
            i18nKey: result.balanceUpdateFailure
              ? 'wallet.deposit.successButBalanceFailure'
              : 'wallet.deposit.success',
            additionalOptions: {depositAmount: result.amount},
          })
          onSuccess?.(result)
        },
      },
    })
  },
}
