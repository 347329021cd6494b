import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {GAEvents} from '@dfs/enums/analytics'
import {EntryStatus} from '@dfs/enums/entries'
import {formatMyContestsBadge} from '@dfs/formats/counts'
import {useStoreSelector} from '@dfs/store'
import {selectIsLoadingGlobal} from '@dfs/store/selectors'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useEntries} from '@dfs/useCases/entries/useEntries'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, useIsInSight} from '@platform/navigation'
import {useEffect, useEffectEvent, useState} from 'react'

export function useOpenEntries(statuses: readonly EntryStatus[]) {
  const analytics = useGoogleAnalyticsService()
  const isSignedIn = useIsSignedIn()
  const isStarting = !!useStoreSelector(selectIsLoadingGlobal)
  const {entries} = useEntries(statuses as EntryStatus[])
  const {fetchEntries} = useFetchEntries()
  const [lastRead, setLastRead] = useState<'worked' | 'failed'>()

  const liveEntryCount = entries.filter(
    ({status}) => status === EntryStatus.active,
  ).length
  useEffect(() => {
    const badge = formatMyContestsBadge({liveEntryCount})
    start(
      Navigation.mergeOptions(NAVIGATION_ROOTS.MY_CONTESTS, {
        bottomTab: {badge},
      }),
    )
  }, [liveEntryCount])

  const read = async () => {
    const {error} = await fetchEntries({statuses})
    setLastRead(error ? 'failed' : 'worked')
  }
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = () => {
    start(analytics.logEvent(GAEvents.REFRESH_ENTRIES))
    setIsRefreshing(true)
    start(read().finally(() => setIsRefreshing(false)))
  }

  // The start tells nobody when it couldn't load the entries.
  const isUnsure = isSignedIn && !isStarting && !entries.length && !lastRead
  const isLookedAt = useIsInSight() && isSignedIn && !isStarting
  const readAnew = useEffectEvent(read)
  useEffect(() => {
    // Whoever misses an entry is sent here to look for it.
    if (isLookedAt) start(readAnew())
  }, [isLookedAt])

  return {
    entries,
    isSignedIn,
    isRefreshing,
    isWaiting: isStarting || (!entries.length && (isRefreshing || isUnsure)),
    hasFailed: lastRead === 'failed',
    refresh,
  }
}
