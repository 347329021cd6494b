/*
 * Builds the two pop-ups of the review: one shows changed milestones in a table with a button to
 * accept them, the other tells of a duplicate entry and is handed a way to clear the picks. What
 * follows an answer is up to the caller, through acceptEntry and clearPicks.
 */
import {duplicateEntryPopUp} from '@dfs/contests/duplicateEntryPopUp'
import {GAEvents} from '@dfs/enums/analytics'
import type {Amount} from '@dfs/formats/decimals'
import {showPopup} from '@dfs/navigation/messages'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {SquadThresholdTable} from '../SquadThresholdTable'
import type {MarkedThreshold} from '../thresholds'

const TEXTS = 'squad.reviewEntry'

export function useSquadPopUps() {
  const analytics = useGoogleAnalyticsService()

  const showThresholdsChangedPopUp = ({
    thresholds,
    contestId,
    entryFee,
    acceptEntry,
  }: {
    /**
     * Drawn as they were when the player was asked; a later fetch doesn't alter the open pop-up.
     */
    thresholds: readonly MarkedThreshold[]
    contestId: string
    entryFee?: Amount
    acceptEntry: () => void
  }) =>
    showPopup({
      title: {i18nKey: `${TEXTS}.thresholdsChanged.title`},
      content: {i18nKey: `${TEXTS}.thresholdsChanged.content`},
      children: (
        <SquadThresholdTable
          contestId={contestId}
          thresholds={thresholds}
          highlightColumn="thresholds"
          entryFee={entryFee}
        />
      ),
      buttons: [
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.thresholdsChanged.accept`},
          // Acceptance comes first and the event is started without waiting, so slow or failing
          // analytics can't hold it back.
          onPress: () => {
            acceptEntry()
            start(analytics.logEvent(GAEvents.SQUAD_THRESHOLDS_CHANGED))
          },
        },
      ],
      buttonAlignment: 'horizontal',
    })

  const showDuplicateErrorPopUp = ({clearPicks}: {clearPicks: () => void}) =>
    showPopup(
      duplicateEntryPopUp({contestType: 'squad', analytics, clearPicks}),
    )

  return {showThresholdsChangedPopUp, showDuplicateErrorPopUp}
}
