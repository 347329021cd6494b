/*
 * Returns a function that shows the duplicate entry pop-up for wheels, handing it the analytics
 * service and the caller's way to clear the picks.
 */
import {duplicateEntryPopUp} from '@dfs/contests/duplicateEntryPopUp'
import {showPopup} from '@dfs/navigation/messages'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'

export function useShowDuplicateEntryError({
  clearPicks,
}: {
  clearPicks: () => void
}) {
  const analytics = useGoogleAnalyticsService()
  const showDuplicateEntryError = () =>
    showPopup(
      duplicateEntryPopUp({contestType: 'wheels', analytics, clearPicks}),
    )
  return {showDuplicateEntryError}
}
