/*
 * Joins the server's answer with what was sent into two separate reports, and gives the caller
 * nothing to wait for.
 */
import {services} from '@dfs/services'
import type {CreatedEntry} from '@dfs/services/ContestService'
import {start} from '@platform/async/start'
import type {SentEntry} from './sentEntries'

/** Tells the vendors of an entry that the server has booked. */
export function countEntry(
  {_id: entryId, status: entryStatus = 'pending', audit}: CreatedEntry,
  {contestId, contestType, entryFee, prizeType, selections}: SentEntry,
): void {
  const {appsflyerService, googleAnalyticsService} = services
  const isFirstEntry = audit?.isFirstEntry
  const made = {contestId, entryId, entryFee, entryStatus, isFirstEntry}
  start(() => appsflyerService.countEntry(made))
  // Counts questions, so two keys give 2 legs, and a key counts even if its choice is undefined.
  const legs = Object.keys(selections).length
  start(() =>
    googleAnalyticsService.logEntry({contestType, entryFee, legs, prizeType}),
  )
}
