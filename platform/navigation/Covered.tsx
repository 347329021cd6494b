import {
  createContext,
  type ReactNode,
  Suspense,
  use,
  useContext,
  useEffect,
  useState,
} from 'react'

/** Time for the cover to slide over it, and for a hidden tab to be built. */
const SETTLED = 1000

/**
 * React leaves a tree alone that waits by `use`. One that throws its promise it tries again
 * at once, and where several such trees rest, it never stops.
 */
function Resting({
  until,
  children,
}: {
  until: Promise<void> | undefined
  children: ReactNode
}) {
  if (until) use(until)
  return children
}

const CoveredContext = createContext(false)

/** Known at once: what is covered isn't drawn again to give back what it holds. */
export const useIsInCovered = () => useContext(CoveredContext)

/**
 * While it is covered, what stands inside keeps its state and goes on listening but isn't drawn
 * again. So nothing belongs here that has to act upon its own drawing, as a loader does.
 */
export function Covered({
  isCovered,
  children,
}: {
  isCovered: boolean
  children: ReactNode
}) {
  const isInCovered = useIsInCovered()
  const [isSettled, setIsSettled] = useState(false)
  // It never comes: being uncovered ends the rest. Its own, so that it goes with the screen.
  const [never] = useState(() => new Promise<void>(() => {}))
  if (isSettled && !isCovered) setIsSettled(false)
  useEffect(() => {
    if (!isCovered) return
    const timer = setTimeout(setIsSettled, SETTLED, true)
    return () => clearTimeout(timer)
  }, [isCovered])
  return (
    <Suspense fallback={null}>
      <Resting until={isSettled && isCovered ? never : undefined}>
        <CoveredContext value={isCovered || isInCovered}>
          {children}
        </CoveredContext>
      </Resting>
    </Suspense>
  )
}
