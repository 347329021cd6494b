import {useEffect, useState} from 'react'

const SETTLING_MS = 500
const NOTHING = Symbol('nothing')

/**
 * False for half a second after something has appeared: a press by then was meant for what
 * stood there before, so it must not pay, delete or send anything. Give what is shown, when
 * that may change.
 */
export function useHasSettled(shown: unknown = true): boolean {
  const [settled, setSettled] = useState<unknown>(NOTHING)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), SETTLING_MS)
    return () => {
      clearTimeout(timer)
      setSettled(NOTHING)
    }
  }, [shown])
  return settled === shown
}
