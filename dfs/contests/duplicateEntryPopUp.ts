/*
 * Builds the options of a pop-up with two stacked buttons, and leaves showing it to the caller.
 * Both buttons log an event with the contest type, but only the primary one clears the picks,
 * through the callback it was given.
 */
import {GAEvents} from '@dfs/enums/analytics'
import {ButtonAlignments} from '@dfs/enums/interface'
import type {PopupOptions} from '@dfs/setup/hostTypes'
import type {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'

/** For picks on which the player has staked all that is allowed. */
export function duplicateEntryPopUp({
  contestType,
  analytics,
  clearPicks,
}: {
  contestType: 'wheels' | 'squad'
  analytics: ReturnType<typeof useGoogleAnalyticsService>
  clearPicks: () => void
}): PopupOptions {
  // The contest type is part of the text keys, as in squad.reviewEntry.duplicateEntryError.title,
  // so a further type needs texts of its own.
  const texts = `${contestType}.reviewEntry.duplicateEntryError`
  const log = (event: GAEvents) =>
    start(analytics.logEvent(event, {contestType}))
  return {
    title: {i18nKey: `${texts}.title`},
    content: {i18nKey: `${texts}.content`},
    buttonAlignment: ButtonAlignments.VERTICAL,
    buttons: [
      {
        type: 'secondary',
        text: {i18nKey: `${texts}.dismiss`},
        onPress: () => log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_DISMISS),
      },
      {
        type: 'primary',
        text: {i18nKey: `${texts}.clearPicks`},
        onPress: () => {
          clearPicks()
          log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_CLEAR_PICKS)
        },
      },
    ],
  }
}
