import {useRef} from 'react'

/** Lists report their end at each change near it; a page is asked for once only. */
export function useEndReached(
  {
    onEndReached,
    isRefreshing,
  }: {onEndReached?: () => void; isRefreshing?: boolean},
  length: number,
): (() => void) | undefined {
  const reportedLength = useRef(0)
  const formerLength = useRef(length)
  // A list that has become shorter has started over.
  if (isRefreshing || length < formerLength.current) reportedLength.current = 0
  formerLength.current = length
  if (!onEndReached) return undefined
  return () => {
    if (length === 0 || length === reportedLength.current) return
    reportedLength.current = length
    onEndReached()
  }
}
