/*
 * Prepares the reading of finished entries for EntryHistory: the page size from the configuration,
 * the type as a list, and the signal to read again. The rest of what useEntryHistory returns
 * passes through untouched.
 */
import {GAEvents} from '@dfs/enums/analytics'
import type {EntryTypes} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import {selectRefreshHistoryTrigger} from '@dfs/store/selectors'
import {useEntryHistory} from '@dfs/useCases/entries/useEntryHistory'
import {
  useConfigService,
  useGoogleAnalyticsService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useMemo} from 'react'

const PAGE_SIZE = 25

/** Grows page by page, and is read anew when one of the player's entries has ended. */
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
  // Falls back to 25 when the setting is null or undefined. A configured 0 would stay 0.
  const count = Number(
    configService.getDefaultSetting().entriesCount ?? PAGE_SIZE,
  )
  // Keeps one array as long as the type is the same, so a render alone doesn't look like a new
  // request.
  const entryTypes = useMemo(() => [type], [type])
  const hasEnded = useStoreSelector(selectRefreshHistoryTrigger)
  // The store's signal concerns the player's own entries, so with a userId it is ignored.
  const {error, readNow, ...list} = useEntryHistory({
    count,
    userId,
    entryTypes,
    triggerRefresh: !userId && hasEnded,
  })

  return {
    ...list,
    hasFailed: !!error,
    // Serves both the pull and the retry after a failure, and both are logged as a refresh.
    refresh() {
      start(readNow())
      start(analytics.logEvent(GAEvents.REFRESH_ENTRY_HISTORY))
    },
  }
}
