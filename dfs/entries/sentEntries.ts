import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ledger, type UnderWay} from '@platform/ledger'

/** Choice by question. */
export type FantasySelections = Record<string, string | undefined>

/** A paid entry as it was sent, and how far it got. */
export type SentEntry = {
  contestId: string
  contestType: ContestTypes
  contestRenderType?: ContestRenderTypes
  selections: FantasySelections
  prizeType: PickEmPrizeTypes
  /** In cents. */
  entryFee: number
  /** Entries that aren't this one: they were there before, or belong to another. */
  others: readonly string[]
  /** What the server has made of it: two entries when the request reached it twice. */
  booked?: readonly string[]
  /** The server said no. */
  isRefused?: true
  /** What the player has read of it. */
  told?: 'booked' | 'refused'
}

export type EntryUnderWay = UnderWay<SentEntry>

export const sentEntries = ledger.book<SentEntry>('entry')

type Contest = Pick<SentEntry, 'contestId'>

// In each contest two turns go round among all windows. Whoever is placing takes the other one
// now and then; whoever is booking never waits to place.

/** From a press until the end of its entry is known: who places it tells, and all others wait. */
export const whilePlacing = <Result>(
  {contestId}: Contest,
  work: () => Promise<Result>,
): Promise<Result> => sentEntries.alone({id: `placing ${contestId}`}, work)

/**
 * For the request, and for whatever finds out or notes what the server has made of it: a
 * booking belongs to one entry, and its end is told once.
 */
export const whileBooking = <Result>(
  {contestId}: Contest,
  work: () => Promise<Result>,
): Promise<Result> => sentEntries.alone({id: contestId}, work)
