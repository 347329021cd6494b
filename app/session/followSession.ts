import {openedLink} from '@app/links/openedLink'
import {popup} from '@app/root/popupOverlay'
import {resetAllStateAction, store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {returnToGolf, showGolf} from '@dfs/navigation/golfRoot'
import {links} from '@platform/links'
import {readsClient} from '@platform/reads/client'
import {type SessionChange, session} from '@platform/session'
import {tellVendors} from '@platform/session/vendors'
import {managers} from '@services/registry/managers'
import {earlierSession} from './earlierSession'

/**
 * Nothing that was the player's is left, neither in the stores nor on display. What a link has
 * brought waits for the next log-in unless they have logged out themself.
 */
function forgetPlayer(isLost: boolean): void {
  const {invite} = store.getState()
  popup.togglePopup(false)
  // Before the screens for signed-out players come, which listen too.
  links.stopListening()
  returnToGolf()
  store.dispatch(resetAllStateAction())
  if (isLost) store.dispatch(setInvite(invite))
  openedLink.playerLeaves(isLost)
  // The configuration lies there too, but nothing reads it anew.
  readsClient.removeQueries({predicate: ({options}) => !!options.queryFn})
}

function follow({now, before, why}: SessionChange): void {
  if (now?.userId === before?.userId || why === 'read') return
  const analyticsManager = managers.get('analyticsManager')
  if (before) {
    forgetPlayer(why === 'lost')
    analyticsManager.endSession()
  }
  analyticsManager.setHeartbeat({userId: now?.userId ?? null})
  // The screens of the golf app can't change hands.
  if (before && now) showGolf()
  if (why !== 'lost') return
  const i18n = managers.get('i18nManager')
  popup.togglePopup(true, {
    title: i18n.t('notices.signedOut.title'),
    body: i18n.t('notices.signedOut.body'),
    okButtonLabel: i18n.t('words.ok'),
  })
}

/** The golf side and all vendors do as the session does. The fantasy store follows by itself. */
export function followSession(): void {
  session.takeOverFrom(earlierSession)
  session.onChange(follow)
  session.onChange(tellVendors)
}
