import {useEffect, useState} from 'react'
import {makeNewestRead, type ReadState} from './newestRead'

/** What a screen reads again and again; once it has gone, no answer counts. */
export function useNewestRead({isLoadingAtFirst = false} = {}) {
  const [state, setState] = useState<ReadState>({
    isLoading: isLoadingAtFirst,
    error: null,
  })
  const [{read, drop, leave}] = useState(() => makeNewestRead(setState))
  useEffect(() => leave, [leave])
  return {read, drop, ...state}
}
