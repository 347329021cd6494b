import {useSignOut} from '@app/session/useSignOut'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent} from 'react'

/** Whoever is sent here is signed out. */
export function EmptyLogout(): null {
  const {signOut} = useSignOut()
  const leave = useEffectEvent(() => start(signOut))
  useEffect(() => leave(), [])
  return null
}
