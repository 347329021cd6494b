/*
 * Puts the two refusals of a schedule into popups. The texts about minimums come ready from the
 * validation hook, so they name the same numbers that the check uses.
 */
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useTournamentValidation} from './useTournamentValidation'

/** What the player is told about a schedule that can't be. */
export function useSchedulePopups() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {minimumRegularRequiredText, minimumPlayoffRequiredText} =
    useTournamentValidation()
  // Both popups differ only in their body.
  const tell = (body: string) =>
    togglePopup(true, {
      body,
      okButtonLabel: i18n.t('createLeague.complete.noShare.okLabel'),
    })
  return {
    // Tells both minimums at once, whichever was missed.
    tellTooFew: () =>
      tell(minimumRegularRequiredText + minimumPlayoffRequiredText),
    tellRequired: () => tell(i18n.t('createLeague.tournaments.requiredPopup')),
  }
}
