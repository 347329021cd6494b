import {GAEvents} from '@dfs/enums/analytics'
import {EntryIndicator, EntryViewTypes} from '@dfs/enums/entries'
import {tellError} from '@dfs/errors/tellError'
import {useAppDispatch} from '@dfs/store'
import type {EntryOwner, FantasyEntry} from '@dfs/store/records'
import {setViewedWin} from '@dfs/store/slices/ui'
import {useEntry} from '@dfs/useCases/entries/useEntries'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useEffect, useEffectEvent, useState} from 'react'

export type EntryModalProps = {
  entryId: string
  contestId: string
  /** From a list that the store doesn't hold. */
  overrideEntry?: FantasyEntry
  forHistory?: boolean
  view?: EntryViewTypes
  user?: EntryOwner | null
}

export function useEntryModal({
  entryId,
  contestId,
  overrideEntry,
  forHistory = false,
  view = EntryViewTypes.SELF,
}: EntryModalProps) {
  const stored = useEntry(entryId)
  const entry = forHistory
    ? (overrideEntry ?? stored)
    : (stored ?? overrideEntry)
  const {dismissModal} = useNavigation()
  const {fetchEntry} = useFetchEntries()
  const analytics = useGoogleAnalyticsService()
  const latest = useLatest()
  const [isLoading, setIsLoading] = useState(!forHistory && !overrideEntry)
  const [isRefreshing, setIsRefreshing] = useState(false)

  const load = useEffectEvent(async () => {
    if (!isLoading) return
    const answer = await latest(() => fetchEntry({entryId, contestId}))
    if (!answer) return
    setIsLoading(false)
    if (!answer.error) return
    await dismissModal()
    tellError({errorCode: 'localErrors.entryFailedToLoad'})
  })
  useEffect(() => start(load()), [])

  useEffect(() => {
    if (!entry) return
    start(
      analytics.logEvent(GAEvents.VIEW_ENTRY, {
        entryId: entry._id,
        entryType: entry.type,
        entryPrizeType: entry.entryPrizeType,
        entryStatus: entry.status,
        entryView: view,
      }),
    )
  }, [analytics, entry, view])

  useViewedWin(entry)

  const refresh = () =>
    start(async () => {
      start(
        analytics.logEvent(GAEvents.REFRESH_ENTRY, {
          entryType: entry?.type,
          entryPrizeType: entry?.entryPrizeType,
        }),
      )
      setIsRefreshing(true)
      await fetchEntry({entryId, contestId})
      setIsRefreshing(false)
    })

  return {entry, isLoading, isRefreshing, refresh}
}

/** Marked on leaving: newer copies of the entry don't cut its celebration short. */
function useViewedWin(entry: FantasyEntry | undefined): void {
  const dispatch = useAppDispatch()
  const won = entry?.indicator === EntryIndicator.win ? entry._id : undefined
  useEffect(() => {
    if (!won) return
    return () => {
      dispatch(setViewedWin({entryId: won}))
    }
  }, [dispatch, won])
}
