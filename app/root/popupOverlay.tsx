import {PeltoPopup} from '@app/ui/PeltoPopup'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {session} from '@platform/session'
import {
  createPopup,
  type Popup,
  PopupProvider,
  usePopupState,
} from '@services/popup/PopupProvider'
import {type ReactNode, useEffect, useState} from 'react'

const POPUP = 'PeltoPopup'

declare module '@platform/navigation/types' {
  interface Screens {
    [POPUP]: undefined
  }
}

/** The golf app's popup. */
export const popup = createPopup()

function popupOfPlayer(): Popup {
  const isSamePlayer = session.rememberPlayer()
  return {
    ...popup,
    togglePopup: (...given) => isSamePlayer() && popup.togglePopup(...given),
  }
}

/** For a player's screens: what they still have to say later is nothing for the next one. */
export function PlayersPopup({children}: {children: ReactNode}) {
  const [own] = useState(popupOfPlayer)
  return <PopupProvider popup={own}>{children}</PopupProvider>
}

Navigation.registerComponent(POPUP, () => PeltoPopup)

/**
 * Shows the popup over everything, the fantasy section included: a modal of the golf screens
 * would stay behind the section and block those after it.
 */
export function PopupOverlay(): null {
  const {visible, content} = usePopupState()
  // By its content too: whoever closes all overlays leaves the state as it was.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!visible) return
    const options = {overlay: {interceptTouchOutside: true}}
    start(Navigation.showOverlay({id: POPUP, name: POPUP, options}))
    return () => start(Navigation.dismissOverlay(POPUP))
  }, [visible, content])
  return null
}
