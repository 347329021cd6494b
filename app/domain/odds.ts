import type {Odds as FractionalOdds} from '@services/shared/records'

export const Odds = {
  American: 'American',
  Decimal: 'Decimal',
  Fraction: 'Fraction',
  Probability: 'Probability',
} as const
export type Odds = keyof typeof Odds

type Given = FractionalOdds | null | undefined

/**
 * American odds are whole, decimal odds and probabilities (in per cent) have
 * two decimals. Decimal odds that are to be multiplied stay exact: `round` off.
 */
export function formatOdds(
  odds: Given,
  format: 'American' | 'Decimal' | 'Probability',
  round?: boolean,
): number | undefined
export function formatOdds(
  odds: Given,
  format: Odds,
  round?: boolean,
): number | string | undefined
export function formatOdds(
  odds: Given,
  format: Odds,
  round = true,
): number | string | undefined {
  // Some answers bring them as text, which would be joined, not added.
  const num = Number(odds?.num)
  const denom = Number(odds?.denom)
  // No bet has a zero on either side.
  if (!num || !denom) return undefined
  switch (format) {
    case Odds.American:
      return Math.round(
        num >= denom ? (num * 100) / denom : (-100 * denom) / num,
      )
    case Odds.Decimal:
      // Rounded as hundredths: 1.005 itself has no exact binary form.
      return round
        ? Math.round((100 * (num + denom)) / denom) / 100
        : (num + denom) / denom
    case Odds.Fraction:
      return `${num}/${denom}`
    case Odds.Probability:
      return Math.round((10_000 * denom) / (num + denom)) / 100
    default:
      return undefined
  }
}
