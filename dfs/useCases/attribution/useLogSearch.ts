import {start} from '@platform/async/start'
import {onKeyboardToggle} from '@platform/keyboard/onKeyboardToggle'
import {useEffect, useEffectEvent} from 'react'
import {useGoogleAnalyticsService} from '../useService'

/** Notes what a player searched for, once they have put the keyboard away. */
export function useLogSearch({
  type,
  searchKey,
  searchTerm,
}: {
  type?: string
  searchKey?: string | null
  searchTerm?: string | null
}): void {
  const analytics = useGoogleAnalyticsService()
  const log = useEffectEvent(() => {
    if (type === 'matchups' || !searchTerm) return
    start(analytics.logSearch({searchKey, searchTerm}))
  })
  // The press that puts the keyboard away may have cleared the term as well.
  useEffect(() => onKeyboardToggle(isUp => isUp || setTimeout(log)), [])
}
