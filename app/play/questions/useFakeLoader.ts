import {useEffect, useState} from 'react'

/** On for so many milliseconds: a screen comes in before a long list is drawn. */
export function useFakeLoader(milliseconds = 100): boolean {
  const [isLoading, setIsLoading] = useState(true)
  useEffect(() => {
    const timer = setTimeout(setIsLoading, milliseconds, false)
    return () => clearTimeout(timer)
  }, [milliseconds])
  return isLoading
}
