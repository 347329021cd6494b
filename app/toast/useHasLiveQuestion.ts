import {useOwnEntriesRead} from '@app/loading/useOwnEntriesRead'
import {useRedux} from '@app/store'
import {selectLiveQuestion} from '@app/store/selectors'
import {clock} from '@platform/clock'
import {useEffect, useReducer, useState} from 'react'

const TIMERS_MAY_BE_EARLY_MS = 20

/** Whether there is a live question that the player can still answer. */
export function useHasLiveQuestion(): boolean {
  // A new function on each draw: a question locks without a change of the store.
  const question = useRedux(state => selectLiveQuestion(state))
  // Meanwhile one that is answered looks open; after a failure it may well be.
  const {isLoading} = useOwnEntriesRead()
  // Another try after that takes nothing back: the player would be alerted once more.
  const [isOpen, setIsOpen] = useState(false)
  if (isOpen ? !question : question && !isLoading) setIsOpen(!isOpen)
  const lockTime = question?.lockBehavior?.details?.lockTime
  const [, redraw] = useReducer((draws: number) => draws + 1, 0)

  useEffect(() => {
    if (!lockTime) return
    const untilLock = Date.parse(lockTime) - clock.now()
    const timer = setTimeout(redraw, untilLock + TIMERS_MAY_BE_EARLY_MS)
    return () => clearTimeout(timer)
  }, [lockTime])

  return isOpen
}
