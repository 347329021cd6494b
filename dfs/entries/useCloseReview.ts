import {keepNews} from '@dfs/modals/nagAlert/keepNews'
import {showNagAlert} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {useIsInSight, useNavigation} from '@platform/navigation'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

/** Closes the review once, and only while nothing covers it. Without picks it closes itself. */
export function useCloseReview({isEmpty}: {isEmpty: boolean}) {
  const {dismissModal} = useNavigation()
  const isInSight = useIsInSight()
  // An entry is placed long after its press, when something else may cover the review.
  const isCovered = useRef(false)
  useEffect(() => {
    isCovered.current = !isInSight
  }, [isInSight])
  const isClosing = useRef(false)

  const close = async () => {
    if (isCovered.current || isClosing.current) return
    isClosing.current = true
    await dismissModal()
  }
  const closeEmpty = useEffectEvent(() => start(close()))
  useEffect(() => {
    if (isEmpty && isInSight) closeEmpty()
  }, [isEmpty, isInSight])

  const [isOver, setIsOver] = useState(false)
  /** The message outlives the review, or it would go with it. */
  const closeAndTell = async (alert: NagAlertOptions) => {
    setIsOver(!isCovered.current)
    keepNews(alert)
    await close()
    showNagAlert({...alert, disableModalDismiss: true})
  }
  return {close, closeAndTell, isOver}
}
