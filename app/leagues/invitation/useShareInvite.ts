import {share} from '@platform/share'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {type Invitation, invitationOf} from './invitationOf'

/** Passes an invite on, or tells that it has no link yet. False when no sheet opened. */
export function useShareInvite() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  return async (invitation: Invitation): Promise<boolean> => {
    if (invitation.invite.branchLink) {
      return share(invitationOf(invitation, i18n)).then(
        () => true,
        () => false,
      )
    }
    togglePopup(true, {
      title: i18n.t('createLeague.complete.noShare.title'),
      body: i18n.t('createLeague.complete.noShare.body'),
      okButtonLabel: i18n.t('createLeague.complete.noShare.okLabel'),
    })
    return true
  }
}
