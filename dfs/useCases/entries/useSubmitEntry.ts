import {formatSelections} from '@dfs/contests/submission'
import {confirmEntry, stillPending} from '@dfs/entries/confirmEntry'
import {createEntry, type NewEntry} from '@dfs/entries/createEntry'
import type {ContestTypes} from '@dfs/enums/contests'
import type {CreatedEntry} from '@dfs/services/ContestService'
import {start} from '@platform/async/start'
import type Decimal from 'decimal.js'
import {useCallback} from 'react'
import {useAppsflyerEvents} from '../attribution/useAppsflyerEvents'
import {useAsyncCallback} from '../useAsyncCallback'
import {
  useClientBackendService,
  useConfigService,
  useContestService,
  useGoogleAnalyticsService,
} from '../useService'
import {useFetchEntries} from './useFetchEntries'

/** Choice by question. */
export type FantasySelections = Record<string, string | undefined>

type EntryToSubmit = Omit<NewEntry, 'selections' | 'groupIds'> & {
  selections: FantasySelections
  /** In cents. */
  entryFee: Decimal
  contestType: ContestTypes
}

export type SubmitEntryResult = {
  /** Missing after a failure, and when nobody knows yet whether it was placed. */
  entry?: CreatedEntry
  /** False while the entry is still pending. */
  success?: boolean
  error: Error | null
}

/** Places a paid entry and waits until the server has accepted it. */
export function useSubmitEntry() {
  const contestService = useContestService()
  const clientBackendService = useClientBackendService()
  const configService = useConfigService()
  const analytics = useGoogleAnalyticsService()
  const {sendEntryEvent} = useAppsflyerEvents()
  const {fetchEntry} = useFetchEntries()

  const [submitEntry, isLoading] = useAsyncCallback(
    useCallback(
      async ({
        contestType,
        ...asked
      }: EntryToSubmit): Promise<SubmitEntryResult> => {
        const {contestId, entryFee, prizeType} = asked
        const delays = configService.getValue(
          'defaults.settings.polling.entries',
          [500, 1250],
        )
        const created = await createEntry(
          {contestService, clientBackendService},
          {
            ...asked,
            selections: formatSelections(asked.selections),
            groupIds: [configService.getValue<string>('defaults.groupId', '')],
          },
          delays,
        )
        if (!created) return {success: false, error: stillPending()}

        const ids = {contestId, entryId: created._id}
        start(
          sendEntryEvent({
            ...ids,
            entryFee,
            entryStatus: created.status ?? 'pending',
            isFirstEntry: created.audit?.isFirstEntry,
          }),
        )
        const legs = Object.keys(asked.selections).length
        start(analytics.logEntry({contestType, entryFee, legs, prizeType}))

        const entry = await confirmEntry(
          () => contestService.getPendingEntry(ids),
          delays,
        )
        if (!entry) {
          return {entry: created, success: false, error: stillPending()}
        }
        start(fetchEntry(ids))
        return {entry, success: true, error: null}
      },
      [
        contestService,
        clientBackendService,
        configService,
        analytics,
        sendEntryEvent,
        fetchEntry,
      ],
    ),
  )
  return {submitEntry, isLoading}
}
