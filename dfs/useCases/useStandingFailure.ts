import {useState} from 'react'
import type {ReadState} from './newestRead'

/** Whether something couldn't be read. It stands until an answer comes, not only until the next try. */
export function useStandingFailure({isLoading, error}: ReadState): boolean {
  const [hadFailed, setHadFailed] = useState(false)
  if (!isLoading && hadFailed !== !!error) setHadFailed(!!error)
  return isLoading ? hadFailed : !!error
}
