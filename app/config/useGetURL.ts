import type {ConfigUrl} from '@services/shared/RemoteConfig'
import {useEffect, useState} from 'react'
import {useConfig} from './useConfig'

/** A configured address: empty on the first draw, and while there is none. */
export function useGetURL(type: ConfigUrl): {url: string} {
  const configured = useConfig()?.defaults?.urls?.[type] ?? ''
  const [url, setUrl] = useState('')
  useEffect(() => setUrl(configured), [configured])
  return {url}
}
