import {useCallback, useEffect, useRef} from 'react'

/** Tells whether the screen has gone: what its player began there may not go on alone. */
export function useHasLeft(): () => boolean {
  const isThere = useRef(true)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return useCallback(() => !isThere.current, [])
}
