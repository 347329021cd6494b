import {useEffect, useRef} from 'react'

/** Aborted once the screen has gone: what its player began there may not go on alone. */
export function useStay() {
  const stay = useRef(new AbortController())
  useEffect(() => {
    stay.current = new AbortController()
    return () => stay.current.abort()
  }, [])
  return stay
}
