// No screen uses it.

import {sendEntry} from '@dfs/entries/sendEntry'
import {useState} from 'react'

/** Places a paid entry and waits until the server has accepted it. */
export function useSubmitEntry() {
  const [isLoading, setIsLoading] = useState(false)
  const submitEntry: typeof sendEntry = async entry => {
    setIsLoading(true)
    return sendEntry(entry).finally(() => setIsLoading(false))
  }
  return {submitEntry, isLoading}
}
