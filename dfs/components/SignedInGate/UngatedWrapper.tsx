import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import type {ReactNode} from 'react'

/** Shows its content to a signed-in player only. */
export function UngatedWrapper({
  children,
  fallback,
}: {
  children?: ReactNode
  /** For everybody else. */
  fallback?: ReactNode
}) {
  return <>{useIsSignedIn() ? children : fallback}</>
}
