import {getNagAlertMessage} from '@dfs/errors/messages'
import {showPopup} from '@dfs/navigation/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {store} from '@dfs/store'
import {tellEnd} from '@dfs/wallet/tellEnd'
import {start} from '@platform/async/start'
import type {Told} from '@platform/ledger/settle'
import {Navigation} from '@platform/navigation'
import type {EntryUnderWay} from './sentEntries'
import type {SubmitEntryResult} from './settleEntry'

const SUBMITTED = 'pickSelection.successMessage'
const UNCONFIRMED = 'pickSelection.review.unconfirmed'

const idOf = (entryId: string) => `@nagAlerts/${entryId}`

/** Says that the server hasn't decided on an entry, or that nobody knows of it yet. */
export const pendingAlert = ({
  entry,
  error,
}: Extract<SubmitEntryResult, {success: false}>): NagAlertOptions => ({
  ...getNagAlertMessage({error}),
  nagAlertId: entry && idOf(entry._id),
})

/** The request reached the server twice. */
export const tellTwice = (record: EntryUnderWay) =>
  tellEnd(record, {
    type: 'warning',
    i18nKey: 'pickSelection.twiceMessage',
    additionalOptions: {entryFee: record.sent.entryFee},
    autoDismiss: false,
  })

/** When nobody knows yet whether the last one with the same picks was placed. */
export const askForAnotherEntry = (place: () => unknown) =>
  showPopup({
    title: {i18nKey: `${UNCONFIRMED}.title`},
    content: {i18nKey: `${UNCONFIRMED}.content`},
    buttons: [
      {type: 'secondary', text: {i18nKey: `${UNCONFIRMED}.cancelButton`}},
      {
        type: 'primary',
        text: {i18nKey: `${UNCONFIRMED}.acceptButton`},
        onPress: place,
      },
    ],
  })

/** What became of an entry that nobody waits for any more. */
export function tellLateEnd(
  record: EntryUnderWay,
  result: SubmitEntryResult,
  told: Told | undefined,
): void {
  const {entryFee, contestRenderType} = record.sent
  if (result.is !== 'done') {
    tellEnd(record, getNagAlertMessage({error: result.error}))
    return
  }
  start(Navigation.dismissOverlay(idOf(result.entry._id)))
  const isAwaited = told === 'pending'
  // The player sees what they have won.
  const isWheelInView = store.getState().ui.viewingWheel
  if (isAwaited && contestRenderType === 'wheels' && isWheelInView) return
  tellEnd(record, {
    type: 'success',
    i18nKey: isAwaited ? SUBMITTED : 'pickSelection.earlierMessage',
    additionalOptions: {entryFee},
  })
}
