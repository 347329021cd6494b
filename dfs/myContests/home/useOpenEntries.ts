/*
 * Feeds EntriesList with the player's entries. The rows come from useEntries, while a separate
 * read, made when the screen is in sight, supplies the loading and failure flags. Along the way it
 * keeps the count on the My Contests tab up to date.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {GAEvents} from '@dfs/enums/analytics'
import {EntryStatus} from '@dfs/enums/entries'
import {answered} from '@dfs/errors/answered'
import {formatMyContestsBadge} from '@dfs/formats/counts'
import {useStoreSelector} from '@dfs/store'
import {selectIsLoadingGlobal} from '@dfs/store/selectors'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useEntries} from '@dfs/useCases/entries/useEntries'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, useIsInSight} from '@platform/navigation'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'

export function useOpenEntries(statuses: readonly EntryStatus[]) {
  const analytics = useGoogleAnalyticsService()
  const isSignedIn = useIsSignedIn()
  const isStarting = !!useStoreSelector(selectIsLoadingGlobal)
  const {entries} = useEntries(statuses as EntryStatus[])
  const {fetchEntries} = useFetchEntries()

  // Counts just the active ones among the requested statuses: three entries of which one is active
  // give 1. The statuses asked for must therefore include active, or the badge is made from 0.
  const liveEntryCount = entries.filter(
    ({status}) => status === EntryStatus.active,
  ).length
  // Runs on the first render and when the count changes, not at each change of the entries.
  useEffect(() => {
    const badge = formatMyContestsBadge({liveEntryCount})
    start(
      Navigation.mergeOptions(NAVIGATION_ROOTS.MY_CONTESTS, {
        bottomTab: {badge},
      }),
    )
  }, [liveEntryCount])

  // Whoever misses an entry is sent here to look for it: each time it is read anew.
  const isLookedAt = useIsInSight() && isSignedIn && !isStarting
  // Without a key there is nothing to read, so a hidden screen, a signed-out player and a starting
  // app cause no request. The statuses are part of the key to keep lists of different statuses
  // apart.
  const {isLoading, isReading, hasFailed, readNow} = useRead({
    key: isLookedAt ? ['fantasy', 'own entries', statuses] : undefined,
    // The answer itself isn't taken from the read: what is shown comes from useEntries above.
    ask: async () => answered(await fetchEntries({statuses})),
  })

  return {
    entries,
    isSignedIn,
    isRefreshing: isReading,
    // The start tells nobody when it couldn't load the entries.
    isWaiting: entries.length === 0 && (isStarting || isLoading),
    hasFailed,
    // Also the retry after a failure, so a retry is logged as a refresh too.
    refresh() {
      start(analytics.logEvent(GAEvents.REFRESH_ENTRIES))
      start(readNow())
    },
  }
}
