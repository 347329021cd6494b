import {
  confirmEntry,
  type SubmitEntryResult,
  stillPending,
} from '@dfs/entries/confirmEntry'
import {createEntry, type NewEntry} from '@dfs/entries/createEntry'
import {type LostEntry, lookForEntry} from '@dfs/entries/lostEntries'
import {handleNetworkError} from '@dfs/errors/failures'
import type {CreatedEntry} from '@dfs/services/ContestService'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {start} from '@platform/async/start'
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

const asResult = (
  ended: SubmitEntryResult | {error: Error},
): SubmitEntryResult =>
  'outcome' in ended ? ended : {outcome: 'refused', ...ended}

const timesLast = (configured: readonly number[], pauses: readonly number[]) =>
  pauses.map(pause => pause * (configured.at(-1) ?? 1000))

/** Places a paid entry and waits until the server has accepted it. */
export function useSubmitEntry() {
  const contestService = useContestService()
  const clientBackendService = useClientBackendService()
  const configService = useConfigService()
  const analytics = useGoogleAnalyticsService()
  const {sendEntryEvent} = useAppsflyerEvents()
  const {fetchEntry} = useFetchEntries()

  const [follow, isLoading] = useAsyncCallback(
    async (
      {contestId, contestType, entryFee, prizeType, selections}: NewEntry,
      create: (pauses: readonly number[]) => Promise<CreatedEntry | undefined>,
    ): Promise<SubmitEntryResult> => {
      const pauses = pollingPauses(configService, 'entries')
      const created = await create(pauses)
      if (!created) return stillPending()

      const ids = {contestId, entryId: created._id}
      start(() =>
        sendEntryEvent({
          ...ids,
          entryFee,
          entryStatus: created.status ?? 'pending',
          isFirstEntry: created.audit?.isFirstEntry,
        }),
      )
      const legs = Object.keys(selections).length
      start(() => analytics.logEntry({contestType, entryFee, legs, prizeType}))

      const result = await confirmEntry(
        contestService,
        created,
        contestId,
        pauses,
      )
      if (result.outcome === 'accepted') start(fetchEntry(ids))
      return result
    },
    [contestService, configService, analytics, sendEntryEvent, fetchEntry],
  )

  const submitEntry = useCallback(
    async ({known, ...entry}: NewEntry & Pick<LostEntry, 'known'>) => {
      const groupId = configService.getValue<string>('defaults.groupId', '')
      const services = {contestService, clientBackendService}
      return asResult(
        await follow(entry, pauses =>
          createEntry(services, entry, {groupId, known, pauses}),
        ),
      )
    },
    [contestService, clientBackendService, configService, follow],
  )

  /** Looks for an entry whose answer was lost; it stays pending while it isn't there. */
  const findLostEntry = useCallback(
    async (
      lost: LostEntry,
      /** Before each look, in terms of the last pause that is configured. */
      pauses: readonly number[],
    ) =>
      asResult(
        await follow(lost.sent, configured =>
          lookForEntry(
            clientBackendService,
            lost,
            timesLast(configured, pauses),
          ),
        ),
      ),
    [clientBackendService, follow],
  )

  /** For an entry that the server has booked but not decided on; the pauses are as above. */
  async function awaitDecision(
    entry: CreatedEntry,
    pauses: readonly number[],
  ): Promise<SubmitEntryResult> {
    const configured = pollingPauses(configService, 'entries')
    const later = timesLast(configured, pauses)
    try {
      return await confirmEntry(contestService, entry, entry.contestId, later)
    } catch (failure) {
      return asResult(handleNetworkError(failure))
    }
  }
  return {submitEntry, findLostEntry, awaitDecision, isLoading}
}
