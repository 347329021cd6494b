import {keep, recall} from '@platform/visit'
import {useEffect, useState} from 'react'

const always = () => true

/** State of a screen that a reload of the page brings back with it, unless it may not. */
export function useKept<T>(
  name: string,
  initial: T,
  mayReturn: (value: T) => boolean = always,
) {
  const [value, setValue] = useState(
    () => (recall(name) as T | undefined) ?? initial,
  )
  const kept = mayReturn(value) ? value : undefined
  useEffect(() => keep(name, () => kept), [name, kept])
  return [value, setValue] as const
}
