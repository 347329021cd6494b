/*
 * Turns an invite into the title, subject, link and message for the share sheet; a missing name,
 * code or link becomes an empty string.
 */
import type {Translator} from '@app/domain/Translator'
import {isAndroid} from '@platform/device/os'
import type {ShareContent} from '@platform/share'
import type {GroupInvite} from '@services/shared/records'

export type Invitation = {
  groupName?: string
  invite: Pick<GroupInvite, 'code' | 'branchLink'>
}

/** Android shares the message only; elsewhere the link goes beside it. */
export function invitationOf(
  {groupName = '', invite: {code = '', branchLink = ''}}: Invitation,
  i18n: Translator,
): ShareContent {
  const title = i18n.t('createLeague.complete.share.title')
  // The message has the link in it on Android alone; elsewhere it would appear twice, here and as
  // the url.
  const values = {
    league: groupName,
    code,
    shareLink: isAndroid ? branchLink : '',
  }
  return {
    url: branchLink,
    title,
    subject: title,
    message: i18n.t('createLeague.complete.share.message', values),
  }
}
