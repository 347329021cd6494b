import {getNagAlertMessage} from '@dfs/errors/messages'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import type {SubmitEntryResult} from './followEntry'

const idOf = (entryId: string) => `@nagAlerts/${entryId}`

/** Says that the server hasn't decided on an entry, or that nobody knows of it yet. */
export const pendingAlert = ({
  entry,
  error,
}: Extract<SubmitEntryResult, {outcome: 'pending'}>): NagAlertOptions => ({
  ...getNagAlertMessage({error}),
  nagAlertId: entry && idOf(entry._id),
})

/** Once the server has decided. */
export const takeBackPendingAlert = (entryId: string) =>
  start(Navigation.dismissOverlay(idOf(entryId)))
