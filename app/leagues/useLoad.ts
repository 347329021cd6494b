import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'

/** Work that begins when a screen is first shown, and again when it is asked for. */
export function useLoad(work: () => Promise<unknown>) {
  const latest = useLatest()
  const [state, setState] = useState<'done' | 'failed' | 'loading'>('loading')

  const load = async () => {
    const end = await latest(() =>
      work().then(
        () => 'done' as const,
        () => 'failed' as const,
      ),
    )
    if (end) setState(end)
  }
  const begin = useEffectEvent(() => start(load))
  useEffect(() => begin(), [])

  const refetch = () => {
    setState('loading')
    start(load)
  }
  return {
    isLoading: state === 'loading',
    hasFailed: state === 'failed',
    refetch,
  }
}
