import {keep, recall} from '@platform/visit'
import {useEffect, useState} from 'react'

/** State of a screen that a reload of the page brings back with it. */
export function useKept<T>(name: string, initial: T) {
  const [value, setValue] = useState(
    () => (recall(name) as T | undefined) ?? initial,
  )
  useEffect(() => keep(name, () => value), [name, value])
  return [value, setValue] as const
}
