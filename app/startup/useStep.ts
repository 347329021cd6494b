import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useState} from 'react'

/** One step of the start: runs once, and tells how it ended. */
export function useStep<Result>(run: () => Promise<Result>) {
  const [step, setStep] = useState<{
    isLoading: boolean
    result?: Result
    error?: unknown
  }>({isLoading: true})

  const take = useEffectEvent(async () => {
    try {
      setStep({isLoading: false, result: await run()})
    } catch (error) {
      setStep({isLoading: false, error})
    }
  })
  useEffect(() => start(take()), [])
  return step
}
