import {useSyncExternalStore} from 'react'
import {session} from '.'

/** Who is signed in, or nothing. */
export const useSession = () =>
  useSyncExternalStore(session.onChange, session.now, session.now)
