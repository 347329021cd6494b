/*
 * Sends a paid contest entry to the platform's event logger, with the fee turned into a number and
 * absent profile details left undefined.
 */
import {eventLogger} from '@platform/eventLogger'
import type {EntrySuccess} from './hostTypes'

export function logPaidEntry({
  profile,
  currentBalance,
  entryFee,
}: EntrySuccess): void {
  eventLogger.event('DFS_PAID_ENTRY', {
    username: profile?.username,
    emailAddress: profile?.email?.address,
    walletBalance: currentBalance,
    entryAmount: Number(entryFee),
    marketingConsent: profile?.consent?.marketingEmail,
  })
}
