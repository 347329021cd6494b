import type {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ledger, type UnderWay} from '@platform/ledger'
import type {Claims} from '@platform/ledger/claims'
import type {Told} from '@platform/ledger/settle'

/** Choice by question. */
export type FantasySelections = Record<string, string | undefined>

/** A paid entry as it was sent, and how far it got. */
export type SentEntry = Claims & {
  contestId: string
  contestType: ContestTypes
  contestRenderType?: ContestRenderTypes
  selections: FantasySelections
  prizeType: PickEmPrizeTypes
  /** In cents. */
  entryFee: number
  /** The server said no. */
  isRefused?: true
  told?: Told
}

export type EntryUnderWay = UnderWay<SentEntry>

/**
 * Those of one contest take turns, in all windows. Whoever has the turn places an entry, or finds
 * out how one stands, and tells the player.
 */
export const sentEntries = ledger.book<SentEntry>(
  'entry',
  ({sent}) => sent.contestId,
)
