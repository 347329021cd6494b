import {showNagAlert} from '@dfs/navigation/messages'

/** Picks that can't be played any more have been taken back. */
export function tellDroppedPicks(
  texts: 'pickSelection.errors' | 'squad.errors',
  numUnavailable: number,
): void {
  const key =
    numUnavailable === 1
      ? 'oneQuestionUnavailable'
      : 'multipleQuestionsUnavailable'
  showNagAlert({
    type: 'error',
    i18nKey: `${texts}.${key}`,
    additionalOptions: {numUnavailable},
    // A review that has too few picks left closes by itself.
    disableModalDismiss: true,
  })
}
