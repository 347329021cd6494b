import {Boundary} from '@platform/boundary'
import type {ReactNode} from 'react'
import {TryLater} from './onDemand'

/** Around what works without drawing: it takes no screen down, and tries again by itself. */
export const Unseen = ({children}: {children: ReactNode}) => (
  <Boundary fallback={retry => <TryLater onRetry={retry} />}>
    {children}
  </Boundary>
)
