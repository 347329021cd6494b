import {lateCode} from '@platform/onDemand/lateCode'
import {useEffect} from 'react'

const PAUSE_MS = 10_000

/** In the place of a part that nobody can ask for another try: it tries again by itself. */
export function TryLater({onRetry}: {onRetry: () => void}): null {
  useEffect(() => {
    const timer = setTimeout(onRetry, PAUSE_MS)
    const stopListening = lateCode.add(onRetry)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [onRetry])
  return null
}
