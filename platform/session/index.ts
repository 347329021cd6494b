/*
 * Builds the shared session over the encrypted store and makes it compare itself with the device
 * when another window may have changed it.
 */
import {appState} from '@platform/appState'
import {secureStore} from '@platform/secureStore'
import {onStoredElsewhere} from '@platform/secureStore/elsewhere'
import {windows} from '@platform/windows'
import {createSession, RECORD} from './createSession'

export type {SessionChange} from './createSession'
export {SESSIONS, type SendRenewal, type Session, sessionIn} from './exchange'

export const session = createSession({place: secureStore, windows})

// Until the session has been read, `look` changes nothing.
onStoredElsewhere(RECORD, session.look)
// A window that slept may have missed what the others did.
appState.onChange(phase => {
  if (phase === 'active') session.look()
})
