import {GAEvents} from '@dfs/enums/analytics'
import {ContestTypes} from '@dfs/enums/contests'
import type {Amount} from '@dfs/formats/decimals'
import {showPopup} from '@dfs/navigation/messages'
import {useGoogleAnalyticsService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {SquadThresholdTable} from '../SquadThresholdTable'
import type {MarkedThreshold} from '../thresholds'

const TEXTS = 'squad.reviewEntry'
const SQUAD = {contestType: ContestTypes.squad}

export function useSquadPopUps() {
  const analytics = useGoogleAnalyticsService()
  const log = (event: GAEvents, parameters?: Record<string, unknown>) =>
    start(analytics.logEvent(event, parameters))

  const showThresholdsChangedPopUp = ({
    thresholds,
    contestId,
    entryFee,
    acceptEntry,
  }: {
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
          onPress: () => {
            acceptEntry()
            log(GAEvents.SQUAD_THRESHOLDS_CHANGED)
          },
        },
      ],
      buttonAlignment: 'horizontal',
    })

  const showDuplicateErrorPopUp = ({clearPicks}: {clearPicks: () => void}) =>
    showPopup({
      title: {i18nKey: `${TEXTS}.duplicateEntryError.title`},
      content: {i18nKey: `${TEXTS}.duplicateEntryError.content`},
      buttons: [
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.duplicateEntryError.dismiss`},
          onPress: () =>
            log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_DISMISS, SQUAD),
        },
        {
          type: 'primary',
          text: {i18nKey: `${TEXTS}.duplicateEntryError.clearPicks`},
          onPress: () => {
            clearPicks()
            log(GAEvents.DUPLICATE_ENTRY_FEES_EXCEEDED_CLEAR_PICKS, SQUAD)
          },
        },
      ],
      buttonAlignment: 'vertical',
    })

  return {showThresholdsChangedPopUp, showDuplicateErrorPopUp}
}
