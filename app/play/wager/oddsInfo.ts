import type {Odds} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'

/** A sample stake, in cents. */
const SAMPLE = 10_000

export type OddsInfo = {
  /** American odds, or "N/A". */
  oddsText: string
  /** The sample stake, in cents. */
  defaultWager: number
  /** What it wins, in whole cents. */
  defaultWin: number
  /** What each unit that is staked wins. */
  computedOdds: number
}

const NO_ODDS: OddsInfo = {
  oddsText: 'N/A',
  defaultWager: 0,
  defaultWin: 0,
  computedOdds: 0,
}

function american(ratio: number): number {
  if (!ratio) return 0
  return Math.trunc(ratio >= 1 ? ratio * 100 : -100 / ratio)
}

/** Players are never promised more than a bet pays: nothing is rounded up. */
export function getOddsInfo({
  odds,
}: {
  odds: Partial<Odds> | undefined
}): OddsInfo {
  if (!odds || isEmpty(odds)) return NO_ODDS
  const {num, denom} = odds
  const computedOdds = num && denom ? num / denom : 0
  const value = american(computedOdds)
  return {
    oddsText: value > 0 ? `+${value}` : String(value),
    defaultWager: SAMPLE,
    defaultWin: Math.trunc(SAMPLE * computedOdds),
    computedOdds,
  }
}
