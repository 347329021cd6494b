import {start} from '@platform/async/start'
import {session} from '@platform/session'
import {useEffect} from 'react'

/** Whoever is sent here is signed out. */
export function EmptyLogout(): null {
  useEffect(() => start(session.end), [])
  return null
}
