import {formatSelections} from '@dfs/contests/submission'
import type {ContestTypes} from '@dfs/enums/contests'
import {handleNetworkError} from '@dfs/errors/failures'
import {wasRefused} from '@dfs/errors/wasRefused'
import type {ContestService, CreatedEntry} from '@dfs/services/ContestService'
import type {ClientBackendService} from '@dfs/services/clientBackend/ClientBackendService'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {clock} from '@platform/clock'
import type Decimal from 'decimal.js'
import isEqual from 'fast-deep-equal'
import {forgetLostEntry, type LostEntry, lookForEntry} from './lostEntries'

/** Choice by question. */
export type FantasySelections = Record<string, string | undefined>

export type NewEntry = Omit<
  Parameters<ContestService['createContestEntry']>[0],
  'selections' | 'groupIds' | 'entryFee'
> & {
  contestType: ContestTypes
  selections: FantasySelections
  /** In cents. */
  entryFee: Decimal
}

let sentPicks: readonly FantasySelections[] = []

/** Whether the server may have booked them in this run. */
export const wasSent = (picks: FantasySelections) =>
  sentPicks.some(sent => isEqual(sent, picks))

/**
 * The server books an entry before it answers. One whose answer got lost is looked for and
 * never sent again. Resolves to nothing while the server doesn't show it.
 */
export async function createEntry(
  services: {
    contestService: ContestService
    clientBackendService: ClientBackendService
  },
  entry: NewEntry,
  {
    groupId,
    known,
    pauses,
  }: Pick<LostEntry, 'known'> & {
    groupId: string
    /** In milliseconds, before each look for a lost entry. */
    pauses: readonly number[]
  },
): Promise<CreatedEntry | undefined> {
  const sent = {sent: entry, sentAt: clock.now(), known}
  const isSamePlayer = rememberPlayer()
  forgetLostEntry(entry)
  const {selections} = entry
  sentPicks = [...sentPicks, selections]
  try {
    const {createdEntry} = await services.contestService.createContestEntry({
      ...entry,
      selections: formatSelections(selections),
      groupIds: [groupId],
    })
    if (createdEntry._id) return createdEntry
  } catch (failure) {
    if (wasRefused(failure)) {
      sentPicks = sentPicks.filter(sent => sent !== selections)
      throw failure
    }
    handleNetworkError(failure)
  }
  // A slow server may book long after the connection broke.
  const last = pauses.at(-1) ?? 1000
  return lookForEntry(services.clientBackendService, {...sent, isSamePlayer}, [
    ...pauses,
    2 * last,
    4 * last,
  ])
}
