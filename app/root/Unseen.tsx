import {Boundary} from '@platform/boundary'
import {TryLater} from '@platform/boundary/TryLater'
import type {ReactNode} from 'react'

/** Around what works without drawing: it takes no screen down, and tries again by itself. */
export const Unseen = ({children}: {children: ReactNode}) => (
  <Boundary fallback={retry => <TryLater onRetry={retry} />}>
    {children}
  </Boundary>
)
