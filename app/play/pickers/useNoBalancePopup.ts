/*
 * Reads the translations and the popup control at render and returns a function for later, which
 * opens a popup with translated title, body and button.
 */
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'

/** Tells whoever has too little left to wager. */
export function useNoBalancePopup(): () => void {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  return () =>
    togglePopup(true, {
      title: i18n.t('pickSelection.noBalance.title'),
      body: i18n.t('pickSelection.noBalance.body'),
      okButtonLabel: i18n.t('pickSelection.ok'),
    })
}
