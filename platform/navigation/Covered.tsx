import {type ReactNode, useEffect, useState} from 'react'
import {Freeze} from 'react-freeze'

/** Time for the cover to slide over it, and for a hidden tab to be built. */
const SETTLED = 1000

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
  const [isFrozen, setIsFrozen] = useState(false)
  if (isFrozen && !isCovered) setIsFrozen(false)
  useEffect(() => {
    if (!isCovered) return
    const timer = setTimeout(setIsFrozen, SETTLED, true)
    return () => clearTimeout(timer)
  }, [isCovered])
  return <Freeze freeze={isFrozen && isCovered}>{children}</Freeze>
}
