import {GAEvents} from '@dfs/enums/analytics'
import type {EntryTypes} from '@dfs/enums/entries'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectRefreshHistoryTrigger} from '@dfs/store/selectors'
import {useEntryHistory} from '@dfs/useCases/entries/useEntryHistory'
import {
  useConfigService,
  useGoogleAnalyticsService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react'

const PAGE_SIZE = 25

/** Grows page by page, and begins anew when one of the player's entries has ended. */
export function useHistoryPages({
  type,
  userId,
}: {
  type: EntryTypes
  /** Another player's, for administrators. */
  userId?: string
}) {
  const analytics = useGoogleAnalyticsService()
  const configService = useConfigService()
  const count = Number(
    configService.getDefaultSetting().entriesCount ?? PAGE_SIZE,
  )
  const [page, setPage] = useState(1)
  const [triggerRefresh, setTriggerRefresh] = useState(false)
  const entryTypes = useMemo(() => [type], [type])
  const {entries, hasMoreResults, isLoading, error} = useEntryHistory({
    page,
    triggerRefresh,
    count,
    userId,
    entryTypes,
  })

  const forceRefresh = () => {
    if (page !== 1) {
      setPage(1)
      return
    }
    setTriggerRefresh(!triggerRefresh)
    start(analytics.logEvent(GAEvents.REFRESH_ENTRY_HISTORY))
  }

  const hasEnded = useStoreSelector(selectRefreshHistoryTrigger)
  const known = useRef(hasEnded)
  const follow = useEffectEvent(() => {
    if (!userId) forceRefresh()
  })
  useEffect(() => {
    if (known.current === hasEnded) return
    known.current = hasEnded
    follow()
  }, [hasEnded])

  // Without entries the list itself tells it.
  const tell = useEffectEvent(() => {
    if (entries.length > 0) showNagAlert(getNagAlertMessage({error}))
  })
  useEffect(() => {
    if (error) tell()
  }, [error])

  return {
    entries,
    isLoading,
    hasFailed: !!error,
    isFirstPage: page === 1,
    refresh: () => {
      if (!isLoading) forceRefresh()
    },
    showMore: () => {
      if (hasMoreResults && !isLoading) setPage(page + 1)
    },
  }
}
