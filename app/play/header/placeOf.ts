import type {ScoringData} from '@app/domain/entries'

/** From 1, as players count; the first one while it isn't known. */
export function placeOf({winnings}: ScoringData): number {
  const place = typeof winnings === 'object' ? winnings.place : undefined
  return typeof place === 'number' && Number.isFinite(place) ? place + 1 : 1
}
