import {GAEvents} from '@dfs/enums/analytics'
import {ButtonAlignments} from '@dfs/enums/interface'
import {showPopup} from '@dfs/navigation/messages'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'

const TEXTS = 'wheels.reviewEntry.duplicateEntryError'

/** For picks on which the player has staked all that is allowed. */
export function useShowDuplicateEntryError({
  clearPicks,
}: {
  clearPicks: () => void
}) {
  const analytics = useGoogleAnalyticsService()
  const log = (event: GAEvents) =>
    start(analytics.logEvent(event, {contestType: 'wheels'}))

  const showDuplicateEntryError = () =>
    showPopup({
      title: {i18nKey: `${TEXTS}.title`},
      content: {i18nKey: `${TEXTS}.content`},
      buttonAlignment: ButtonAlignments.VERTICAL,
      buttons: [
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.dismiss`},
          onPress: () => log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_DISMISS),
        },
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.clearPicks`},
          onPress: () => {
            clearPicks()
            log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_CLEAR_PICKS)
          },
        },
      ],
    })
  return {showDuplicateEntryError}
}
