import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

type Step<Result> = {isLoading: boolean; result?: Result; error?: unknown}

/**
 * One step of the start, which tells how it ended. It runs once, and once more with
 * each further attempt that finds it unanswered; the first answer ends it.
 */
export function useStep<Result>(
  run: (isOver: () => boolean) => Promise<Result>,
  attempt = 0,
): Step<Result> {
  const [step, setStep] = useState<Step<Result>>({isLoading: true})
  const isOver = useRef(false)

  const take = useEffectEvent(async () => {
    const end = (how: Omit<Step<Result>, 'isLoading'>) => {
      if (isOver.current) return
      isOver.current = true
      setStep({isLoading: false, ...how})
    }
    try {
      end({result: await run(() => isOver.current)})
    } catch (error) {
      end({error})
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the attempt asks
  useEffect(() => {
    if (!isOver.current) start(take())
  }, [attempt])
  return step
}
