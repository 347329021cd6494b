/*
 * Builds the support e-mail and hands it to the outside opener without waiting for it. The user is
 * read from the store at the moment of the press, so no hook is needed.
 */
import type {Translator} from '@app/domain/Translator'
import {store} from '@app/store'
import {selectUser} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {supportMail} from '../supportMail'
import {openOutside} from './openOutside'

/** Opens an e-mail whose subject names the player. */
export function writeToSupport(i18n: Translator): void {
  const {profile} = selectUser(store.getState())
  const subject = i18n.t('profile.subjectLine', {username: profile?.username})
  const context = {method: 'SupportProfileButton.onPress()'}
  start(openOutside(supportMail({subject}), context))
}
