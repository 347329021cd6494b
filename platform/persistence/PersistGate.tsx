import {type ReactNode, useSyncExternalStore} from 'react'
import type {Persistor} from './persist'

type Props = {persistor: Persistor; children: ReactNode}

/** Draws nothing until the saved state is back. */
export function PersistGate({persistor, children}: Props) {
  const {subscribe, isBootstrapped} = persistor
  const isOpen = useSyncExternalStore(subscribe, isBootstrapped, isBootstrapped)
  return isOpen ? children : null
}
