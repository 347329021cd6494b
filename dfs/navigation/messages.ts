import {ERROR_CODES} from '@dfs/constants/networking'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {NagAlertOptions, PopupOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {Navigation, type Options} from '@platform/navigation'
import {session} from '@platform/session'
import {logMessageView} from './screenViews'

const {POPUP, NAG_ALERT} = NAVIGATION_SCREENS.GENERAL

const overlay = (interceptTouchOutside: boolean): Options => ({
  layout: {componentBackgroundColor: 'transparent'},
  overlay: {interceptTouchOutside},
})

/** A question or a message that wants an answer before anything else. */
export function showPopup(options: PopupOptions): void {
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
}

const TOKEN_ERRORS: readonly unknown[] = Object.values(ERROR_CODES)

/** A banner; the screen under it stays usable. */
export function showNagAlert(alert: NagAlertOptions): void {
  // The player has been told of the sign-out, which is all that went wrong.
  if (!session.now() && TOKEN_ERRORS.includes(alert.errorCode)) return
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
}
