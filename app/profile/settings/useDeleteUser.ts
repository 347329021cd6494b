/*
 * Asks the player twice and then opens an e-mail with subject and body filled in; nothing here
 * closes the account itself. The steps run from initiateDeleteFlow to a first popup, a pause, the
 * second popup in warn, and write.
 */
import {res} from '@app/constants/res'
import {store} from '@app/store'
import {selectUser} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {links} from '@platform/links'
import {session} from '@platform/session'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {supportMail} from '../supportMail'

const {accountDeletionModalView, accountDeletionModalDismiss} =
  res.customAppEvents

const PAUSE_MS = 1000
const FLOW = 'profile.deleteUserFlow'

/** Leads to an e-mail that asks the support to close the account. */
export function useDeleteUser() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()

  function write(): void {
    // Read when the e-mail is written, so the time spent in the popups can't leave an old name in
    // the subject.
    const {profile} = selectUser(store.getState())
    // An empty display name falls through to the username as well.
    const name = profile?.displayName || profile?.username
    const address = supportMail({
      subject: `${i18n.t(`${FLOW}.emailSubject`)} - ${name}`,
      body: i18n.t(`${FLOW}.emailBody`),
    })
    start(links.openURL(address).catch(() => {}))
  }

  const warn = () =>
    togglePopup(true, {
      title: i18n.t(`${FLOW}.walletConfirmModal.title`),
      okButtonLabel: i18n.t(`${FLOW}.walletConfirmModal.confirm`),
      okPressed: write,
      altOkButtonLabel: i18n.t(`${FLOW}.walletConfirmModal.cancel`),
    })

  function initiateDeleteFlow(): void {
    eventLogger.event(accountDeletionModalView)
    // Taken before the first popup and asked after the pause: if the player has changed by then,
    // the second popup stays away.
    const isSamePlayer = session.rememberPlayer()
    togglePopup(true, {
      title: i18n.t(`${FLOW}.deleteConfirmModal.title`),
      okButtonLabel: i18n.t(`${FLOW}.deleteConfirmModal.confirm`),
      // The popup that closes would take the next one with it.
      okPressed: () => setTimeout(() => isSamePlayer() && warn(), PAUSE_MS),
      altOkButtonLabel: i18n.t(`${FLOW}.deleteConfirmModal.cancel`),
      // Logs a refusal of the first popup; cancelling the second one logs nothing.
      altOkPressed: () => eventLogger.event(accountDeletionModalDismiss),
    })
  }

  return {initiateDeleteFlow}
}
