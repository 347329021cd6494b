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

/** Whoever places an entry tells how it ended; all others wait for that, in all windows. */
export const whilePlacing = <Result>(
  {contestId}: Pick<SentEntry, 'contestId'>,
  work: () => Promise<Result>,
): Promise<Result> => sentEntries.alone({id: `placing ${contestId}`}, work)
