/*
 * Finds the entry for the modal, keeps it current and reports views, refreshes, failed reads and
 * wins that were seen. An entry can come from the store, from the answer of a read or from the
 * caller. The read has a key only while the entry is followed, and readEntry also puts its answer
 * into the store, where useEntry looks first.
 */
import {GAEvents} from '@dfs/enums/analytics'
import {EntryIndicator, EntryViewTypes} from '@dfs/enums/entries'
import {tellError} from '@dfs/errors/tellError'
import {useAppDispatch} from '@dfs/store'
import type {EntryOwner, FantasyEntry} from '@dfs/store/records'
import {setViewedWin} from '@dfs/store/slices/ui'
import {useEntry} from '@dfs/useCases/entries/useEntries'
import {useCatchUp} from '@dfs/useCases/signals/useCatchUp'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useEffectEvent, useState} from 'react'
import {readEntry} from '../readEntries'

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
  const {dismissModal} = useNavigation()
  const analytics = useGoogleAnalyticsService()

  // One that was handed over is good until it may have changed.
  const [isFollowed, setIsFollowed] = useState(!forHistory && !overrideEntry)
  useCatchUp(() => setIsFollowed(!forHistory))
  const {answer, isLoading, isReading, hasFailed, readNow} = useRead({
    key: isFollowed ? ['fantasy', 'entry', entryId] : undefined,
    ask: () => readEntry({entryId, contestId}),
  })
  const known = useEntry(entryId) ?? answer
  // The history prefers the copy that was handed over; elsewhere that copy is the last resort.
  const entry = forHistory ? (overrideEntry ?? known) : (known ?? overrideEntry)

  const hasNothing = hasFailed && !entry
  // As an effect event it stays out of the dependencies below, so only a change of hasNothing
  // triggers it. The modal is gone before the error is told.
  const close = useEffectEvent(async () => {
    await dismissModal()
    tellError({errorCode: 'localErrors.entryFailedToLoad'})
  })
  useEffect(() => {
    if (hasNothing) start(close())
  }, [hasNothing])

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

  const refresh = () => {
    start(
      analytics.logEvent(GAEvents.REFRESH_ENTRY, {
        entryType: entry?.type,
        entryPrizeType: entry?.entryPrizeType,
      }),
    )
    setIsFollowed(true)
    start(readNow())
  }

  // With a copy from the caller there is something to show at once, so its first read counts as a
  // refresh and doesn't bring up the spinner.
  const isOpening = isLoading && !overrideEntry
  return {
    entry,
    isLoading: isOpening,
    isRefreshing: isReading && !isOpening,
    refresh,
  }
}

/** Marked on leaving: newer copies of the entry don't cut its celebration short. */
function useViewedWin(entry: FantasyEntry | undefined): void {
  const dispatch = useAppDispatch()
  // Reduced to the id: a newer copy of the same win leaves the dependencies equal, and the cleanup
  // doesn't run.
  const won = entry?.indicator === EntryIndicator.win ? entry._id : undefined
  useEffect(() => {
    if (!won) return
    return () => {
      dispatch(setViewedWin({entryId: won}))
    }
  }, [dispatch, won])
}
