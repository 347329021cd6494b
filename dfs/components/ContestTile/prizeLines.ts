import {ContestTypes} from '@dfs/enums/contests'
import {PrizeTypes} from '@dfs/enums/entries'

/** The amount is whole cents. */
export type ContestPrize = {type?: string; prize?: number}

export type PrizePlace =
  'beside the middle' | 'accented' | 'raised hero' | 'hero'

export type PrizeLines = {
  amount: number
  /** A text's key. */
  caption: string
  /** Promised besides the jackpot. */
  guaranteed?: number
  place: PrizePlace
}

const TEXTS = 'lobby.contestTile'

/** What a contest's tile says of its prizes; nothing for other kinds than these two. */
export function prizeLines({
  prizes,
  isHero,
  contestType,
}: {
  prizes?: readonly ContestPrize[]
  isHero?: boolean
  contestType?: string
}): PrizeLines | undefined {
  const jackpot = prizes?.find(({type}) => type === PrizeTypes.jackpot)
  const tournament = prizes?.find(({type}) => type === PrizeTypes.tournament)
  const first = jackpot ?? tournament
  if (!first) return
  const lines = {
    amount: first.prize ?? 0,
    caption: `${TEXTS}.${jackpot ? 'jackpot' : 'tournament'}Subtitle`,
    ...(jackpot && tournament && {guaranteed: tournament.prize ?? 0}),
  }
  if (!isHero) return {...lines, place: 'beside the middle'}
  if (contestType === ContestTypes.progressiveElimination && tournament) {
    const caption = `${TEXTS}.progElimPrizeSubtitle`
    return {...lines, caption, place: 'accented'}
  }
  return {...lines, place: jackpot && tournament ? 'raised hero' : 'hero'}
}
